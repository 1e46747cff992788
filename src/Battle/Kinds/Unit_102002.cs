namespace Fair.Game.Battle.Kinds;

/// <summary>The mallet ram: now and then a heavy blow that stuns.</summary>
public sealed class Unit_102002 : PlayerUnitBase
{
    public Unit_102002() => Skills[1] = RingTheBell;

    protected override void AttackDefault() => Hit("Effect_Hit");

    private void RingTheBell(int[] inValues)
    {
        if (inValues[1] > 0)
        {
            attackDamageData.DamageWeight = inValues.Share(0);
            attackDamageData.Stun(inValues.Measure(1));
            Battle.Scene.PlaySFX("ingame_units_shockrobot_skill");
        }
        AttackDefault();
    }
}
