namespace Fair.Game.Battle.Units;

/// <summary>The upgrade cards at work on one unit: those of the run, then those of the stone it stands on.</summary>
public sealed partial class UnitUpgrades(PlayerUnitBase inOwner) : UnitEffects(inOwner)
{
    /// <summary>Whom a card is for.</summary>
    private const int FOR_ALL = 10, FOR_MYTHS = 20, FOR_ONE = 21;

    private readonly OrderedDictionary<eUpgradeType, UnitUpgrade> applyUpgradeDic = [];

    /// <summary>What outlives the wave: kills counted, attack gained.</summary>
    private readonly Dictionary<eUpgradeType, int> staticUpgradeDic = [];

    public IReadOnlyDictionary<eUpgradeType, UnitUpgrade> ApplyUpgradeDic => applyUpgradeDic;

    public override void Init()
    {
        applyUpgradeDic.Clear();
        staticUpgradeDic.Clear();
    }

    /// <summary>What the stat cards and the sales add to the stats.</summary>
    public void UpdateUpgradeStat()
    {
        foreach (var (stat, value) in Battle.Upgrade.ActiveStatUpgradeDic)
        {
            if (stat == eUnitStatType.HP) Stat.hpValue = Stat.HpValue + Ratio.Of(Stat.hpOriginValue, value);
            if (stat == eUnitStatType.ATK_VALUE) Stat.attackValue += Ratio.Of(Stat.attackOriginValue, value);
            if (stat == eUnitStatType.ATK_SPEED) AddAttackSpeed($"upgrade_{stat}", ShareOf(value) * Stat.atkSpdOrigin);
            if (stat == eUnitStatType.CRI_PROB) Stat.criProbAddValues.TryAdd($"upgrade_stat_{stat}", value);
        }
        if (!Battle.Unit.ActiveUpgradeValue.TryGetValue(eUpgradeType.UPGRADE_PER_SELL, out var sales)) return;
        int sold = sales.Noted(CardNotes.STACK_COUNT);
        int[] values = sales.TableData.UpgradeValues;
        Stat.attackValue += Ratio.Of(Stat.attackOriginValue, values[1] * sold);
        RaiseHpAndFill(Ratio.Of(Stat.hpOriginValue, values[0] * sold));
    }

    /// <summary>Gathers the cards that act on this unit in the wave that begins.</summary>
    public void UpdateActiveUpgrade()
    {
        applyUpgradeDic.Clear();
        foreach (var card in Battle.Unit.ActiveUpgradeValue.Values)
            if (IsFor(card)) Add(card.TableData, card.Level);
        foreach (var (type, level) in Battle.Slot.GetUnitSlotData(Owner.spawnId)?.ActiveSlotUpgradeDic ?? new Dictionary<eUpgradeType, int>())
            AddUpgrade(type, level);
    }

    public void AddUpgrade(eUpgradeType inUpgrade, int inUpgradeValue)
    {
        if (inUpgradeValue <= 0) applyUpgradeDic.Remove(inUpgrade);
        else if (Battle.LocalSheet.Upgrade.InfoDic.TryGetValue(inUpgrade, out var row)) Add(row, inUpgradeValue);
        else Log.Warning($"The sheets have no card {inUpgrade}.");
    }

    /// <summary>Highlights the unit if the card acts on it; <see cref="eUpgradeType.NONE"/> ends that.</summary>
    public void ShowActiveUpgradeMask(eUpgradeType inShowUpgrade) =>
        Owner.UpdateMaterial(Battle.Unit.ActiveUpgradeValue.TryGetValue(inShowUpgrade, out var card) && IsFor(card), MaterialType.UpgradeTarget);

    private void Add(BattleUpgradeInfo inCard, int inLevel)
    {
        if (applyUpgradeDic.TryGetValue(inCard.FunctionType, out var held)) held.Renew(inLevel);
        else applyUpgradeDic.Add(inCard.FunctionType, new UnitUpgrade(inCard, inLevel));
    }

    private bool IsFor(SelectUpgradeData inCard) => inCard.TableData.TargetType switch
    {
        FOR_ALL => true,
        FOR_MYTHS => Owner.UnitGrade >= UnitBase.MYTH_GRADE,
        FOR_ONE => inCard.Noted(CardNotes.TARGET_SPAWN_ID) == Owner.spawnId,
        _ => false,
    };
}
