namespace Fair.Game.Battle.Units;

/// <summary>A monster that another monster called for this wave.</summary>
public abstract class MonsterSummonUnitBase : MonsterUnitBase
{
    public int SummonUnitSpawnId { get; set; }

    /// <summary>It has to go.</summary>
    public void CallDead() => FallDown();
}
