namespace Fair.Game.Battle.Units;

/// <summary>The upgrade cards at work on one unit.</summary>
public sealed class UnitUpgrades(PlayerUnitBase inOwner) : UnitEffects(inOwner)
{
    public override void Init() { }

    public override void Dispose() { }

    public void UpdateUpgradeStat() { }

    public void UpdateActiveUpgrade() { }
}
