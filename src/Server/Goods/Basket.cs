using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

/// <summary>Goods that are handed over and, in the same breath, written down for the game.</summary>
internal sealed class Basket(Turn inTurn)
{
    public OChangeContainer Changes { get; } = new();

    public void Give(eGoodsType inType, int inId, int inAmount)
    {
        if (inAmount <= 0 || inType == eGoodsType.PACKAGE) return; // a package's own line is only its name in the sheet
        Goods.Give(inTurn, (int)inType, inId, inAmount);
        var changed = inType == eGoodsType.UNIT ? Changes.changedUnits : Changes.changedAssets;
        changed[inId] = changed.GetValueOrDefault(inId) + inAmount;
    }

    /// <summary>Three lists of a sheet that belong together.</summary>
    public void Give(int[] inTypes, int[] inIds, int[] inAmounts, int inTimes = 1)
    {
        foreach (var ((type, id), amount) in inTypes.Zip(inIds).Zip(inAmounts)) Give((eGoodsType)type, id, amount * inTimes);
    }

    public void Count(eDailyQuestType inQuest)
    {
        inTurn.Tally.Quest(inQuest, 1);
        Changes.changedQuests[(int)inQuest] = 1;
    }
}
