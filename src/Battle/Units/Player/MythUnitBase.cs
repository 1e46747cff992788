/*
 * Hooks a unit's item slots into its wave: slots come with SetUnit, and Equipment is told of each
 * reset and start once the base class is done. By the time StartBattleSimulation tells it, the
 * effects have had their OnBattleStart. The attack helpers below are for subclasses, and a wearer
 * of the long arm changes what HitOrReach does.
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
        Equipment.OnBattleReadyFromEquipment();
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        Equipment.OnBattleStartFromEquipment();
    }

    /// <summary>It wears the long arm, which turns its blows into beams.</summary>
    protected bool IsLongArmed => Equipment.isMountedEquipment(LONG_ARM);

    protected void HitOrReach(string inEffect)
    {
        // Both ways strike with statData.AttackValue. The beam ignores inEffect.
        if (IsLongArmed) Shoot("projectile_equip_2009");
        else Hit(inEffect);
    }

    /// <summary>A beam that flickers as fast as the unit moves.</summary>
    protected void ShootPulse(int inDamage)
    {
        if (Target is not { } target) return;
        attackDamageData.SetDamage(inDamage);
        if (Battle.Load<Projectile105004_1>("projectile_105004_1", Muzzle, attackDamageData) is not { } pulse) return;
        pulse.SetAniSpeed(unitAnimator.Speed);
        pulse.SetTarget(target);
    }

    protected override void OnEnterDead()
    {
        base.OnEnterDead();
        // Outside a running simulation the death passes without shake or vibration.
        if (!activeSimulation) return;
        Battle.BattleCamera.ShakeCamera();
        Battle.Scene.Vibrate(isHeavy: false);
    }
}
