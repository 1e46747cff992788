/*
 * Turns the three parallel arrays of a package into reward cells, one entry at a time as the
 * caller enumerates. An entry whose type is neither asset nor unit is skipped, so there can be
 * fewer cells than ids.
 */
namespace Fair.Game.Shop;

/// <summary>What a package holds, as cells that explain themselves.</summary>
public static class PackageGoods
{
    private const int ASSET = 1, UNIT = 2;

    public static IEnumerable<RewardItem> Cells(int[] inTypes, int[] inIds, int[] inValues, float inSize)
    {
        // The ids set the count; types and values must be at least as long, or the enumeration
        // throws.
        for (int i = 0; i < inIds.Length; i++)
        {
            var cell = inTypes[i] switch
            {
                ASSET => new RewardItem((eAssetType)inIds[i], inValues[i], inSize),
                UNIT => RewardItem.OfUnit(inIds[i], inValues[i], inSize),
                _ => null,
            };
            if (cell == null) continue;
            if (inSize <= 100) cell.Amount = StringUtil.ParsingNumberToString(inValues[i]).Replace(".0", "", StringComparison.Ordinal);
            yield return cell;
        }
    }

    public static IEnumerable<RewardItem> Cells(this PackageProductInfo inPackage, float inSize) =>
        Cells(inPackage.GoodsType, inPackage.GoodsIds, inPackage.GoodsValues, inSize);
}
