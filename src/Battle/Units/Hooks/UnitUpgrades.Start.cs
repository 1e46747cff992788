/*
 * Gives each card in applyUpgradeDic its effect at the start of a battle. OnBattleStart hands the
 * cards one by one to Start, which changes Stat directly, sets a first CoolTime that OnUpdate
 * later runs down, or turns totals kept in staticUpgradeDic into stats. A card whose type has no
 * case, or whose condition fails, does nothing here. Most amounts come from the origin values, but
 * a few slot cards use the present ones, so their result depends on which cards came before.
 */
namespace Fair.Game.Battle.Units;

public sealed partial class UnitUpgrades
{
    public override void OnBattleStart()
    {
        // Cards come in the order they were added, so those of the run act before those of the
        // slot. No case may add or remove cards, as that would break this enumeration.
        foreach (var (type, card) in applyUpgradeDic) Start(type, card);
    }

    private void Start(eUpgradeType inType, UnitUpgrade inCard)
    {
        int v = inCard.V(0), level = inCard.Level;
        switch (inType)
        {
            case eUpgradeType.STEP_UPGRADE_STAT_02:
                // StepFactor is looked up when needed, so the place of the multiplying card in the
                // order does not matter. With v = 5 and a factor of 2 the ratio is 10.
                RaiseHpAndFill(Ratio.Of(Stat.hpOriginValue, v * StepFactor));
                Show(eBodyEffectType.HP_UP);
                break;
            case eUpgradeType.STEP_UPGRADE_STAT_03:
                RaiseAttack(v * StepFactor);
                break;
            case eUpgradeType.STEP_UPGRADE_STAT_04:
                Quicken(inCard, v * StepFactor);
                break;
            case eUpgradeType.START_USE_SKILL:
                if (Owner is SkillPointUnitBase owner) owner.AddSP(Stat.spValue, false);
                Owner.ShowSpChargeText(Stat.spValue);
                Show(eBodyEffectType.SP_CHARGE);
                break;
            case eUpgradeType.ATTACK_INSTEAD_CRITICAL:
                Stat.attackValue += Ratio.Of(Stat.attackOriginValue, v);
                break;
            case eUpgradeType.HP_RISING_B or eUpgradeType.DAMAGE_FIELD_A or eUpgradeType.DAMAGE_FIELD_B:
                // Sets the wait before the first beat; OnUpdate sets the later ones. HP_RISING_A
                // has no case here and so gets no first wait from this method.
                inCard.CoolTime = v;
                break;
            case eUpgradeType.ATKSPD_PER_KILL_A or eUpgradeType.ATKSPD_PER_KILL_B when staticUpgradeDic.GetValueOrDefault(inType) > 0:
                // The gain is the whole count times one share, so 3 counted means three shares of
                // the original speed. Assigning by name replaces an earlier entry instead of
                // adding to it.
                Stat.atkSpdAddValues[inCard.Name] = ShareOf(v) * Stat.atkSpdOrigin * staticUpgradeDic[inType];
                Show(eBodyEffectType.ATK_SPEED_UP);
                break;
            case eUpgradeType.MANUAL_FILL_SP_A or eUpgradeType.MANUAL_FILL_SP_B when Owner is SkillPointUnitBase filled:
                // Attacks stop filling the gauge, because OnUpdate fills it by time for this card.
                filled.SpValuePerAttack = 0;
                inCard.CoolTime = v;
                break;
            // Integer division counts full stacks only: 250 coins at v = 100 make 2. The condition
            // rules out a division by zero and an effect shown for no stack; the coins are not
            // spent.
            case eUpgradeType.GOLD_ATTACK when v > 0 && Battle.Asset.CurrentCoin >= v:
                RaiseAttack(inCard.V(1), Battle.Asset.CurrentCoin / v);
                break;
            case eUpgradeType.BLOODY_SLOT:
                // A share of the present attack, so it also grows with what earlier cards added,
                // unlike ATK_BACK_LINE, which uses the origin.
                Stat.attackValue += level * Ratio.Of(Stat.attackValue, v);
                Show(eBodyEffectType.ATK_UP);
                break;
            case eUpgradeType.HEALTHY_SLOT:
                // Here v is plain hit points per level, not a ratio.
                RaiseHpAndFill(v * level);
                Show(eBodyEffectType.HP_UP);
                break;
            case eUpgradeType.FORTRESS_SLOT:
                Stat.attackRange = Stat.AttackRange + ShareOf(v) * level;
                Show(eBodyEffectType.ATK_RANGE_UP);
                break;
            case eUpgradeType.WARRIORS_SLOT:
                RaiseHpAndFill(level * Ratio.Of(Stat.HpValue, v));
                AddAttackSpeed(inCard.Name, Stat.AtkSpdValue * ShareOf(v) * level);
                Show(eBodyEffectType.ATK_SPEED_UP);
                Show(eBodyEffectType.HP_UP);
                break;
            case eUpgradeType.ATKSPD_FRONT_LINE:
                Quicken(inCard, v * level);
                break;
            case eUpgradeType.CRIPROB_FRONT_LINE:
                Stat.criProbAddValues.TryAdd(inCard.Name, v * level);
                Show(eBodyEffectType.CRI_PROB_UP);
                break;
            case eUpgradeType.ATK_BACK_LINE:
                Stat.attackValue += level * Ratio.Of(Stat.attackOriginValue, v);
                Show(eBodyEffectType.ATK_UP);
                break;
            case eUpgradeType.HP_BACK_LINE:
                RaiseHpAndFill(level * Ratio.Of(Stat.hpOriginValue, v));
                Show(eBodyEffectType.HP_UP);
                break;
            case eUpgradeType.UNIT_NUM_STAT_UP:
                // Counted once, at the start; the bonus does not follow the number of units during
                // the battle.
                int units = Battle.Unit.SpawnedPlayerUnits.Count;
                RaiseHp(units * Ratio.Of(Stat.hpOriginValue, v));
                Stat.attackValue += units * Ratio.Of(Stat.attackOriginValue, v);
                AddAttackSpeed(inCard.Name, Stat.atkSpdOrigin * ShareOf(v) * units);
                break;
            case eUpgradeType.SKILL_ATTACK_UP:
                // The stored total is added as plain attack points, 0 if nothing has been gained
                // yet.
                Stat.attackValue += staticUpgradeDic.GetValueOrDefault(inType);
                break;
        }
    }

    /// <summary>The last of the step cards multiplies the others.</summary>
    private int StepFactor => applyUpgradeDic.TryGetValue(eUpgradeType.STEP_UPGRADE_STAT_05, out var last) ? last.V(1) : 1;

    private void RaiseAttack(int inRatio, int inTimes = 1)
    {
        // The ratio is multiplied first and turned into points once, as opposed to the cases that
        // multiply finished points by the level.
        Stat.attackValue += Ratio.Of(Stat.attackOriginValue, inRatio * inTimes);
        Show(eBodyEffectType.ATK_UP);
    }

    private void Quicken(UnitUpgrade inCard, int inRatio)
    {
        AddAttackSpeed(inCard.Name, ShareOf(inRatio) * Stat.atkSpdOrigin);
        Show(eBodyEffectType.ATK_SPEED_UP);
    }
}
