/*
 * Turns parallel arrays of kind, id and amount into reward rows, and passes assets and units to
 * the reward part in separate calls.
 */
namespace Fair.Game.Player;

/// <summary>Hands over goods as the sheets list them: kinds, ids and amounts side by side.</summary>
public static class ShopRewardHelper
{
    private const int NOTHING = 0, ASSET = 1, UNIT = 2;

    public static void GetMultipleReward(IContentsPartReward inReward, int[] goodsType, int[] goodsIds, int[] goodsValues)
    {
        // Zip stops at the shortest array: lengths 3, 3 and 2 give two rows.
        var goods = goodsType.Zip(goodsIds, goodsValues).ToList();
        if (goods.Count == 0) Log.Warning("줄 보상이 없었습니다.");
        else if (!goodsType.Any(static kind => kind is ASSET or UNIT)) Log.Error("보상인데 Asset도 Unit도 주지 않고 있습니다");
        else foreach (var _ in goods.Where(static one => one.First is not (NOTHING or ASSET or UNIT))) Log.Error("잘못된 값입니다. 0은 무시, 1은 에셋, 2는 유닛입니다.");
        var assets = Of(ASSET, static (id, count) => new AssetRewardLocalData(id, count));
        var units = Of(UNIT, static (id, count) => new UnitRewardLocalData(id, count));
        // Not awaited, so the units are handed over without waiting for the asset popup to close.
        if (assets.Count > 0) inReward.ShowAssets(assets).Forget("the goods of a day");
        if (units.Count > 0) inReward.ShowUnits(units).Forget("the units of a day");

        // A negative amount becomes 0 before the cast, which could otherwise wrap to a huge count.
        List<TRow> Of<TRow>(int inKind, Func<int, uint, TRow> inMake) =>
            [.. goods.Where(one => one.First == inKind).Select(one => inMake(one.Second, (uint)Math.Max(one.Third, 0)))];
    }
}
