/*
 * Shortcuts to the services of Isolate.Default, so that callers need no isolate in hand. Nothing
 * is stored here: each property asks for the default isolate anew, by way of the stage that is
 * current at that moment. Commands then go through the sender which that isolate holds. Code that
 * needs another sender makes its own Isolate and uses the services of that one.
 */
namespace Fair.Game.Online;

/// <summary>The server's commands, at hand everywhere in the game: <c>await ShopService.BuyProduct(new() { … })</c>.</summary>
public static class Services
{
    /// <summary>
    /// A service kept in a variable stays tied to the isolate it came from; reading the property
    /// again follows a changed Stage.Current.
    /// </summary>
    public static IsolateAdService AdService => Isolate.Default.AdService;

    public static IsolateArtifactService ArtifactService => Isolate.Default.ArtifactService;

    public static IsolateBattlePassService BattlePassService => Isolate.Default.BattlePassService;

    public static IsolateBattleService BattleService => Isolate.Default.BattleService;

    public static IsolateLoginService LoginService => Isolate.Default.LoginService;

    public static IsolateMailService MailService => Isolate.Default.MailService;

    public static IsolateMonsterCollectionService MonsterCollectionService => Isolate.Default.MonsterCollectionService;

    public static IsolateUIMService UIMService => Isolate.Default.UIMService;

    public static IsolatePickUpService PickUpService => Isolate.Default.PickUpService;

    public static IsolatePurchaseService PurchaseService => Isolate.Default.PurchaseService;

    public static IsolateQuestService QuestService => Isolate.Default.QuestService;

    public static IsolateRankService RankService => Isolate.Default.RankService;

    public static IsolateRoleService RoleService => Isolate.Default.RoleService;

    public static IsolateRotateEventService RotateEventService => Isolate.Default.RotateEventService;

    public static IsolateShopService ShopService => Isolate.Default.ShopService;

    public static IsolateSubscribeService SubscribeService => Isolate.Default.SubscribeService;

    public static IsolateTriggerService TriggerService => Isolate.Default.TriggerService;

    public static IsolateTutorialService TutorialService => Isolate.Default.TutorialService;

    public static IsolateUnitService UnitService => Isolate.Default.UnitService;
}
