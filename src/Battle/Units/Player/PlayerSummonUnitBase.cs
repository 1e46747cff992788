namespace Fair.Game.Battle.Units;

/// <summary>A companion that another unit called for this wave.</summary>
public abstract class PlayerSummonUnitBase : PlayerUnitBase
{
    /// <summary>Who called it; its damage counts for that unit.</summary>
    public int SummonUnitSpawnId { get; private set; }

    /// <summary>It has whatever its summoner gained in this run. Its health now stays as it is.</summary>
    public virtual void SetSummoner(PlayerUnitBase inSummoner)
    {
        SummonUnitSpawnId = inSummoner.spawnId;
        var master = inSummoner.statData;
        statData.hpValue = statData.HpValue + Math.Max(0, master.HpValue - master.HpOriginValue);
        statData.attackValue += Math.Max(0, master.AttackValue - master.AttackOriginValue);
        statData.atkSpdAddValues.TryAdd($"{UnitId}", Math.Max(0, master.AtkSpdValue - master.AtkSpdOrigin));
        statData.moveSpeed = statData.MoveSpeed + Math.Max(0, master.MoveSpeed - master.MoveSpeedOrigin);
    }

    /// <summary>It has to go.</summary>
    public void CallDead() => FallDown();
}
