/*
 * Counts the upgrade cards taken in a run and applies them. AddUpgrade works at once in the ready
 * phase; at other times it puts the card in reserve, and WaveReady passes it through AddUpgrade
 * again. Applying settles the level, hands the card to Battle and then tells the listeners.
 * UpdateUpgrade keeps only the cards this class works with itself: stat, binding and selling
 * cards.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IUpgradeControl"/>
public sealed partial class UpgradeControl(BattleManager inBattle) : IngameControlBase(inBattle), IUpgradeControl
{
    private readonly Dictionary<eUpgradeType, int> currentActiveUpgradeDic = [];

    /// <summary>Cards taken while the board is not being arranged. They count from the next ready phase on.</summary>
    private readonly List<SelectUpgradeData> reserveUpgradeList = [];

    public IReadOnlyDictionary<eUpgradeType, int> CurrentActiveUpgradeDic => currentActiveUpgradeDic;

    /// <summary>
    /// Cards with a negative ApplyCount are left out. The dictionary is built anew at each reading.
    /// </summary>
    public IReadOnlyDictionary<eUpgradeType, int> PermanentUpgradeDic =>
        currentActiveUpgradeDic.Where(card => Battle.LocalSheet.Upgrade.InfoDic[card.Key].ApplyCount >= 0).ToDictionary();

    public Action<eUnitStatType>? UpdateStatUpgradeAction { get; set; }

    public Action<eUpgradeType>? UpdateUpgradeAction { get; set; }

    /// <summary>
    /// Listeners are dropped too, so they have to subscribe after this.
    /// </summary>
    public override void Init()
    {
        currentActiveUpgradeDic.Clear();
        activeStatUpgradeDic.Clear();
        reserveUpgradeList.Clear();
        ActiveUpgradeValue.Clear();
        (UpdateStatUpgradeAction, UpdateUpgradeAction) = (null, null);
    }

    public override void Dispose() => Init();

    public override void WaveReady()
    {
        // Counted down before the reserve is applied, so a sale taken during the last fight starts
        // with its full number of waves. At 0 the card stays held.
        if (ActiveUpgradeValue.TryGetValue(eUpgradeType.SUPER_SELL, out var sale) && sale.DataDic[CardNotes.ACTIVE_WAVE_COUNT] > 0) sale.DataDic[CardNotes.ACTIVE_WAVE_COUNT]--;
        // The reserve is copied and emptied first, because AddUpgrade may put a card back into it.
        var taken = reserveUpgradeList.ToArray();
        reserveUpgradeList.Clear();
        foreach (var card in taken) AddUpgrade(card);
    }

    public void AddUpgrade(SelectUpgradeData inUpgrade)
    {
        if (!Battle.Scene.IsReadyPhase)
        {
            reserveUpgradeList.Add(inUpgrade);
            return;
        }
        var type = inUpgrade.TableData.FunctionType;
        // Overwrites the level given when the card was made. Two reserved copies of a new card
        // thus become level 1 and 2, in the order taken.
        currentActiveUpgradeDic[type] = inUpgrade.Level = GetActiveUpgradeValue(type) + 1;
        Battle.AddUpgrade(inUpgrade);
        UpdateUpgradeAction?.Invoke(type);
    }

    public int GetActiveUpgradeValue(eUpgradeType inUpgradeType) => currentActiveUpgradeDic.GetValueOrDefault(inUpgradeType);

    public override void UpdateUpgrade(SelectUpgradeData inUpgrade)
    {
        var type = inUpgrade.TableData.FunctionType;
        // The ranges rest on the order of the enum's values; a type put between their ends is
        // caught as well.
        switch (type)
        {
            case >= eUpgradeType.ALL_HP_BUFF_NORMAL and <= eUpgradeType.ALL_CRIRATE_BUFF_RARE:
                UpdateUpgradeStat(inUpgrade);
                break;
            case >= eUpgradeType.FIXED_STAT_UPGRADE_HP and <= eUpgradeType.FIXED_STAT_UPGRADE_CRIPROB:
                ActiveUpgradeValue[type] = inUpgrade;
                UpdateFixedUpgradeStat(inUpgrade);
                break;
            case eUpgradeType.UPGRADE_PER_SELL:
                // The new card takes over the held one's notes, so a count of 7 goes on from 7;
                // only the first card starts at 0.
                if (ActiveUpgradeValue.TryGetValue(type, out var held)) inUpgrade.CopyDataDic(held.DataDic);
                inUpgrade.DataDic.TryAdd(CardNotes.STACK_COUNT, 0);
                ActiveUpgradeValue[type] = inUpgrade;
                break;
            case eUpgradeType.SUPER_SELL:
                // Taking it again refills the waves and does not add to them: with 1 left and a
                // value of 3 it is 3.
                inUpgrade.DataDic[CardNotes.ACTIVE_WAVE_COUNT] = inUpgrade.TableData.UpgradeValues[0];
                ActiveUpgradeValue[type] = inUpgrade;
                break;
        }
    }

    public override async Task UpdateBattleEffect(BattleEffectInfo inBattleEffect)
    {
        int grade = inBattleEffect.EffectId switch
        {
            eBattleEffectType.START_EPIC_CARD => EPIC,
            eBattleEffectType.START_LEGEND_CARD => LEGENDARY,
            _ => 0,
        };
        // Popups come one after another. For other modifiers grade is 0, so UpgradeValues is not
        // even read.
        for (int i = 0; grade > 0 && i < inBattleEffect.UpgradeValues[0]; i++) await OpenUpgradePopup(grade);
    }
}
