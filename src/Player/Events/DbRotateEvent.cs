namespace Fair.Game.Player;

/// <summary>The events that take turns. Each entry exists as an object and as JSON.</summary>
public sealed class DbRotateEvent
{
    public int tavoraCount { get; set; } // Spin wheels started so far
    public bool isContentsOpen { get; set; }
    public List<RotateEventSerializedData> serializedData { get; set; } = [];
    public Dictionary<eRotateOutGameType, CommonRotateEventData> rotateEventData { get; set; } = [];

    /// <summary>Rebuilds the objects from their JSON; the first of a kind counts.</summary>
    public void Deserialize()
    {
        if (serializedData.Count == 0) return;
        rotateEventData.Clear();
        foreach (var entry in serializedData)
            if (CommonRotateEventData.Parse(entry.outGameType, entry.rawData) is { } data)
                rotateEventData.TryAdd(entry.outGameType, data);
    }

    /// <summary>Rebuilds the JSON from the objects.</summary>
    public void Serialize()
    {
        if (rotateEventData.Count == 0) return;
        serializedData.Clear();
        foreach (var (kind, data) in rotateEventData) serializedData.Add(new(kind, data.GetSerializeData()));
    }

    /// <summary>Begins anew with this spin wheel alone.</summary>
    public void Reset(SpinWheelData spinWheelData)
    {
        tavoraCount = 0;
        serializedData = [new(eRotateOutGameType.SPIN_WHEEL, spinWheelData.GetSerializeData())];
        rotateEventData = new() { [eRotateOutGameType.SPIN_WHEEL] = spinWheelData };
    }
}

public sealed class RotateEventSerializedData(eRotateOutGameType inOutGameType = eRotateOutGameType.NONE, string inRawData = "")
{
    public eRotateOutGameType outGameType { get; set; } = inOutGameType;
    public string rawData { get; set; } = inRawData; // JSON
}
