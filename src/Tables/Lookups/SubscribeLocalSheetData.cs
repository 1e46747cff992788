/*
 * Indexes the subscription rows by id; no isUse filter applies, so the whole sheet is included.
 */
namespace Fair.Tables;

/// <summary>The subscriptions, by id.</summary>
public sealed class SubscribeLocalSheetData(DataContainer<SubscribeProductInfo> inProducts)
{
    public IReadOnlyDictionary<int, SubscribeProductInfo> SubscribeProductDic { get; } = inProducts.Values.ToDictionary(row => row.Id);
}
