/*
 * Builds one service object for each group of commands and gives each of them this isolate. The
 * services hand their finished messages to the isolate's sender, so the one chosen in the
 * constructor serves them all for as long as the isolate lives. Default fetches its instance from
 * the current stage.
 */
namespace Fair.Game.Online;

/// <summary>Every command of the server, by the part that answers it, sent through one sender.</summary>
public sealed class Isolate
{
    public Isolate() : this(null) { }

    public Isolate(ISender? sender)
    {
        // Set before the services are made, since they receive this object while it is still being
        // built. Without a sender given, the current one is read once, here; a later change of
        // Sender.Current does not reach this isolate.
        this.sender = sender ?? Sender.Current;
        AdService = new(this);
        ArtifactService = new(this);
        BattlePassService = new(this);
        BattleService = new(this);
        LoginService = new(this);
        MailService = new(this);
        MonsterCollectionService = new(this);
        UIMService = new(this);
        PickUpService = new(this);
        PurchaseService = new(this);
        QuestService = new(this);
        RankService = new(this);
        RoleService = new(this);
        RotateEventService = new(this);
        ShopService = new(this);
        SubscribeService = new(this);
        TriggerService = new(this);
        TutorialService = new(this);
        UnitService = new(this);
    }

    /// <summary>What <see cref="Services"/> send through. It keeps the sender that was current at its first use.</summary>
    public static Isolate Default => Stage.Current.Get<Isolate>();

    /// <summary>
    /// The services read it at each send, not when they are made.
    /// </summary>
    public ISender sender { get; }

    public IsolateAdService AdService { get; }

    public IsolateArtifactService ArtifactService { get; }

    public IsolateBattlePassService BattlePassService { get; }

    public IsolateBattleService BattleService { get; }

    public IsolateLoginService LoginService { get; }

    public IsolateMailService MailService { get; }

    public IsolateMonsterCollectionService MonsterCollectionService { get; }

    public IsolateUIMService UIMService { get; }

    public IsolatePickUpService PickUpService { get; }

    public IsolatePurchaseService PurchaseService { get; }

    public IsolateQuestService QuestService { get; }

    public IsolateRankService RankService { get; }

    public IsolateRoleService RoleService { get; }

    public IsolateRotateEventService RotateEventService { get; }

    public IsolateShopService ShopService { get; }

    public IsolateSubscribeService SubscribeService { get; }

    public IsolateTriggerService TriggerService { get; }

    public IsolateTutorialService TutorialService { get; }

    public IsolateUnitService UnitService { get; }
}
