namespace Fair.Tables;

/// <summary>What a shop entry hands over.</summary>
public enum eGoodsType
{
    PACKAGE,
    ASSET,
    UNIT,
    SUBSCRIBE,
    ARTIFACT,
}
