/*
 * Plays a summoned guard that works with skills handed to it by id. SetSummoner starts two endless
 * routines, for taunt (1) and shield (4), which look into abilitySet each time they are due, so a
 * skill may arrive after they have started. Skills 2 and 3 wait for OnEnterDead.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>
/// The gate turtle that the forge beaver calls. It draws all eyes, puts up shields, and its fall stuns those around and mends the beaver.
/// Its skills are the beaver's.
/// </summary>
public sealed class Unit_101102 : PlayerSummonUnitBase
{
    private readonly Dictionary<int, int[]> abilitySet = [];

    public override void Init()
    {
        base.Init();
        // Init forgets every skill, so AddAbility has to come after it.
        abilitySet.Clear();
    }

    /// <summary>
    /// The first values for an id stay; adding the same id again changes nothing.
    /// </summary>
    public void AddAbility(int inId, int[] inValues) => abilitySet.TryAdd(inId, inValues);

    public override void SetSummoner(PlayerUnitBase inSummoner)
    {
        base.SetSummoner(inSummoner);
        StartUnitCoroutine("AutoTaunt", Repeat(1, values => values.Measure(0), SkillTaunt));
        // The two periods are written differently: the taunt's 300 means 3, while the shield's 3
        // is taken as it stands.
        StartUnitCoroutine("AutoShield", Repeat(4, values => values[0], SkillShield));
    }

    protected override void AttackDefault()
    {
        if (Target != null) Battle.Scene.PlaySFX("ingame_units_myth_princess_attack_3");
        Hit("Effect_105210_1");
    }

    protected override void OnEnterDead()
    {
        base.OnEnterDead();
        if (abilitySet.TryGetValue(2, out int[]? ring)) SkillStun(ring);
        // The share is of the beaver's health, not the turtle's: 2000 of 500 mends 100. If the
        // beaver can no longer be found, nobody is mended.
        if (abilitySet.TryGetValue(3, out int[]? planks) && Battle.Unit.GetSpawnedPlayerUnit(SummonUnitSpawnId) is { } master)
            master.OnHealed(planks.ShareOf(master.statData.HpValue, 0));
    }

    /// <summary>At once, then again after each period; not before it knows how.</summary>
    private IEnumerable<Step> Repeat(int inId, Func<int[], float> inPeriod, Action<int[]> inSkill)
    {
        float left = 0;
        while (true)
        {
            if (left > 0)
            {
                // The frame that brings this to zero or below does not act yet; the next one does,
                // and what ran over is dropped.
                left -= Clock.Delta;
            }
            else if (abilitySet.TryGetValue(inId, out int[]? values))
            {
                inSkill(values);
                left = inPeriod(values);
            }
            yield return Step.NextFrame;
        }
    }

    private void SkillTaunt(int[] inValues)
    {
        var taunt = new UnitDebuffData(spawnId) { Attacker = this };
        taunt.SetActiveSec(inValues.Measure(1));
        foreach (var enemy in Near(OtherSide, inValues.Measure(2))) enemy.OnActiveDebuff(eDebuffType.TAUNTED, taunt);
        PlayUnitBodyEffect(1, "Effect_105210_2");
    }

    private void SkillShield(int[] inValues)
    {
        // Measured by the turtle's own health, so each friend gets the same shield however sturdy
        // it is.
        int shield = inValues.ShareOf(statData.HpValue, 1);
        foreach (var friend in Near(UnitSide, inValues.Measure(2)))
        {
            friend.AddShield(shield);
            friend.PlayUnitBodyEffect(1, "Effect_105210_4");
        }
    }

    private void SkillStun(int[] inValues)
    {
        float range = inValues.Measure(1);
        var shell = new UnitDamageData(false);
        shell.Ready(this, inSkill: true);
        shell.Stun(inValues.Measure(0));
        foreach (var enemy in Near(OtherSide, range)) shell.Go(enemy);
        PlayUnitFieldEffect(1, range, "Effect_105210_3");
    }

    private IEnumerable<UnitBase> Near(eUnitSide inSide, float inRange) =>
        Battle.Unit.FindTargets(WorldPosition, inSide).GetTargetsInDistance(inRange, WorldPosition).Select(target => target.TargetUnit);
}
