/*
 * Holds the rotating events in two forms: serializedData carries JSON text tagged with
 * outGameType, and rotateEventData carries values by kind of event. GDSpinWheelData and
 * GDUserLuckyRunData add their own fields to the type, target time and new flag of
 * GDBaseRotateEventData.
 */
namespace Fair.Protocol;

public sealed class GDRotateEvent : DataBase
{
    public int tavoraCount; // Spin wheels started so far
    public bool isContentsOpen;
    public List<GDRotateEventSerializedData> serializedData = [];
    /// <summary>
    /// The values stay QevValue because the race and the spin wheel have different fields, so the
    /// key decides how to read one.
    /// </summary>
    public Dictionary<int, QevValue> rotateEventData = []; // By kind of event: 1 the race, 2 the spin wheel
}

public sealed class GDRotateEventSerializedData : DataBase
{
    public int outGameType;
    public string rawData = ""; // JSON
}

/// <summary>
/// Left unsealed because the two event records derive from it.
/// </summary>
public class GDBaseRotateEventData : DataBase
{
    public int outGameType;
    public long targetTime;
    public bool isNew;
}

public sealed class GDSpinWheelData : GDBaseRotateEventData
{
    public int spinPoint;
    public int gaugePoint;
    public int lastRewardedId;
}

public sealed class GDUserLuckyRunData : GDBaseRotateEventData
{
    public List<GDLuckyRunInfoData> allUserData = [];
    public long lastUpdatedTime;
}

public sealed class GDLuckyRunInfoData : DataBase
{
    public int tableId;
    public string nickName = "";
    public int wave;
    public int confirmRank;
    public bool isRewarded;
    public int limitWave;
    public int aIType;
    public int level;
}
