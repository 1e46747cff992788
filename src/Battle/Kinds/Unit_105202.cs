/*
 * Keeps two counts of kills, one for health and one for attack, and turns them into stats. OnKill
 * raises a count and adds one step to the stats at once, while RefreshStat adds step times count
 * after the base has run. Both have to use the same step, or a refresh would change the strength.
 * Init clears the counts and the size.
 */
using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>The champion walrus: it grows with every kill, to be seen too, and a full gauge lets all that weight fall on somebody.</summary>
public sealed class Unit_105202 : MythUnitBase
{
    private const int FULL_GROWN = 100;

    private int hpSkillStack, atkSkillStack;

    public Unit_105202() => SpSkill = new(99, 1, SkillDiving);

    public override void Init()
    {
        base.Init();
        hpSkillStack = atkSkillStack = 0;
        UpdateStackScale();
    }

    public override void RefreshStat()
    {
        base.RefreshStat();
        if (Skill(98)?.SkillValues is { } blubber) statData.hpValue += blubber[0] * hpSkillStack;
        if (Skill(12)?.SkillValues is { } tusks) statData.attackValue += tusks[0] * atkSkillStack;
    }

    public override void OnKill(UnitBase inKilledUnit)
    {
        base.OnKill(inKilledUnit);
        // The count rises only while the skill is held, so kills made before it was learned add
        // nothing later.
        if (Skill(98)?.SkillValues is { } blubber)
        {
            Battle.Scene.PlaySFX("ingame_units_myth_ska_skill");
            hpSkillStack++;
            Grow(blubber[0]);
            UpdateStackScale();
        }
        if (Skill(12)?.SkillValues is not { } tusks) return;
        atkSkillStack++;
        statData.attackValue += tusks[0];
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        // Dodges only while walking. The hit is turned into a MISS and still handed to the base; a
        // SkillProb of 30 lets rolls below 30 dodge.
        if (CurrentState == MoveState.Instance && Skill(11) is { } slippery && Battle.Chance.Range(0, 100) < slippery.SkillProb) inDamageType = eDamageType.MISS;
        return base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
    }

    protected override void AttackDefault() => HitOrReach("Effect_10520200");

    private void SkillDiving(int[] inValues)
    {
        attackDamageData.MakeCritical();
        // The damage is a share of its own full health, not of its attack, so health won by kills
        // makes the fall heavier too.
        Hit("Effect_105202_Flop", inValues.ShareOf(statData.HpValue, 0));
        OnHealed(inValues.ShareOf(statData.HpValue, 1));
    }

    /// <summary>
    /// 25 kills give a scale of 1.25, and from 100 on it stays at 2. The cast to float keeps the
    /// division from being cut down to 0.
    /// </summary>
    private void UpdateStackScale() => unitGO.Scale = new Vector2(1 + Math.Min(1, hpSkillStack / (float)FULL_GROWN));
}
