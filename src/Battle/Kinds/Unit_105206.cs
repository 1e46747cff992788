/*
 * Keeps a count of full gauges and one escape for each fight. Bloom raises SpSkillStackCount,
 * whose setter also tints the unit, and AttackDefault shoots up to that many petals beside the
 * first. StartBattleSimulation arms invincibleAble; OnDamaged spends it on the first hit that
 * would push health under a floor, and vanishes instead of taking it. StartAnew clears both.
 */
using SkiaSharp;

namespace Fair.Game.Battle.Kinds;

/// <summary>The bloom chameleon: with each full gauge it shoots at one more monster at once, and changes its colour. When in danger it blends in.</summary>
public sealed class Unit_105206 : MythUnitBase
{
    private const string PETAL = "projectile_105206";

    private static readonly SKColor?[] colors = [null, SKColor.Parse("#A0F0A0"), SKColor.Parse("#FFD24A")];

    private bool invincibleAble;

    public Unit_105206() => SpSkill = new(99, 1, _ => Bloom());

    /// <summary>Others that each attack goes at, too.</summary>
    public int SpSkillStackCount
    {
        get;
        private set
        {
            field = value;
            // Counts of 0 and 1 both take the first entry, which is no tint; 2 takes the second,
            // and 3 or more the last.
            unitGO.Tint = colors[Math.Clamp(value, 1, colors.Length) - 1];
        }
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        invincibleAble = true;
        if (Skill(98) is not { } tongue) return;
        // TryAdd leaves an entry that is already there alone, so a later start does not work out a
        // new bonus from a speed this one has already raised.
        statData.atkSpdAddValues.TryAdd($"skill_{tongue.Id}", statData.AtkSpdValue * tongue.SkillValues.Share(0));
        Announce(tongue);
    }

    public override void OnKill(UnitBase inKilledUnit)
    {
        base.OnKill(inKilledUnit);
        if (Skill(97) is not { } look) return;
        statData.attackRange += look.SkillValues.Measure(0);
        Announce(look);
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        if (invincibleAble && activeSimulation && isInBattle && Skill(2) is { } blend)
        {
            // Multiplied as long, since a large health times the share can go past what an int
            // holds. The floor is at least 1, so the unit is left alive.
            int floor = Math.Max(1, (int)((long)statData.HpValue * blend.SkillValues[0] / Ratio.ONE));
            // The base has not yet reckoned with defence, so it is done here beforehand: 100 at a
            // defence share of 0.2 counts as 80. Fixed damage counts in full.
            int damage = inFixedDamage ? inDamageValue : inDamageValue - Ratio.Share(inDamageValue, statData.DefWeight);
            // With 150 health, 80 damage and a floor of 100, the 70 left would be too little, so
            // health is set to 100 and the hit goes no further. A unit already under the floor
            // escapes at any hit.
            if (statData.CurrentHp - damage < floor)
            {
                Battle.Scene.PlaySFX("ingame_units_myth_punk_skill");
                invincibleAble = false;
                Health.StandAt(floor);
                Vanish(blend, blend.SkillValues.Measure(1));
                return false;
            }
        }
        return base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
    }

    protected override void StartAnew()
    {
        base.StartAnew();
        (SpSkillStackCount, invincibleAble) = (0, false);
    }

    protected override void AttackDefault()
    {
        if (Target is not { } target) return;
        Shoot(PETAL);
        if (SpSkillStackCount == 0 || SpSkillData?.SkillValues is not { } eyes) return;
        // The weaker damage goes into a duplicate, because attackDamageData belongs to the petal
        // already shot.
        var extra = attackDamageData.Duplicate();
        extra.Damage = eyes.ShareOf(extra.Damage, 0);
        var others = Battle.Unit.FindTargets(WorldPosition, OtherSide, [target]).GetTargetsFromAcendingDistance(WorldPosition);
        // Take stops early when there are fewer others: a count of 3 with two others near gives
        // two more petals.
        foreach (var other in others.Take(SpSkillStackCount)) Battle.Launch(PETAL, Muzzle, extra, other.TargetUnit);
    }

    private void Bloom()
    {
        SpSkillStackCount++;
        PlayUnitBodyEffect(1, "Effect_105206");
    }
}
