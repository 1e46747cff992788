/*
 * Places one area on the target per attack, bursting count times. LightAllFuses starts Rage, which
 * adds bursts and keeps GainSp from filling the gauge, until OnUnitUpdater has counted it down.
 * The same updater raises the attack at intervals when skill 4 is there, and SkillFlashBomb
 * launches a stun with zero damage.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The fuse porcupine: its rockets burst several times on one target, more often while all fuses are lit, and some blind whole groups.</summary>
public sealed class Unit_105212 : MythUnitBase
{
    private const float SECONDS_PER_HIT = 0.06f;

    private float rageLeftSec, atkUpgradeLeftSec;

    public Unit_105212()
    {
        SpSkill = new(1, 1, LightAllFuses);
        Skills[3] = SkillFlashBomb;
    }

    public bool Rage => rageLeftSec > 0;

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        atkUpgradeLeftSec = Skill(4)?.SkillValues.Measure(0) ?? 0;
    }

    protected override void StartAnew()
    {
        base.StartAnew();
        rageLeftSec = 0;
    }

    protected override void OnUnitUpdater()
    {
        base.OnUnitUpdater();
        // Rage is tested first, so the material is taken off once, in the frame where the time
        // runs out.
        if (Rage && (rageLeftSec -= Clock.Delta) <= 0) UpdateMaterial(false, MaterialType.Rage);
        if (Skill(4)?.SkillValues is not { } louder || (atkUpgradeLeftSec -= Clock.Delta) > 0) return;
        atkUpgradeLeftSec = louder.Measure(0);
        // The share is taken from AttackOriginValue, not from the attackValue being raised.
        statData.attackValue += louder.ShareOf(statData.AttackOriginValue, 1);
    }

    protected override void GainSp()
    {
        if (!Rage) base.GainSp();
    }

    protected override void AttackDefault()
    {
        if (Target is not { } target) return;
        int count = 1, damage = statData.AttackValue;
        if (Skill(2)?.SkillValues is { } cluster) (count, damage) = (cluster[1], cluster.ShareOf(damage, 0));
        if (Rage) count += SpSkillData!.SkillValues[1];
        attackDamageData.SetDamage(damage, count);
        // The area's time grows with the bursts: 3 from the cluster and 2 from rage make 5, which
        // take 0.3 seconds.
        Battle.PlaceArea(Rage ? "HitEffect_105212_1" : "HitEffect_105212_0", target.WorldPosition, 1, count * SECONDS_PER_HIT, attackDamageData, target);
    }

    private void LightAllFuses(int[] inValues)
    {
        // Integer division drops the rest: 850 gives 8 seconds.
        rageLeftSec = inValues[0] / 100; // whole seconds
        UpdateMaterial(true, MaterialType.Rage);
        PlayUnitBodyEffect(1, "Effect_105212");
        Battle.Scene.PlaySFX("ingame_units_myth_goodgun_ultimate_transform");
    }

    private void SkillFlashBomb(int[] inValues)
    {
        // Comes before the target check, so the gauge gains even when no bomb flies.
        GainSp();
        if (Target is not { } target) return;
        var flash = new UnitDamageData(true);
        flash.Ready(this, inSkill: true);
        flash.Stun(inValues.Measure(0));
        flash.SetDamage(0, inValues.Measure(1));
        Battle.Launch("projectile_105212", Muzzle, flash, target.WorldPosition, target.UnitSide);
    }
}
