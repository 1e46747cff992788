/*
 * Lets the cards of a unit act on its attacks. EnterAttack hears of the attack and arms cards or
 * changes stats; OnAttack then works on each hit, card by card in the order of applyUpgradeDic, so
 * a later card sees the damage an earlier one has changed. The two are linked by notes on the
 * card, such as isActive, which EnterAttack sets and ChangePlainHit uses up. Additional shots and
 * areas get hits of their own, apart from the one being changed. OnDealDamage heals by the damage
 * dealt.
 */
namespace Fair.Game.Battle.Units;

public sealed partial class UnitUpgrades
{
    public override void EnterAttack(bool isSp, bool isSkill)
    {
        foreach (var (type, card) in applyUpgradeDic)
        {
            switch (type)
            {
                case eUpgradeType.TWICE_SKILL when isSp:
                    // Gives the SP back until the skill has come V(1) times: with 2, the first use
                    // refills and counts 1, the second does not and starts over.
                    bool isAgain = card.Count < card.V(1) - 1;
                    card.Count = isAgain ? card.Count + 1 : 0;
                    if (isAgain && Owner is SkillPointUnitBase owner) owner.AddSP(Stat.spValue, false);
                    break;
                case eUpgradeType.BUFF_ATK_PER_ATK_A or eUpgradeType.BUFF_ATK_PER_ATK_B when !isSp && !isSkill:
                    // Compares before it counts: with V(0) 3, three attacks are counted and the
                    // fourth gives the buff.
                    if (card.Count++ < card.V(0)) break;
                    card.Count = 0;
                    // A fixed amount from this unit's original attack, so each friend gets the
                    // same, however strong it is.
                    var buff = new UnitBuffData(card.Name) { FixedValue = Ratio.Of(Stat.attackOriginValue, card.V(1)) };
                    foreach (var friend in Battle.Unit.FindTargets(Owner.WorldPosition, Owner.UnitSide).Targets)
                        friend.TargetUnit.OnActiveBuff(eBuffType.ATK_UP, buff);
                    break;
                case eUpgradeType.SKILL_RECOVERY when isSp:
                    Owner.OnHealed(Ratio.Of(Stat.HpValue, card.V(0)));
                    break;
                case eUpgradeType.SKILL_BASIC_ATTACK when isSp:
                    card.isActive = true;
                    break;
                case eUpgradeType.NO_SKILL_STAT_UP:
                    // The first SP skill makes the trade; isActive keeps it from being made again.
                    if (isSp && !card.isActive) GiveUpSkills(card);
                    if (!card.isActive) break;
                    // Below 0 the gauge is locked, and GainSp then refuses points. It is set again
                    // with each attack, plain ones too, which undoes any change in between.
                    Stat.currentSp = -1;
                    Owner.UpdateSpBar();
                    break;
                case eUpgradeType.SKILL_ATTACK_UP when isSp:
                    int gain = Ratio.Of(Stat.attackOriginValue, card.V(0));
                    // Noted by type as well as added to the current attack. The share comes from
                    // the original value, so the gain does not compound: 10% of 1000 is 100 each
                    // time.
                    staticUpgradeDic[type] = staticUpgradeDic.GetValueOrDefault(type) + gain;
                    Stat.attackValue += gain;
                    break;
            }
        }
    }

    public override void OnAttack(UnitDamageData inApplyDamageData)
    {
        // Goes by index, as an enumerator would throw if the dictionary changed during the loop.
        for (int i = 0; i < applyUpgradeDic.Count; i++)
        {
            var (type, card) = applyUpgradeDic.GetAt(i);
            // Skill hits skip these cards, but the two below act on both kinds of hit.
            if (!inApplyDamageData.isSkill) ChangePlainHit(type, card, inApplyDamageData);
            if (type == eUpgradeType.GENOCIDE && card.NextHit > 0)
            {
                // Replaces the damage rather than adding to it, so 20000 doubles it. Clearing
                // NextHit spends it on this one hit.
                inApplyDamageData.Damage = Ratio.Of(inApplyDamageData.Damage, card.NextHit);
                card.NextHit = 0;
            }
            if (type == eUpgradeType.SINGLE_TARGET_DAMAGE_UP) Persist(card, inApplyDamageData);
        }
    }

    /// <summary>Healing by what was dealt.</summary>
    public override void OnDealDamage(eDamageType inDamageType, int inDamage)
    {
        long heal = 0;
        if (applyUpgradeDic.TryGetValue(eUpgradeType.BLOODY_SLOT, out var blood)) heal += Ratio.Of(inDamage, blood.V(1));
        // Multiplied as long, because the product of two ints could overflow; the sum is cut to
        // the int range before healing.
        if (applyUpgradeDic.TryGetValue(eUpgradeType.STEP_UPGRADE_STAT_05, out var last)) heal += Ratio.Of(inDamage, (long)last.V(0) * last.V(1));
        if (heal > 0) Owner.OnHealed((int)Math.Min(heal, int.MaxValue));
    }

    private void ChangePlainHit(eUpgradeType inType, UnitUpgrade inCard, UnitDamageData inHit)
    {
        switch (inType)
        {
            case eUpgradeType.LEGENDARY_KNIGHT:
                var extra = ExtraHit();
                var from = Owner.WorldPosition + new System.Numerics.Vector2(0, Owner.UnitAreaSize);
                // The hit's own target is left out, and the nearest V(0) others share one extra
                // hit.
                foreach (var target in OthersThan(inHit.TargetUnit).Take(inCard.V(0))) Battle.Launch("projectile_equip_2017", from, extra, target);
                break;
            case eUpgradeType.FORTRESS_SLOT:
                var shot = ExtraHit();
                if (OthersThan(inHit.TargetUnit).FirstOrDefault() is { } other) Battle.LaunchBeam("projectile_105201", Owner.WorldPosition, shot, [other]);
                break;
            case eUpgradeType.SPLASH_ATK_A or eUpgradeType.SPLASH_ATK_B:
                float reach = ShareOf(inCard.V(1));
                var splash = NewHit(true);
                // Takes the damage as it stands now, with the changes of earlier cards but not of
                // later ones.
                splash.SetDamage(Ratio.Of(inHit.Damage, inCard.V(0)), reach);
                // A hit without a target splashes around the unit itself.
                Battle.PlaceArea("HitEffect_Equip_40013", (inHit.TargetUnit ?? Owner).WorldPosition, reach, 0.5f, splash);
                break;
            case eUpgradeType.HEAL_PER_ATK_A or eUpgradeType.HEAL_PER_ATK_B:
                // Counts before it compares: with V(0) 4, the fourth plain hit is the strong one.
                if (++inCard.Count < inCard.V(0)) break;
                inCard.Count = 0;
                inHit.Damage = Ratio.Of(inHit.Damage, inCard.V(1));
                // Read after Damage has been changed, so that the healing follows the strengthened
                // hit.
                Owner.OnHealed(Ratio.Of(inHit.ApplyDamage, inCard.V(2)));
                Owner.MainTarget?.TargetUnit.PlayUnitBodyEffect(1, "Effect_Upgrade_40017");
                break;
            case eUpgradeType.SKILL_BASIC_ATTACK when inCard.isActive:
                inCard.isActive = false;
                inHit.Damage += Ratio.Of(Stat.attackValue, inCard.V(0));
                break;
            // Each spawn id is noted at its first plain hit, so the bonus comes once per target
            // until the notes are cleared.
            case eUpgradeType.ENHANCE_FIRST_ATTACK when inHit.TargetUnit is { } target && !inCard.Targets.Contains(target.spawnId):
                inCard.Targets.Add(target.spawnId);
                inHit.Damage += Ratio.Of(Stat.attackValue, inCard.V(0));
                break;
        }
    }

    /// <summary>Each further hit on the same target strikes harder.</summary>
    private static void Persist(UnitUpgrade inCard, UnitDamageData inHit)
    {
        if (inHit.TargetUnit is not { } target) return;
        // The first hit on a target adds nothing, the next adds one share, then two: 100 damage
        // with V(0) 1000 gives 100, 110, 120.
        if (inCard.Targets.Contains(target.spawnId)) inHit.Damage += ++inCard.Count * Ratio.Of(inHit.Damage, inCard.V(0));
        else
        {
            // A new target clears the count and the old id, so going back to an earlier target
            // starts from the beginning. The cooldown is not touched.
            inCard.Renew(inCard.Level);
            inCard.Targets.Add(target.spawnId);
        }
    }

    /// <summary>Stronger for the rest of the wave, but without its SP skill.</summary>
    private void GiveUpSkills(UnitUpgrade inCard)
    {
        inCard.isActive = true;
        // Health already lost stays lost; the unit gains the same amount in both current and
        // greatest health.
        RaiseHp(Ratio.Of(Stat.hpOriginValue, inCard.V(0)));
        Stat.attackValue += Ratio.Of(Stat.attackOriginValue, inCard.V(0));
        AddAttackSpeed(inCard.Name, Stat.atkSpdOrigin * ShareOf(inCard.V(0)));
    }

    private UnitDamageData ExtraHit()
    {
        var hit = NewHit(false);
        hit.SetUnitDamage();
        return hit;
    }

    /// <summary>
    /// Nearest first, and evaluated lazily; a null target leaves nobody out.
    /// </summary>
    private IEnumerable<UnitBase> OthersThan(UnitBase? inTarget) =>
        EnemiesFromNearest().Select(target => target.TargetUnit).Where(unit => unit != inTarget);
}
