/*
 * Holds one subscription row, with three arrays for the goods given at the start and three for the
 * daily ones. Arrays that are not set are empty, not null.
 */
namespace Fair.Tables;

/// <summary>A subscription: what it gives at once, and what every day.</summary>
public sealed class SubscribeProductInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eSubscribeType Type { get; init; }
    public int SubscribeDay { get; init; }
    public int[] StartGoodsType { get; init; } = [];
    public int[] StartGoodsIds { get; init; } = [];
    public int[] StartGoodsValues { get; init; } = [];
    public int[] DailyGoodsType { get; init; } = [];
    public int[] DailyGoodsIds { get; init; } = [];
    public int[] DailyGoodsValues { get; init; } = [];
}
