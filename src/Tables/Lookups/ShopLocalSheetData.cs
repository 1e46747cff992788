/*
 * Filters the shop rows once in the constructor and serves the sections from that list.
 * ShopDataList must be set first, since the section dictionaries and GetShopInfo read it; a
 * subscription or a row out of use is therefore found in none of them.
 */
namespace Fair.Tables;

/// <summary>What is for sale, by section of the shop. Subscriptions have a page of their own.</summary>
public sealed class ShopLocalSheetData
{
    public ShopLocalSheetData(DataContainer<ShopInfo> inShop, DataContainer<PackageProductInfo> inPackages)
    {
        ShopDataList = [.. inShop.Values.Where(row => row.isUse && row.GoodsType != eGoodsType.SUBSCRIBE)];
        // The range compares the enum's numeric values, so their order matters. A package is left
        // out only if its package row has IsInShop false; one without a package row stays.
        ShopProductDic = ShopDataList
            .Where(row => row.ShopType is >= eShopItemType.CASH and <= eShopItemType.PACKAGE)
            .Where(row => row.ShopType != eShopItemType.PACKAGE || inPackages.GetData(row.StringId) is not { IsInShop: false })
            .ToLists(row => row.ShopType);
        StaminaProductDic = Section(eShopItemType.STAMINA);
        TriggerProductDic = Section(eShopItemType.TRIGGER);
    }

    public IReadOnlyList<ShopInfo> ShopDataList { get; }
    public IReadOnlyDictionary<eShopItemType, IReadOnlyList<ShopInfo>> ShopProductDic { get; }
    public IReadOnlyDictionary<int, ShopInfo> StaminaProductDic { get; }

    /// <summary>Offers that only show when something brings them up.</summary>
    public IReadOnlyDictionary<int, ShopInfo> TriggerProductDic { get; }

    public ShopInfo? GetShopInfo(int inShopId) => ShopDataList.FirstOrDefault(row => row.Id == inShopId);

    private Dictionary<int, ShopInfo> Section(eShopItemType inType)
        => ShopDataList.Where(row => row.ShopType == inType).ToDictionary(row => row.Id);
}
