namespace Fair.Game.Common;

/// <summary>Where in the game an offer was seen or a video was watched, as analytics knows it.</summary>
public static class EventLogPlacement
{
    public const string Shop = "lobby_shop";
    public const string ShopPending = "lobby_shop_pending";
    public const string TriggerShop = "lobby_trigger_shop";
    public const string TriggerPopUp = "lobby_trigger_popup";
    public const string FirstPayPopUp = "lobby_first_pay_popup";
    public const string BattlePass = "lobby_battle_pass";
    public const string Subscribe = "lobby_subscribe_shop";
    public const string LuckyRun = "lobby_luckyrun_popup";
    public const string InGameResult = "inGame_result";
    public const string AdGetAsset = "shop_ad_get_asset";
    public const string AdGetArtifact = "shop_ad_get_artifact";
}
