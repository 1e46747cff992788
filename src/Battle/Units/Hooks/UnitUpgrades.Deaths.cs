/*
 * Lets the cards of a unit act when something dies: a victim of its own, one it had merely hit, or
 * the unit itself. Bonuses for kills are kept on the card, in staticUpgradeDic or, through
 * QuickenMore, as attack speed under the card's name. The effects of its own death use the place
 * and stats it still has at that moment.
 */
namespace Fair.Game.Battle.Units;

public sealed partial class UnitUpgrades
{
    private const int LOWEST_GRADE = 1;

    public override void OnKill()
    {
        foreach (var (type, card) in applyUpgradeDic)
        {
            switch (type)
            {
                case eUpgradeType.GENOCIDE when card.CoolTime <= 0:
                    // V(1) is in hundredths of a second: 150 means 1.5 seconds, during which
                    // further kills do not set the card off.
                    card.CoolTime = card.V(1) / 100f;
                    card.isActive = true;
                    break;
                case eUpgradeType.ATKSPD_PER_KILL_A or eUpgradeType.ATKSPD_PER_KILL_B:
                    // Notes the number of kills, not the speed gained, unlike SKILL_ATTACK_UP,
                    // which keeps an amount in the same dictionary.
                    staticUpgradeDic[type] = staticUpgradeDic.GetValueOrDefault(type) + 1;
                    QuickenMore(card, card.V(0));
                    break;
                case eUpgradeType.SP_KILLER_A or eUpgradeType.SP_KILLER_B when Owner is SkillPointUnitBase owner && card.V(0) >= 1:
                    owner.AddSP(card.V(0), true);
                    Owner.ShowSpChargeText(card.V(0));
                    Show(eBodyEffectType.SP_CHARGE);
                    break;
            }
        }
    }

    public override void OnInvolvedKill()
    {
        foreach (var (type, card) in applyUpgradeDic)
        {
            if (type is not (eUpgradeType.ATKSPD_KILLER_A or eUpgradeType.ATKSPD_KILLER_B)) continue;
            // Each such death starts the time afresh, while the speed keeps adding up.
            card.CoolTime = card.V(0);
            QuickenMore(card, card.V(1));
        }
    }

    public override void OnEnterDead()
    {
        foreach (var (type, card) in applyUpgradeDic)
        {
            switch (type)
            {
                // V(0) is a plain percentage here, not 1/10000: 30 pays in 30 of 100 cases, 0 in
                // none.
                case eUpgradeType.NORMAL_UNIT_DEAD_COST when Owner.UnitGrade == LOWEST_GRADE && Battle.Chance.Range(0, 100) < card.V(0):
                    Owner.ShowCoinText(Battle.Asset.AddCoin(card.V(1), 1));
                    break;
                case eUpgradeType.EXPLOSION_A or eUpgradeType.EXPLOSION_B:
                    float reach = ShareOf(card.V(1));
                    var hit = NewHit(false);
                    // Measured on the greatest health, since little or none of the current health
                    // is left at death.
                    hit.SetDamage(Ratio.Of(Stat.HpValue, card.V(0)), reach);
                    Battle.PlaceArea("HitEffect_Explosion", Owner.WorldPosition, reach, 0.5f, hit);
                    break;
                case eUpgradeType.DEATH_ATTACK_UP when Owner is not PlayerSummonUnitBase:
                    // Each unit gains a share of its present attack, so several deaths compound:
                    // with 1000 in V(0), 1000 becomes 1100, then 1210.
                    foreach (var unit in Battle.Unit.SpawnedPlayerUnits)
                        if (unit.isInBattle) unit.statData.attackValue += Ratio.Of(unit.statData.AttackValue, card.V(0));
                    break;
            }
        }
    }

    private void QuickenMore(UnitUpgrade inCard, int inRatio)
    {
        // Adds to the entry under the card's name instead of keeping the first one. The share is
        // of the original speed, so the steps stay equal: V 500 adds 5% of it each time.
        Stat.atkSpdAddValues[inCard.Name] = Stat.atkSpdAddValues.GetValueOrDefault(inCard.Name) + ShareOf(inRatio) * Stat.atkSpdOrigin;
        ShowBriefly(eBodyEffectType.ATK_SPEED_UP);
    }
}
