namespace Fair.Game.Battle.Units;

/// <summary>The run's modifiers at work on one unit.</summary>
public sealed class UnitBattleEffects(PlayerUnitBase inOwner) : UnitEffects(inOwner)
{
    public override void Init() { }

    public override void Dispose() { }

    /// <summary>One unit bears the health of all, the others have a single point left.</summary>
    public void ShareHp(int inHp) => Stat.currentHp = Stat.hpValue = inHp;
}
