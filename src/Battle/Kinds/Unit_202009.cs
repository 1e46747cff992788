/*
 * Runs a monster whose SP skill strikes the enemies with the highest attack, and which strikes
 * back when one of its own dies. Both ways meet in Weigh, which turns a share of the victim's
 * health into a hit. The dead reach PayBack through the DeadCallback set at the start of battle.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>Mother Scales: weighs the strongest first, and somebody pays for each of hers who falls.</summary>
public sealed class Unit_202009 : MonsterSkillPointUnitBase
{
    public Unit_202009() => SpSkill = new SpSkill(1, 1, SkillTargetDeal);

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        StartAutoHealing(4);
        // Assigned once, to the monsters present now; those that come later get no callback here.
        foreach (var unit in Monsters()) unit.DeadCallback = PayBack;
    }

    protected override void AttackDefault()
    {
        if (Target == null) return;
        Battle.Scene.PlaySFX("ingame_mob_jackal_attack");
        Hit("Effect_202009_0");
    }

    private void SkillTargetDeal(int[] inValues)
    {
        Battle.Scene.PlaySFX("ingame_mob_jackal_skill");
        var strongest = FindEnemies().Targets.Select(static target => target.TargetUnit)
            .Where(static unit => unit.IsTargetAble()).OrderByDescending(static unit => unit.statData.AttackValue).Take(inValues[0]);
        // ToArray settles the choice before the first hit lands, so the hits can't alter it.
        foreach (var target in strongest.ToArray()) Weigh(target, inValues, 1);
    }

    private void PayBack(UnitBase inFallen)
    {
        if (Skill(2)?.SkillValues is { } memory) AddSp(memory[0]);
        // Independent of the SP gain above; with no enemy to pick, nobody pays.
        if (Skill(3)?.SkillValues is { } values && FindEnemies().RandomTarget(WorldPosition) is { } target) Weigh(target.TargetUnit, values, 0);
    }

    /// <summary>Takes a share of its whole health.</summary>
    private void Weigh(UnitBase inTarget, int[] inValues, int inAt)
    {
        var hit = SkillHit(inValues.ShareOf(inTarget.statData.HpValue, inAt));
        inTarget.PlayUnitBodyEffect(1, "Effect_202009_2");
        hit.Go(inTarget);
    }
}
