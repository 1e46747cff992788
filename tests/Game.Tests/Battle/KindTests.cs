/*
 * Puts the units and monsters of the game's sheets through scripted battles and compares the
 * results as text. Fight is a duel with a fixed opponent, played twice to catch differences and
 * complaints. FightWith is a crowded battle in which the unit keeps a chosen set of skills, so
 * that a skill without effect shows as an unchanged result. A third test takes one unit through
 * four waves and compares its stats and looks at their start.
 */
using System.Numerics;
using Fair.Robots;

namespace Fair.Game.Tests.Battle;

public sealed class KindTests
{
    /// <summary>
    /// Game seconds after which a duel counts as stuck and fails.
    /// </summary>
    private const double MOST_SECONDS = 120;
    private const int SECONDS = 26;

    /// <summary>Everybody who can fight, of both sides.</summary>
    public static TheoryData<int> Everybody
    {
        get
        {
            _ = new Stage();
            var sheets = new Arena().Battle.LocalSheet;
            return [.. sheets.MonsterInfo.MonsterDic.Keys, .. sheets.UnitInfo.UnitDic.Keys];
        }
    }

    /// <summary>Against a fixed opponent, without a word of complaint, with sounds that exist, and twice the same way.</summary>
    [Theory]
    [MemberData(nameof(Everybody))]
    public void EachFightsUntilOneFalls(int inId)
    {
        // The sink is shared by the whole program, so it is put back even when a fight throws;
        // otherwise later tests would write into this list.
        var told = new List<string>();
        var sink = Log.Sink;
        Log.Sink = told.Add;
        try
        {
            string first = Fight(inId);
            Assert.Equal(first, Fight(inId));
        }
        finally
        {
            Log.Sink = sink;
        }
        Assert.Empty(told);
    }

    /// <summary>
    /// Without it the same fight goes another way; for those that a later skill replaces, one with nothing else does.
    /// There are others to help, to hurt and to kill, full gauges, and a blow that nearly ends it.
    /// </summary>
    [Theory]
    [MemberData(nameof(Everybody))]
    public void EachOfItsSkillsMakesADifference(int inId)
    {
        var idle = new List<int>();
        string all = FightWith(inId, _ => true), none = FightWith(inId, _ => false);
        // A skill is idle when both signs agree: taking it away leaves the full fight as it was,
        // and having it alone changes nothing against a fight with none.
        foreach (int index in SkillsOf(inId))
            if (FightWith(inId, one => one != index) == all && FightWith(inId, one => one == index) == none) idle.Add(index);
        Assert.Empty(idle);
    }

    /// <summary>All of ours but those who grow for the whole run.</summary>
    public static TheoryData<int> Ours => [.. Everybody.Select(static row => row.Data).Where(static id => id < 200000).Except([105202, 105203, 105205])];

    /// <summary>Cut short in the middle of whatever it does, and again after a longer fight.</summary>
    [Theory]
    [MemberData(nameof(Ours))]
    public void AFightLeavesNothingBehind(int inId)
    {
        var stage = new Stage();
        var arena = new Arena();
        stage.Root.Add(arena.Battle);
        var unit = arena.AddUnit(inId, 15, new Vector2(-2, 0))!;
        // The first start sets the standard, and each later one shows what the wave before it left
        // behind. The last wave, of one frame, is there so that the one of 400 frames is followed
        // by a comparison.
        string? first = null;
        foreach (int frames in (int[])[40, 70, 400, 1])
        {
            arena.Scene.IsReadyPhase = true;
            arena.Battle.UnitControl.WaveReady();
            for (int i = 0; i < 4; i++) arena.AddMonster(201018, 1, new Vector2(2, i));
            arena.StartWave(0.1f);
            var stat = unit.statData;
            string now = $"{stat.CurrentHp} {stat.HpValue} {stat.shieldValue} {stat.AttackValue} {stat.AtkSpdValue} {stat.MoveSpeed} {stat.AttackRange} "
                + $"{stat.dodgeProb} {stat.DefWeight} {stat.CriProbValue} {stat.criValue} {stat.currentSp} {stat.SpValue} "
                + $"{unit.unitGO.Alpha} {unit.unitGO.Glow} {unit.unitGO.Wash} {unit.unitGO.Tint} {unit.unitGO.Picture} {unit.unitGO.Scale} {unit.shadowTrans.IsActive}";
            Assert.Equal(first ??= now, now);
            for (int i = 0; i < frames; i++) stage.Advance(Skirmish.FRAME);
            arena.EndWave();
        }
    }

    private static IEnumerable<int> SkillsOf(int inId)
    {
        var table = new Arena().Battle.Table;
        // Ids from 200000 to 299999 are monsters: 201018 / 100000 is 2. For the others, skills
        // from PassiveStats.FIRST_INDEX on are left out.
        return inId / 100000 == 2
            ? table.MonsterAbilitySet.Values.Where(skill => skill.UnitId == inId).Select(skill => skill.SkillIndex)
            : table.UnitAbilitySet.Values.Where(skill => skill.UnitId == inId && skill.SkillIndex < PassiveStats.FIRST_INDEX).Select(skill => skill.SkillIndex);
    }

    /// <summary>
    /// Returns a hash of what is sampled once a second, plus the coins, so a skill that just earns
    /// coins counts too. HashCode is seeded anew in each process: compare these strings within one
    /// run and don't store them.
    /// </summary>
    private static string FightWith(int inId, Predicate<int> inHas)
    {
        var skirmish = new Skirmish(3, inId);
        var units = skirmish.Battle.Unit;
        int[] ours = [104007, 101005, 102001, 105208, 102002], theirs = [201002, 201003, 202001, 201008, 202006, 201007];
        skirmish.Arena.AddUnit(ours[0], 15, new Vector2(-1, -3));
        UnitBase unit = inId / 100000 == 2 ? skirmish.Arena.AddMonster(inId, 3, new Vector2(2, 0))! : skirmish.Arena.AddUnit(inId, 15, new Vector2(-2, 0))!;
        // One of the two casts gives null, which Forget takes as nothing to do. The skills go
        // before Begin, so that those left out have no part in the start.
        Forget((unit as MonsterUnitBase)?.monsterAbilityDic);
        Forget((unit as PlayerUnitBase)?.abilityData.activeAbilityDic);
        for (int i = 1; i < ours.Length; i++) skirmish.Arena.AddUnit(ours[i], 15, new Vector2(-1 - i, i - 3));
        for (int i = 0; i < theirs.Length; i++) skirmish.Arena.AddMonster(theirs[i], 1, new Vector2(1 + i, 3 - i));
        skirmish.Begin();
        // Health starts at 120 times the unit's attack and drops by 10 times for each next one, so
        // that they don't all fall together and one is clearly the weakest.
        int strength = 12;
        foreach (var other in units.SpawnedAllUnits.Where(other => other != unit).ToArray())
        {
            other.statData.hpValue = other.statData.currentHp = unit.statData.AttackValue * 10 * strength--;
            other.statData.attackValue = unit.statData.HpValue / 200;
        }
        var told = new HashCode();
        for (int second = 0; second < SECONDS; second++)
        {
            if (second < 7) FillGauges();
            // With a full health of 1000, second 3 brings the unit down to 500 and second 15 to
            // 50, for skills that depend on lost health.
            if (second is 3 or 15) unit.OnDamaged(null, eDamageType.NORMAL, unit.statData.CurrentHp - unit.statData.HpValue / (second == 3 ? 2 : 20), true);
            if (second == 4) foreach (var helper in units.SpawnedConsumablePlayerUnits.ToArray()) Kill(helper);
            if (second is 6 or 12 or 17) Kill(unit.MainTarget?.TargetUnit ?? Any(unit.OtherSide));
            if (second == 9) Kill(Any(unit.UnitSide));
            // The unit dies with a foe at its side and three seconds still to run, so that what
            // its death sets off reaches the hash.
            if (second == SECONDS - 3)
            {
                if (Any(unit.OtherSide) is { } close) close.WorldPosition = unit.WorldPosition;
                Kill(unit);
            }
            skirmish.Run(1);
            foreach (var (one, stat) in units.SpawnedAllUnits.Select(one => (one, one.statData)))
            {
                told.Add((one.UnitId, one.unitGO.Picture, one.WorldPosition, one.IsTargetAble(), one.CurrentState));
                told.Add((stat.CurrentHp, stat.shieldValue, stat.AttackValue, stat.AtkSpdValue, stat.AttackRange, stat.CriProbValue));
            }
        }
        return $"{told.ToHashCode()} {skirmish.Arena.Run.CurrentCoin}";

        UnitBase? Any(eUnitSide inSide) => units.FindTargets(unit.WorldPosition, inSide, [unit]).LessHpTarget(default)?.TargetUnit;

        void Kill(UnitBase? inVictim) => inVictim?.OnDamaged(unit, eDamageType.NORMAL, int.MaxValue, true);

        void FillGauges()
        {
            foreach (var one in units.SpawnedAllUnits.ToArray())
            {
                (one as SkillPointUnitBase)?.AddSP(100, true);
                (one as MonsterSkillPointUnitBase)?.AddSp(100);
            }
        }

        void Forget<T>(IDictionary<int, T>? inSkills)
        {
            // The keys are copied first, because the loop removes from the dictionary they come
            // from.
            foreach (int index in inSkills?.Keys.ToArray() ?? [])
                if (!inHas(index)) inSkills!.Remove(index);
        }
    }

    private static string Fight(int inId)
    {
        var skirmish = new Skirmish(3, inId);
        bool isMonster = inId / 100000 == 2;
        UnitBase unit = isMonster ? skirmish.Arena.AddMonster(inId, 3, new Vector2(3, 0))! : skirmish.Arena.AddUnit(inId, 12, new Vector2(-3, 0))!;
        UnitBase opponent = isMonster ? skirmish.AddOurs(-3) : skirmish.AddTheirs(3);
        var unknown = new List<string>();
        skirmish.Arena.Scene.SoundPlayed += sound =>
        {
            if (SoundLibrary.Shared.Find(sound) == null) unknown.Add(sound);
        };
        skirmish.Begin();
        // By bare attack, forty blows fell the opponent and twenty fell the unit, which leaves
        // time for skills to show.
        opponent.statData.hpValue = opponent.statData.currentHp = unit.statData.AttackValue * 40;
        opponent.statData.attackValue = unit.statData.HpValue / 20;
        double seconds = 0;
        for (; unit.isInBattle && opponent.isInBattle && seconds < MOST_SECONDS; seconds += 0.5) skirmish.Run(0.5);
        Assert.True(seconds < MOST_SECONDS, $"{inId} has {unit.statData.CurrentHp}, its opponent {opponent.statData.CurrentHp} left.");
        Assert.True(opponent.statData.CurrentHp < opponent.statData.HpValue, "It did no harm.");
        // Late effects get three more seconds to play their sounds before the list is judged.
        skirmish.Run(3);
        Assert.Empty(unknown);
        // The length belongs to the result: duels that end alike at different times are not the
        // same.
        return string.Join(' ', skirmish.Battle.Unit.SpawnedAllUnits.Select(one => $"{one.UnitId} {one.WorldPosition} {one.statData.CurrentHp}")) + seconds;
    }
}
