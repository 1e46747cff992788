/*
 * Holds the spawn ids and upgrades of one slot and works out the rest on demand. Kind, grade and
 * price come from the unit behind the first id, so the slot relies on its units being of one kind
 * and does not check it.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ISlotData"/>
public sealed class SlotData(BattleManager inBattle) : ISlotData
{
    private const int MOST = 3, LAST_TO_MERGE = 3, LAST_FOR_SALE = 4;

    public List<int> InUnitSpawnIdList { get; } = [];

    public Dictionary<eUpgradeType, int> ActiveSlotUpgradeDic { get; } = [];

    public int UnitId => First?.UnitId ?? 0;

    public int UnitGrade => First?.UnitGrade ?? 0;

    public int UnitSellCost
    {
        get
        {
            if (UnitGrade is < 1 or > LAST_FOR_SALE) return -1;
            // The price list starts with grade 1 at index 0.
            int price = inBattle.Settings.UnitSellPrice[UnitGrade - 1];
            bool isDear = inBattle.Upgrade.ActiveUpgradeValue.TryGetValue(eUpgradeType.SUPER_SELL, out var card) && card.Noted(CardNotes.ACTIVE_WAVE_COUNT) > 0;
            // While the card has waves left, its second value multiplies the price: 10 with a
            // value of 2 gives 20.
            return isDear ? price * card!.TableData.UpgradeValues[1] : price;
        }
    }

    /// <summary>Three that can become one of the next grade.</summary>
    public bool IsMergeable => InUnitSpawnIdList.Count >= MOST && UnitGrade <= LAST_TO_MERGE;

    /// <summary>The stone itself has been upgraded, and not only its line.</summary>
    public bool HasUpgrade => ActiveSlotUpgradeDic.Keys.Any(static type => type is >= eUpgradeType.BLOODY_SLOT and <= eUpgradeType.WARRIORS_SLOT);

    IReadOnlyList<int> ISlotData.InUnitSpawnIdList => InUnitSpawnIdList;

    IReadOnlyDictionary<eUpgradeType, int> ISlotData.ActiveSlotUpgradeDic => ActiveSlotUpgradeDic;

    /// <summary>
    /// Also null when the first id leads to no unit; the slot then reports kind 0, grade 0 and
    /// price -1.
    /// </summary>
    private UnitBase? First => InUnitSpawnIdList.Count == 0 ? null : inBattle.Unit.GetSpawnedAllUnit(InUnitSpawnIdList[0]);
}
