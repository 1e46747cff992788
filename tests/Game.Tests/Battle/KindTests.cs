using System.Numerics;
using Fair.Game.Battle.Arena;
using Fair.Game.Battle.Units;

namespace Fair.Game.Tests.Battle;

public sealed class KindTests
{
    private const double MOST_SECONDS = 120;

    /// <summary>Everybody who can fight, of both sides.</summary>
    public static TheoryData<int> Everybody
    {
        get
        {
            var sheets = new Arena().Battle.LocalSheet;
            return [.. sheets.MonsterInfo.MonsterDic.Keys, .. sheets.UnitInfo.UnitDic.Keys];
        }
    }

    /// <summary>Against a fixed opponent, without a word of complaint, with sounds that exist, and twice the same way.</summary>
    [Theory]
    [MemberData(nameof(Everybody))]
    public void EachFightsUntilOneFalls(int inId)
    {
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

    /// <summary>All of ours but those who grow for the whole run.</summary>
    public static TheoryData<int> Ours => [.. new Arena().Battle.LocalSheet.UnitInfo.UnitDic.Keys.Except([105202, 105203, 105205])];

    /// <summary>Cut short in the middle of whatever it does, and again after a longer fight.</summary>
    [Theory]
    [MemberData(nameof(Ours))]
    public void AFightLeavesNothingBehind(int inId)
    {
        var stage = new Stage();
        var arena = new Arena();
        stage.Root.Add(arena.Battle);
        var unit = arena.AddUnit(inId, 15, new Vector2(-2, 0))!;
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
        opponent.statData.hpValue = opponent.statData.currentHp = unit.statData.AttackValue * 40;
        opponent.statData.attackValue = unit.statData.HpValue / 20;
        double seconds = 0;
        for (; unit.isInBattle && opponent.isInBattle && seconds < MOST_SECONDS; seconds += 0.5) skirmish.Run(0.5);
        Assert.True(seconds < MOST_SECONDS, $"{inId} has {unit.statData.CurrentHp}, its opponent {opponent.statData.CurrentHp} left.");
        Assert.True(opponent.statData.CurrentHp < opponent.statData.HpValue, "It did no harm.");
        skirmish.Run(3);
        Assert.Empty(unknown);
        return string.Join(' ', skirmish.Battle.Unit.SpawnedAllUnits.Select(one => $"{one.UnitId} {one.WorldPosition} {one.statData.CurrentHp}")) + seconds;
    }
}
