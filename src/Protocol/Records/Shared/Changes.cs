namespace Fair.Protocol;

/// <summary>What a purchase, draw or claim added, by id.</summary>
public sealed class OChangeContainer : DataBase
{
    public Dictionary<int, int> changedAssets = []; // By eAssetType
    public Dictionary<int, int> changedUnits = [];
    public Dictionary<int, int> changedQuests = []; // By eDailyQuestType
    public Dictionary<int, long> changedTrigger = []; // By eTriggerType, Unix seconds
}

public sealed class GDRewardData : DataBase
{
    public int type;
    public int itemId;
    public long value;
    public double ext;
}
