/*
 * Keeps the player's currencies in layers: purse holds the server's amounts with local changes on
 * top, paid the prices not yet settled, and live the counters on screen. What a reader gets is the
 * purse less the unseen rewards and less paid, never below 0. A server answer waits in news until
 * TakeNews writes it over the purse, which happens before a local change or the end of a payment
 * is booked. Tell then carries the result to the counters and, on request, to the callbacks.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartAssets(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartAssets, IContentsPartAssets.IData, IUserAssetData
{
    private const int STAMINA_ARTIFACT = 404;

    private static readonly eAssetType[] kinds =
        [eAssetType.STAMINA, eAssetType.GOLD, eAssetType.CASH, eAssetType.MYTH_STONE, eAssetType.PICKUP_TOKEN, eAssetType.ARTIFACT_TOKEN];

    private readonly Dictionary<eAssetType, Reactive<int>> live = kinds.ToDictionary(static kind => kind, static _ => new Reactive<int>(0));
    private readonly Dictionary<eAssetType, int> purse = kinds.ToDictionary(static kind => kind, static _ => 0); // the server's
    private readonly Dictionary<eAssetType, long> paid = kinds.ToDictionary(static kind => kind, static _ => 0L); // on its way to the server
    /// <summary>
    /// The moment from which the next stamina is counted, in UTC ticks; the server's answer and
    /// Grow both move it.
    /// </summary>
    private long staminaSince = TimeStandard.Utc.Ticks;
    /// <summary>
    /// The latest answer not yet taken into the purse. Null also means that the next answer has to
    /// queue a Tell.
    /// </summary>
    private DbAsset? news;

    public IContentsPartAssets.IData Data => this;

    public IUserAssetData AssetData => this;

    public long StaminaChargeTimeTicks => staminaSince;
    public int Stamina => Get(eAssetType.STAMINA);
    public int Gold => Get(eAssetType.GOLD);
    public int Cash => Get(eAssetType.CASH);
    public int MythUpItem => Get(eAssetType.MYTH_STONE);
    public int PickupToken => Get(eAssetType.PICKUP_TOKEN);
    public int ArtifactToken => Get(eAssetType.ARTIFACT_TOKEN);

    /// <summary>
    /// Without a row for the artifact the setting's limit holds alone; a player who lacks the
    /// artifact counts as level 0.
    /// </summary>
    public int MaxStamina
    {
        get
        {
            int most = GameControl.GameSetting.MaxStamina;
            return TableLoader.Table.ArtifactInfo.GetData(STAMINA_ARTIFACT) is { } row
                ? AssetUtil.GetMaxStamina(most, row.DefaultValue, row.LevelPerValue, Hub.Artifact.GetUserArtifact(STAMINA_ARTIFACT)?.Level ?? 0)
                : most;
        }
    }

    public TimeSpan UntilNextStamina
    {
        get
        {
            // Compares the purse itself, not the shown Stamina, so stamina that is unseen or being
            // paid still counts towards full.
            if (purse[eAssetType.STAMINA] >= MaxStamina) return TimeSpan.Zero;
            long next = staminaSince + GameControl.GameSetting.StaminaRemainTimeSec * TimeSpan.TicksPerSecond;
            // With an interval of 300 seconds and 100 gone, 200 are left. An overdue charge gives
            // zero, not a negative time.
            return TimeSpan.FromTicks(Math.Max(0, next - TimeStandard.Utc.Ticks));
        }
    }

    public Reactive<string> LiveStamina { get; } = new("");

    public Action<string>? UpdateUserStaminaCallback { get; set; }
    public Action<int>? UpdateUserGoldCallback { get; set; }
    public Action<int>? UpdateUserCashCallback { get; set; }
    public Action<int>? UpdateUserPickupTokenCallback { get; set; }
    public Action<int>? UpdateUserMythUpItemCallback { get; set; }
    public Action<int>? UpdateUserArtifactTokenCallback { get; set; }

    /// <summary>
    /// Detaches the callbacks only; amounts, open payments and waiting news survive.
    /// </summary>
    public override void Reset()
    {
        UpdateUserStaminaCallback = null;
        UpdateUserGoldCallback = UpdateUserCashCallback = UpdateUserPickupTokenCallback = UpdateUserMythUpItemCallback = UpdateUserArtifactTokenCallback = null;
    }

    /// <summary>Whoever asked the server says next what of it is still to be shown. By the end of the frame that is known, and the counters move.</summary>
    public void ConvertFromServer(DbAsset inAssets)
    {
        // A second answer that comes before the first is taken replaces it and queues no further
        // Tell.
        if (news == null) Updater.Instance.RunInMainThread(Tell);
        news = inAssets;
    }

    /// <summary>
    /// Only the currencies in kinds have a counter; another one throws KeyNotFoundException.
    /// </summary>
    public Reactive<int> Live(eAssetType inAsset) => live[inAsset];

    public void UpdateStaminaTicks()
    {
        if (!Hub.IsLoaded) return;
        // Has to come before the growth: news taken afterwards would overwrite the grown amount
        // and its start time.
        TakeNews();
        var setting = GameControl.GameSetting;
        int stamina = purse[eAssetType.STAMINA];
        // Works on the whole purse, including what is held back, and changes both the amount and
        // staminaSince by reference.
        bool hasGrown = Rules.Stamina.Grow(ref stamina, ref staminaSince, TimeStandard.Utc.Ticks, setting.StaminaRemainTimeSec * TimeSpan.TicksPerSecond,
            setting.StaminaChargeValue, MaxStamina);
        purse[eAssetType.STAMINA] = stamina;
        if (hasGrown) Tell(eAssetType.STAMINA, isUpdate: true);
    }

    /// <summary>
    /// Books the difference to the shown amount: 12 shown and 15 given add 3. Writing 15 into the
    /// purse would ignore what is held back from it.
    /// </summary>
    public void UpdateStamina(int inUpdateValue, bool isUpdate) => Add(eAssetType.STAMINA, inUpdateValue - Stamina, isUpdate);

    public void AddStamina(int inGetValue, bool isUpdate) => Add(eAssetType.STAMINA, inGetValue, isUpdate);
    public bool UseStamina(int inUseValue, bool isUpdate) => Use(eAssetType.STAMINA, inUseValue, isUpdate);
    public void AddGold(int inGetValue, bool isUpdate) => Add(eAssetType.GOLD, inGetValue, isUpdate);
    public bool UseGold(int inUseValue, bool isUpdate) => Use(eAssetType.GOLD, inUseValue, isUpdate);
    public void AddCash(int inGetValue, bool isUpdate) => Add(eAssetType.CASH, inGetValue, isUpdate);
    public bool UseCash(int inUseValue, bool isUpdate) => Use(eAssetType.CASH, inUseValue, isUpdate);
    public void AddMythUpItem(int inGetValue, bool isUpdate) => Add(eAssetType.MYTH_STONE, inGetValue, isUpdate);
    public bool UseMythUpItem(int inUseValue, bool isUpdate) => Use(eAssetType.MYTH_STONE, inUseValue, isUpdate);
    public void AddPickupToken(int inGetValue, bool isUpdate) => Add(eAssetType.PICKUP_TOKEN, inGetValue, isUpdate);
    public bool UsePickupToken(int inUseValue, bool isUpdate) => Use(eAssetType.PICKUP_TOKEN, inUseValue, isUpdate);
    public void AddArtifactToken(int inGetValue, bool isUpdate) => Add(eAssetType.ARTIFACT_TOKEN, inGetValue, isUpdate);
    public bool UseArtifactToken(int inUseValue, bool isUpdate) => Use(eAssetType.ARTIFACT_TOKEN, inUseValue, isUpdate);

    /// <summary>
    /// The purse keeps the price and paid holds it back: 100 in the purse and a price of 30 read
    /// 70. Each success needs one EndPayment with the same asset and price, or the 30 stay hidden.
    /// A price of 0 also gives a Payment; a negative one gives null.
    /// </summary>
    public Payment? Pay(eAssetType inAsset, int inPrice)
    {
        if (inPrice < 0 || Get(inAsset) < inPrice) return null;
        paid[inAsset] += inPrice;
        Tell(inAsset, isUpdate: true);
        return new Payment(this, inAsset, inPrice);
    }

    /// <summary>The server has answered: its purse knows the price, or never will.</summary>
    internal void EndPayment(eAssetType inAsset, int inPrice)
    {
        // Purse and paid change together here: 100 less 30 becomes 70 less 0, and readers see 70
        // throughout. With the news left waiting, they would see 100 for a while.
        TakeNews();
        paid[inAsset] -= inPrice;
        // Queued rather than called, so whoever handles the answer can first say what is still
        // unseen.
        Updater.Instance.RunInMainThread(Tell);
    }

    /// <summary>What the last answer has brought holds from now on.</summary>
    internal void TakeNews()
    {
        if (news is not { } told) return;
        // Cleared so that the same answer is not written again over later local changes; its
        // amounts replace the purse's and are not added.
        news = null;
        (staminaSince, purse[eAssetType.STAMINA], purse[eAssetType.GOLD], purse[eAssetType.CASH]) = (told.staminaChargeTimeTicks, told.stamina, told.gold, told.cash);
        (purse[eAssetType.MYTH_STONE], purse[eAssetType.PICKUP_TOKEN], purse[eAssetType.ARTIFACT_TOKEN]) = (told.mythUpItem, told.pickupToken, told.artifactToken);
    }

    /// <summary>All counters show what there is.</summary>
    internal void Tell()
    {
        TakeNews();
        // Moves the reactive counters but calls none of the callbacks.
        foreach (var kind in kinds) Tell(kind, isUpdate: false);
    }

    internal void Tell(eAssetType inAsset, bool isUpdate)
    {
        // Kinds without a counter, such as USER_EXP, are passed over silently.
        if (!live.TryGetValue(inAsset, out var counter)) return;
        // The counter is set before any callback runs, so a callback that reads Live finds the new
        // amount.
        int amount = counter.Value = Get(inAsset);
        if (inAsset == eAssetType.MYTH_STONE && Hub.IsLoaded) Hub.Unit.CheckAllRedDot(); // stones raise myth units
        if (inAsset == eAssetType.STAMINA) LiveStamina.Value = $"{StringUtil.ParsingNumberToString(amount)}/{MaxStamina}";
        if (!isUpdate) return;
        switch (inAsset)
        {
            case eAssetType.STAMINA: UpdateUserStaminaCallback?.Invoke(LiveStamina.Value); break;
            case eAssetType.GOLD: UpdateUserGoldCallback?.Invoke(amount); break;
            case eAssetType.CASH: UpdateUserCashCallback?.Invoke(amount); break;
            case eAssetType.MYTH_STONE: UpdateUserMythUpItemCallback?.Invoke(amount); break;
            case eAssetType.PICKUP_TOKEN: UpdateUserPickupTokenCallback?.Invoke(amount); break;
            case eAssetType.ARTIFACT_TOKEN: UpdateUserArtifactTokenCallback?.Invoke(amount); break;
        }
    }

    private bool Use(eAssetType inAsset, int inAmount, bool isUpdate)
    {
        // Checks what is shown, so unseen rewards and prices under way cannot be spent. A negative
        // amount is refused, since subtracting it would add to the purse.
        if (inAmount < 0 || Get(inAsset) < inAmount) return false;
        Add(inAsset, -inAmount, isUpdate);
        return true;
    }

    private void Add(eAssetType inAsset, int inAmount, bool isUpdate)
    {
        TakeNews();
        // Adds as long, because int would wrap: 2,147,483,647 plus 1 stays at 2,147,483,647. The
        // purse may fall below 0; readers then get 0.
        purse[inAsset] = (int)Math.Clamp((long)purse[inAsset] + inAmount, int.MinValue, int.MaxValue);
        Tell(inAsset, isUpdate);
    }

    /// <summary>The server's purse, without what the player has yet to see and what is on its way to the server.</summary>
    private int Get(eAssetType inAsset) =>
        (int)Math.Clamp(purse[inAsset] - Hub.Reward.Unseen(inAsset) - paid[inAsset], 0, int.MaxValue);
}
