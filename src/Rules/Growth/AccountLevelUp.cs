/*
 * Looks up the level for the experience before and after the gain, then gathers the goods of each
 * level in between.
 */
using Fair.Tables;

namespace Fair.Rules;

/// <summary>The levels that new experience brings, and what reaching each of them pays.</summary>
public sealed record AccountLevelUp(int PreLevel, int PostLevel, IReadOnlyList<(eAssetType Asset, int Amount)> Goods)
{
    public static AccountLevelUp Of(AccountLocalSheetData inLevels, long inExp, long inPlusExp)
    {
        var (pre, post) = (inLevels.GetAccountLevel(inExp).Level, inLevels.GetAccountLevel(inExp + inPlusExp).Level);
        var goods = new List<(eAssetType, int)>();
        // Starts above the old level, which is not paid again: from 3 to 5 pays 4 and 5. Levels
        // without a row, or with unpaired ids and values, add nothing.
        for (int level = pre + 1; level <= post; level++)
            if (inLevels.AccountPerLevelDic.GetValueOrDefault(level) is { } row && row.GoodsIds.Length == row.GoodsValues.Length)
                goods.AddRange(row.GoodsIds.Zip(row.GoodsValues, static (id, value) => ((eAssetType)id, value)));
        return new AccountLevelUp(pre, post, goods);
    }
}
