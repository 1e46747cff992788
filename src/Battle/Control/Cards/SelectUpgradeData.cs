namespace Fair.Game.Battle.Control;

/// <summary>An upgrade card that was taken, with what the controllers note on it.</summary>
public sealed class SelectUpgradeData(BattleUpgradeInfo inTableData, int inLevel)
{
    public BattleUpgradeInfo TableData { get; } = inTableData;

    /// <summary>The one it brings; settled when the card is applied.</summary>
    public int Level { get; internal set; } = inLevel;

    /// <summary>By the names of <see cref="CardNotes"/>.</summary>
    public Dictionary<string, int> DataDic { get; private set; } = [];

    /// <summary>0 if there is no such note.</summary>
    public int Noted(string inNote) => DataDic.GetValueOrDefault(inNote);

    /// <summary>A card that is taken again goes on with the notes of the one held.</summary>
    public void CopyDataDic(Dictionary<string, int> inDataDic) => DataDic = inDataDic;
}
