namespace Fair.Game.Battle.Kinds;

/// <summary>Bones that a shepherd raised from somebody he beat.</summary>
public sealed class Unit_201010 : MonsterSummonUnitBase
{
    protected override void AttackDefault() => Hit("Effect_MonsterHit");
}
