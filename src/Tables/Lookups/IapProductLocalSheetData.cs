/*
 * Hands out the container of shop products directly, without an index.
 */
namespace Fair.Tables;

/// <summary>What the stores sell.</summary>
public sealed class IapProductLocalSheetData(DataContainer<ShopProductList> inProducts)
{
    public DataContainer<ShopProductList> SheetData => inProducts;
}
