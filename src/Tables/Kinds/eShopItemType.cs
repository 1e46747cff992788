namespace Fair.Tables;

/// <summary>Where in the shop an entry stands.</summary>
public enum eShopItemType
{
    DIA = 101,
    CASH = 101,
    GOLD = 102,
    MYTH_STONE = 103,
    DAILY = 104,
    PACKAGE = 105,
    TRIGGER = 500,
    STAMINA = 999,
}
