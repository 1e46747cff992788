namespace Fair.Game.Battle.Kinds;

/// <summary>Walks up and strikes.</summary>
public sealed class Biter(string inEffect) : MonsterUnitBase
{
    protected override void AttackDefault() => Hit(inEffect);
}
