/*
 * Runs a counter of plain cuts towards a beam, and two skills that put damage areas on the field.
 * AttackDefault advances the counter, while the two skills set in the constructor fill
 * attackDamageData and place an area with it. The animation events Teleport_Go and Teleport_Return
 * move the unit out and back through teleportReturnPos, so Go has to come before Return.
 */
using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>The prism duellist: a beam after every few cuts, at times a lunge through the enemy and back, and with a full gauge a beam that sweeps the field.</summary>
public sealed class Unit_105104 : MythUnitBase
{
    private int pulseBeamStackCount;
    private Vector2 teleportReturnPos;

    public Unit_105104()
    {
        SpSkill = new(99, 2, SkillRepulseBeam) { Speed = 1 };
        Skills[1] = SkillPulseBlade;
    }

    /// <summary>Each strikes so many times as often, for the same damage in all.</summary>
    private int HitMultiplier => Skill(11)?.SkillValues[0] ?? 1;

    public override void Init()
    {
        base.Init();
        pulseBeamStackCount = 0;
    }

    protected override void OnAnimatorListener(string inAnimationName)
    {
        switch (inAnimationName)
        {
            case "Teleport_Go":
                Battle.Scene.PlaySFX("ingame_units_myth_tony_skill_5");
                // Stored before the target is looked at, so that Teleport_Return has a fresh place
                // to go back to even when the lunge is skipped for want of a target.
                teleportReturnPos = WorldPosition;
                if (Target is not { } target) break;
                var place = target.WorldPosition;
                // The direction is scaled by half of the range plus 1.5: a range of 2.5 gives (2.5
                // + 1.5) / 2 = 2.
                WorldPosition = place + Direction.Between(place, WorldPosition) * ((statData.AttackRangeOrigin + 1.5f) / 2);
                break;
            case "Teleport_Return":
                WorldPosition = teleportReturnPos;
                break;
            default:
                base.OnAnimatorListener(inAnimationName);
                break;
        }
    }

    protected override void AttackDefault()
    {
        // With beam[0] at 3, the count goes 0, 1, 2 through three cuts and the fourth attack is
        // the beam. Without Skill(98) the count goes on rising, so a beam learned later may come
        // with the very next attack.
        if (Skill(98)?.SkillValues is not { } beam || pulseBeamStackCount < beam[0])
        {
            pulseBeamStackCount++;
            Hit("Effect_105104");
            return;
        }
        pulseBeamStackCount = 0;
        ShootPulse(beam.ShareOf(statData.AttackValue, 1));
        Target?.PlayUnitBodyEffect(1, "Effect_105104");
    }

    private void SkillPulseBlade(int[] inValues)
    {
        GainSp();
        attackDamageData.SetTotalDamage(inValues.ShareOf(statData.AttackValue, 0), inValues[1] * HitMultiplier, statData.AttackRangeOrigin + 1);
        Battle.PlaceArea("HitEffect_105104_01", WorldPosition, 1, 1, attackDamageData);
    }

    private void SkillRepulseBeam(int[] inValues)
    {
        if (Target is not { } target) return;
        attackDamageData.SetTotalDamage(inValues.ShareOf(statData.AttackValue, 0), inValues[1] * HitMultiplier);
        Battle.PlaceArea("HitEffect_105104_02", Front, 1, 1, attackDamageData)?.LookAt(target.WorldPosition);
    }
}
