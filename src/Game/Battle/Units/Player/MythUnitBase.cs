/*
 * Passes a unit's setup, reset and battle start on to its Equipment, each time after the base
 * method has run. HitOrReach picks between a hit and a shot by one mounted item. A death adds a
 * camera shake and a vibration.
 */
namespace Fair.Game.Battle.Units;

/// <summary>A myth: it wears up to three items.</summary>
public abstract class MythUnitBase : SkillPointUnitBase
{
    public const int EQUIP_SLOT_COUNT = 3;

    private const int LONG_ARM = 2009;

    public override void SetUnit(int inSpawnId, int inUnitId, int inUnitLevel)
    {
        base.SetUnit(inSpawnId, inUnitId, inUnitLevel);
        Equipment.AddSlots(EQUIP_SLOT_COUNT);
    }

    public override void BattleReset()
    {
        base.BattleReset();
        Equipment.OnBattleReady();
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        Equipment.OnBattleStartFromEquipment();
    }

    /// <summary>A blow that the long arm turns into a beam.</summary>
    protected void HitOrReach(string inEffect)
    {
        if (Equipment.isMountedEquipment(LONG_ARM)) Shoot("projectile_equip_2009");
        else Hit(inEffect);
    }

    protected override void OnEnterDead()
    {
        base.OnEnterDead();
        // Read after the base has run; a unit whose simulation is off falls without shake or
        // vibration.
        if (!activeSimulation) return;
        Battle.BattleCamera.ShakeCamera();
        Battle.Scene.Vibrate(isHeavy: false);
    }
}
