namespace Fair.Game.Battle.Kinds;

/// <summary>The pebble snail: every blow chips one point off its shell, however strong it is, and a critical one two.</summary>
public sealed class Unit_201015 : MonsterUnitBase
{
    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage) =>
        base.OnDamaged(inAttacker, inDamageType, inDamageType == eDamageType.CRITICAL ? 2 : 1, inFixedDamage: true);

    protected override void AttackDefault()
    {
        Battle.Scene.PlaySFX("ingame_mob_beetle1_attack");
        Hit("Effect_201015");
    }
}
