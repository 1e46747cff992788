using Fair.Tables;

namespace Fair.Game.Battle.Control;

/// <summary>An upgrade card that was taken, with what the controllers note on it.</summary>
public sealed class SelectUpgradeData(BattleUpgradeInfo inTableData, int inLevel)
{
    public BattleUpgradeInfo TableData { get; } = inTableData;

    public int Level { get; } = inLevel;

    public Dictionary<string, int> DataDic { get; private set; } = [];

    /// <summary>A card that is taken again goes on with the notes of the one held.</summary>
    public void CopyDataDic(Dictionary<string, int> inDataDic) => DataDic = inDataDic;
}
