namespace Fair.Game.Battle.Units;

/// <summary>A companion that another unit called for this wave.</summary>
public abstract class PlayerSummonUnitBase : PlayerUnitBase
{
    /// <summary>Who called it; its damage counts for that unit.</summary>
    public int SummonUnitSpawnId { get; set; }

    /// <summary>It has to go.</summary>
    public void CallDead() => FallDown();
}
