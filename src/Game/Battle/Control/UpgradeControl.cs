/*
 * Gives the fight its upgrade values. Stat bonuses are read live from StatUpgrades, while the
 * dictionary of taken cards starts empty and is not filled here. A card passed to AddUpgrade goes
 * on to the battle; the popup and the spin complete at once.
 */
using Fair.Game.Battle.Units;
using Fair.Tables;

namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IUpgradeControl"/>
public sealed class UpgradeControl(BattleManager inBattle) : IngameControlBase(inBattle), IUpgradeControl
{
    public IReadOnlyDictionary<eUpgradeType, int> CurrentActiveUpgradeDic { get; } = new Dictionary<eUpgradeType, int>();

    /// <summary>
    /// The same dictionary object as CurrentActiveUpgradeDic, not a second set.
    /// </summary>
    public IReadOnlyDictionary<eUpgradeType, int> PermanentUpgradeDic => CurrentActiveUpgradeDic;

    public IReadOnlyDictionary<eUnitStatType, int> ActiveStatUpgradeDic => StatUpgrades;

    public Action<eUnitStatType>? UpdateStatUpgradeAction { get; set; }

    public Action<eUpgradeType>? UpdateUpgradeAction { get; set; }

    /// <summary>The arena sets them by hand.</summary>
    internal Dictionary<eUnitStatType, int> StatUpgrades { get; } = [];

    public void AddUpgrade(SelectUpgradeData inUpgrade) => Battle.AddUpgrade(inUpgrade);

    public Task OpenUpgradePopup(int inGrade) => Task.CompletedTask;

    /// <summary>
    /// Gives 0 for a card that is not in the dictionary.
    /// </summary>
    public int GetActiveUpgradeValue(eUpgradeType inUpgradeType) => CurrentActiveUpgradeDic.GetValueOrDefault(inUpgradeType);

    public Task SpinConfirm(int inMatchCount) => Task.CompletedTask;
}
