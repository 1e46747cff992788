namespace Fair.Game.Battle.Kinds;

/// <summary>Stays away and shoots.</summary>
public sealed class Shooter(string inProjectile) : MonsterUnitBase
{
    protected override void AttackDefault() => Shoot(inProjectile);
}
