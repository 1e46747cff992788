using System.Globalization;

namespace Fair.Game.Player;

/// <summary>
/// The player's state between battles, a part for each feature. The parts are there from the start, empty until the first log-in.
/// The server owns everything: the parts only keep up with what it answered.
/// </summary>
public sealed partial class ContentsPartSystem
{
    private readonly ContentsPartAccount account;
    private readonly ContentsPartTutorial tutorial;
    private readonly ContentsPartAssets assets;
    private readonly ContentsPartBattle battle;
    private readonly ContentsPartUnit unit;
    private readonly ContentsPartArtifact artifact;
    private readonly ContentsPartReward reward;
    private readonly ContentsPartAds ads;
    private readonly ContentsPartShop shop;
    private readonly ContentsPartPurchase purchase;
    private readonly ContentsPartTriggerProduct trigger;
    private readonly ContentsPartBattlePass battlePass;
    private readonly ContentsPartUserRanking ranking;
    private readonly ContentsPartSubscribe subscribe;
    private readonly ContentsPartRotateEvent rotateEvent;
    private readonly ContentsPartQuest quest;
    private readonly ContentsPartMonsterCollection monsterCollection;
    private readonly ContentsPartMail mail;
    private readonly LateOrders late;
    private long player;

    public ContentsPartSystem()
    {
        account = new(this);
        tutorial = new(this);
        assets = new(this);
        battle = new(this);
        unit = new(this);
        artifact = new(this);
        reward = new(this);
        ads = new(this);
        shop = new(this);
        purchase = new(this);
        trigger = new(this);
        battlePass = new(this);
        ranking = new(this);
        subscribe = new(this);
        rotateEvent = new(this);
        quest = new(this);
        monsterCollection = new(this);
        mail = new(this);
        late = new(reward, battle, ads);
        RedDots = new(this);
        OpenedContents = new(this);
    }

    public static ContentsPartSystem Instance => Stage.Current.Get<ContentsPartSystem>();

    /// <summary>None in a game without a picture.</summary>
    public IPlayerScreen? Screen { get; set; }

    public IContentsPartAccount Account => account;
    public IContentsPartTutorial Tutorial => tutorial;
    public IContentsPartAssets Assets => assets;
    internal ContentsPartAssets Purse => assets;
    public IContentsPartBattle Battle => battle;
    public IContentsPartUnit Unit => unit;
    public IContentsPartArtifact Artifact => artifact;
    public IContentsPartReward Reward => reward;
    public IContentsPartAds Ads => ads;
    public IContentsPartShop Shop => shop;
    public IContentsPartTriggerProduct Trigger => trigger;
    public IContentsPartPurchase Purchase => purchase;
    public IContentsPartBattlePass BattlePass => battlePass;
    public IContentsPartUserRanking Ranking => ranking;
    public IContentsPartSubscribe Subscribe => subscribe;
    public IContentsPartRotateEvent RotateEvent => rotateEvent;
    public IContentsPartQuest Quest => quest;
    public IContentsPartMonsterCollection MonsterCollection => monsterCollection;
    public IContentsPartMail Mail => mail;

    public RedDots RedDots { get; }

    public OpenedContents OpenedContents { get; }

    /// <summary>The player's state has been read at least once.</summary>
    public bool IsLoaded { get; private set; }

    public bool IsInitialized { get; private set; }

    /// <summary>Begins a start of the game: listeners of the last one are gone, and midnight and new log-ins come here.</summary>
    public void Init()
    {
        Sender.Default.conn.OnMsg -= Follow;
        Sender.Default.conn.OnMsg += Follow;
        ContentsPartBase[] parts = [account, tutorial, assets, battle, unit, artifact, reward, ads, shop, purchase, trigger, battlePass, ranking,
            subscribe, rotateEvent, quest, monsterCollection, mail];
        foreach (var part in parts) part.Reset();
        TimeStandard.RefreshUser = RefreshUser;
        LoginManager.ReloadPlayer = ComeBack;
        IsInitialized = true;
    }

    /// <summary>Reads the whole state from the role of the log-in. False, with the reason in the log, counts as a failed log-in.</summary>
    public async Task<bool> Load()
    {
        if (!IsInitialized) Init();
        if (!await late.Finish() || !TryLoad(Store.Role)) return false;
        late.Show();
        unit.WelcomeAll();
        return true;
    }

    /// <summary>After a lost session nobody knows what was done meanwhile, nor which letters came.</summary>
    private async Task<bool> ComeBack()
    {
        late.IsNews = false;
        if (!await Load() || !await MailManager.LoadMail()) return false;
        if (late.IsNews) Screen?.Say(Texts.OnlineOrderHere);
        return true;
    }

    /// <summary>Fetches what was paid for and has not arrived yet, and tells which products that were.</summary>
    internal async Task<IReadOnlyList<string>> FetchLate()
    {
        await late.Finish();
        var products = late.Products;
        late.Show();
        return products;
    }

    /// <summary>
    /// Has the server bring the role up to date, as at midnight, and reads it: the role of this very answer, since the one of the log-in may
    /// hold a later answer already, whose rewards would then come twice.
    /// </summary>
    public async Task<bool> RefreshUser()
    {
        var reply = await RoleService.RefreshUser(new Role_RefreshUser());
        if (reply.code == 0) return TryLoad(reply.GetData()?.role);
        await Load();
        return false;
    }

    /// <summary>Reads a given role.</summary>
    public void Load(GDRole inRole)
    {
        player = inRole.id;
        reward.ConvertFromServer(ConvertToDbUnprocessedReward(inRole.unprocessedReward), inRole.id.ToString(CultureInfo.InvariantCulture));
        mail.ConvertFromServer(new DbMail());
        battle.LocalLoad();
        tutorial.ConvertFromServer(ConvertToDbTutorial(inRole.tutorial));
        monsterCollection.LocalLoad();
        Read(inRole);
        assets.Tell();
        OpenedContents.Know(inRole.id.ToString(CultureInfo.InvariantCulture));
        IsLoaded = true;
    }

    /// <summary>The server said no: the player reads why, and the log where.</summary>
    internal void TellRefusal(string inWhere, string inWhy)
    {
        Log.Error($"{inWhere} : {inWhy}");
        Screen?.Say(inWhy);
    }

    /// <summary>Whatever the server answers, it answers with the whole player. Who asked goes on after this.</summary>
    private void Follow(ReceiveMsg inAnswer)
    {
        if (IsLoaded && inAnswer.body != null && Store.Role is { } role && role.id == player) Read(role);
    }

    /// <summary>What the player has as soon as the server says so.</summary>
    private void Read(GDRole inRole)
    {
        account.ConvertFromServer(ConvertToDbAccount(inRole.account));
        assets.ConvertFromServer(ConvertToDbAsset(inRole.asset));
        ads.ConvertFromServer(new DbAd { adCompletedCount = inRole.userAd?.adCompletedCount ?? 0 });
        battle.ConvertFromServer(ConvertToDbBattle(inRole.battle), ConvertToDbStaminaLevel(inRole.staminaLevel));
        ranking.ConvertFromServer(ConvertToDbRanking(inRole.ranking));
        battlePass.ConvertFromServer(ConvertToDbBattlePass(inRole.battlePass));
        rotateEvent.ConvertFromServer(ConvertToDbRotateEvent(inRole.rotateEvent));
        artifact.ConvertFromServer(ConvertToDbArtifact(inRole.artifact));
        quest.ConvertFromServer(ConvertToDbDailyQuest(inRole.dailyQuest), ConvertToDbUserAchievement(inRole.achievement));
        purchase.ConvertFromServer(ConvertToDbPurchase(inRole.purchase));
        shop.ConvertFromServer(ConvertToDpShop(inRole.shop));
        subscribe.ConvertFromServer(ConvertToDbSubscribe(inRole.subscribe));
        trigger.ConvertFromServer(ConvertToDbTriggerProduct(inRole.triggerProduct));
        unit.ConvertFromServer(ConvertToDbUnit(inRole.unit));
        monsterCollection.ConvertFromServer(ConvertToDbMonsterCollection(inRole.monsterCollection));
    }

    private bool TryLoad(GDRole? inRole) => inRole != null && Log.Guard(() => Load(inRole), "reading the player's state");
}
