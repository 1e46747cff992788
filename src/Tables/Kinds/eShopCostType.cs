namespace Fair.Tables;

/// <summary>What the player pays with.</summary>
public enum eShopCostType
{
    FREE = 0,
    IAP = 1,
    GOLD = 2,
    DIAMOND = 3,
    CASH = 3,
    AD = 4,
}
