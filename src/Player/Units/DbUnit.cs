namespace Fair.Game.Player;

public sealed class DbUnit
{
    public List<UnitData> userUnitList { get; set; } = [];
}

public sealed class UnitData(int inUnitId = 0, int inLevel = 0, int inCount = 0, bool inIsNew = false) : IUnitData
{
    public int unitId { get; set; } = inUnitId;
    public int level { get; set; } = inLevel;
    public bool isNew { get; set; } = inIsNew;

    public int count
    {
        get;
        set
        {
            field = value;
            UpdateCountAction?.Invoke();
        }
    } = inCount;

    public Action? UpdateCountAction { get; set; }

    /// <summary>Takes the place of an older record: whoever listened to that one listens to this.</summary>
    public void Follow(UnitData inOlder)
    {
        UpdateCountAction = inOlder.UpdateCountAction;
        if (count != inOlder.count) UpdateCountAction?.Invoke();
    }

    int IUnitData.UnitId => unitId;
    int IUnitData.Level => level;
    int IUnitData.Count => count;
    bool IUnitData.IsNew => isNew;
}

/// <summary>A unit, to read.</summary>
public interface IUnitData
{
    int UnitId { get; }
    int Level { get; }
    int Count { get; }
    bool IsNew { get; }

    /// <summary>The number of copies has changed.</summary>
    Action? UpdateCountAction { get; set; }
}
