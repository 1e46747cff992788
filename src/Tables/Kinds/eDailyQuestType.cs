/*
 * Gives each kind of daily quest an explicit number, grouped by hundreds, so reordering the names
 * changes no value.
 */
namespace Fair.Tables;

/// <summary>What the quests of the day count.</summary>
public enum eDailyQuestType
{
    NONE = 0,
    LOGIN = 100,
    SHOP_PURCHASE = 200,
    PURCHASE_IAP = 201,
    PICKUP_UNIT = 300,
    UPGRADE_UNIT = 301,
    PICKUP_ARTIFACT = 400,
    SPAWN_UNIT = 500,
    KILL_ENEMY = 501,
    KILL_BOSS = 502,
    PLAY_BATTLE = 503,
    WATCH_ADS = 600,
    END = 99999,
}
