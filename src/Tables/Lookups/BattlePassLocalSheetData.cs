/*
 * Keeps the pass steps in an array, so that the level index and the climb read the same rows.
 */
namespace Fair.Tables;

/// <summary>The steps of the battle pass the player is on.</summary>
public sealed class BattlePassLocalSheetData
{
    private readonly CommonBattlePassInfo[] sheetData;

    public BattlePassLocalSheetData(IEnumerable<CommonBattlePassInfo> inSteps)
    {
        sheetData = [.. inSteps];
        PassDataPerLevelDic = sheetData.ToDictionary(row => row.Level);
    }

    public IReadOnlyDictionary<int, CommonBattlePassInfo> PassDataPerLevelDic { get; }

    public (int Level, int Exp) GetBattlePassLevel(int inExp)
    {
        // With needs of 10 and 20, 15 experience gives the second row's level and 5 left over.
        var (level, exp) = sheetData.Climb(inExp, row => row.Level, row => row.NeedsExp);
        return (level, (int)exp);
    }
}
