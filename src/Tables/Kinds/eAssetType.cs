namespace Fair.Tables;

/// <summary>Currencies and counters that a reward, a price or a goods row can name.</summary>
public enum eAssetType
{
    USER_EXP = 0,
    STAMINA = 1,
    PASS_EXP = 2,
    CASH = 10,
    GOLD = 11,
    MYTH_STONE = 12,
    PICKUP_TOKEN = 21,
    ARTIFACT_TOKEN = 22,
    DAILY_QUEST_TOKEN = 31,
    TAVORA_POINT = 32,
}
