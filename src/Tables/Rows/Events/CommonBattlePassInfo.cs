/*
 * Gives the rows of two battle pass tables one shape, so that code can read a step without knowing
 * its source. Each constructor copies the six values, but GoodsValues stays the row's own array:
 * writing into it changes the row too.
 */
namespace Fair.Tables;

/// <summary>A step of whichever battle pass the player is on.</summary>
public sealed class CommonBattlePassInfo
{
    public CommonBattlePassInfo(LegacyBattlePassInfo inRow)
        => (Id, StringId, Level, NeedsExp, GoodsId, GoodsValues)
            = (inRow.Id, inRow.StringId, inRow.Level, inRow.NeedsExp, inRow.GoodsId, inRow.GoodsValues);

    public CommonBattlePassInfo(BattlePassInfo inRow)
        => (Id, StringId, Level, NeedsExp, GoodsId, GoodsValues)
            = (inRow.Id, inRow.StringId, inRow.Level, inRow.NeedsExp, inRow.GoodsId, inRow.GoodsValues);

    public int Id { get; set; }
    public string StringId { get; set; }
    public int Level { get; set; }
    public int NeedsExp { get; set; }
    public eAssetType GoodsId { get; set; }
    public int[] GoodsValues { get; set; }
}
