/*
 * Heals from OnUnitUpdater, independently of its attacks: when passiveTimer reaches the interval
 * of skill 1, Heal resets it and serves its side.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The candle nurse: again and again it warms those of its side who are hurt.</summary>
public sealed class Unit_201020 : MonsterUnitBase
{
    private float passiveTimer;

    public override void Init()
    {
        base.Init();
        passiveTimer = 0;
    }

    protected override void OnUnitUpdater()
    {
        passiveTimer += Clock.Delta;
        if (Skill(1)?.SkillValues is { } values && passiveTimer >= values.Measure(0)) Heal(values);
    }

    protected override void AttackDefault() => Shoot("projectile_201020");

    private void Heal(int[] inValues)
    {
        passiveTimer = 0;
        Battle.Scene.PlaySFX("ingame_mob_fly2_skill");
        // Lowest health ratio first, at most inValues[1] units: with 3 allowed and 2 found, both
        // are served.
        foreach (var patient in Battle.Unit.FindTargets(WorldPosition, UnitSide).GetTargetsFromAcendingHpRatio.Take(inValues[1]))
        {
            var unit = patient.TargetUnit;
            // The share is of the patient's own HpValue, not of the nurse's.
            unit.OnHealed(inValues.ShareOf(unit.statData.HpValue, 2));
            PlayUnitBodyEffect(1, "HitEffect_20102001");
            unit.PlayUnitBodyEffect(1, "HitEffect_20102002");
        }
    }
}
