/*
 * Gathers one player's state in a tree: identity fields first, then a record per feature, then
 * totals and free maps. Unit replies carry it as an optional role. Its records, lists and maps
 * start as empty objects, so a new GDRole can be read without null checks, but one filled from a
 * message can't.
 */
namespace Fair.Protocol;

/// <summary>Everything the server knows of one player. A Null from the server empties a member, so lists and records can be missing.</summary>
public sealed class GDRole : DataBase
{
    public long id;
    public long uId;
    public long sId;
    public string uKey = "";
    public string platform = "";
    public string platformUId = "";
    public long platformId;
    public string loginPlatform = "";
    public string loginType = "";
    public string gameTp = "";
    public GDAccount account = new();
    public GDUserAd userAd = new();
    public GDArtifact artifact = new();
    public GDAsset asset = new();
    public GDBattleData battle = new();
    public GDBattlePass battlePass = new();
    public GDDailyQuest dailyQuest = new();
    public GDMonsterCollection monsterCollection = new();
    public GDPurchase purchase = new();
    public GDRanking ranking = new();
    public GDRotateEvent rotateEvent = new();
    public GDShop shop = new();
    public GDStaminaLevel staminaLevel = new();
    public GDSubscribe subscribe = new();
    public GDTriggerProduct triggerProduct = new();
    public GDTutorial tutorial = new();
    public GDUnit unit = new();
    public GDUnprocessedReward unprocessedReward = new();
    public GDUserAchievement achievement = new();
    public GDConfig config = new();
    public int totalGameCount;
    public long totalIAP;
    public int totalIAPCount;
    public long lastResetTime;
    /// <summary>
    /// The three maps have string keys, so a new entry needs no new field here, and a reader must
    /// allow for a missing key.
    /// </summary>
    public Dictionary<string, long> statistics = [];
    public Dictionary<string, long> statisticsTime = [];
    public Dictionary<string, string> customData = [];
    public long pickUpSeed;
}

/// <summary>
/// Adds no fields of its own to DataBase.
/// </summary>
public sealed class GDConfig : DataBase;
