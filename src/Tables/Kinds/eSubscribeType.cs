namespace Fair.Tables;

/// <summary>What a subscription is for.</summary>
public enum eSubscribeType
{
    NONE = 0,
    AD_FREE_SPEED_TEMP = 10,
    AD_FREE_SPEED_PERMANENT = 11,
    DAILY_DIAMOND = 20,
    DAILY_ARTIFACT_KEY = 21,
}
