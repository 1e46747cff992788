/*
 * Offers the cards in use by function type, which no two of them may share, and by grade, in lists
 * that keep the sheet's order.
 */
namespace Fair.Tables;

/// <summary>The upgrade cards in use.</summary>
public sealed class UpgradeLocalSheetData(DataContainer<BattleUpgradeInfo> inCards)
{
    public IReadOnlyDictionary<eUpgradeType, BattleUpgradeInfo> InfoDic { get; }
        = inCards.Values.Where(row => row.isUse).ToDictionary(row => row.FunctionType);

    public IReadOnlyDictionary<int, IReadOnlyList<BattleUpgradeInfo>> GradePerDic { get; }
        = inCards.Values.Where(row => row.isUse).ToLists(row => row.Grade);
}
