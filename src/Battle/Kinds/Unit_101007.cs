namespace Fair.Game.Battle.Kinds;

/// <summary>The skillet hedgehog: now and then it rings a monster's ears.</summary>
public sealed class Unit_101007 : PlayerUnitBase
{
    public Unit_101007() => Skills[1] = SkillStun;

    protected override void AttackDefault() => Hit("Effect_Hit");

    private void SkillStun(int[] inValues)
    {
        Battle.Scene.PlaySFX("ingame_units_robo_skill");
        attackDamageData.Stun(inValues.Measure(1));
        Hit("Effect_101007", inValues.ShareOf(statData.AttackValue, 0));
    }
}
