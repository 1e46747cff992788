namespace Fair.Game.Player;

public sealed class ContentsPartAssets(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartAssets, IContentsPartAssets.IData
{
    private const int STAMINA_ARTIFACT = 404;

    private static readonly eAssetType[] kinds =
        [eAssetType.STAMINA, eAssetType.GOLD, eAssetType.CASH, eAssetType.MYTH_STONE, eAssetType.PICKUP_TOKEN, eAssetType.ARTIFACT_TOKEN];

    private readonly Dictionary<eAssetType, Reactive<int>> live = kinds.ToDictionary(static kind => kind, static _ => new Reactive<int>(0));
    private DbAsset purse = new(TimeStandard.Utc) { stamina = 0 };

    public IContentsPartAssets.IData Data => this;

    public IUserAssetData AssetData => purse;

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
            if (purse.stamina >= MaxStamina) return TimeSpan.Zero;
            long next = purse.staminaChargeTimeTicks + GameControl.GameSetting.StaminaRemainTimeSec * TimeSpan.TicksPerSecond;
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

    public override void Reset()
    {
        UpdateUserStaminaCallback = null;
        UpdateUserGoldCallback = UpdateUserCashCallback = UpdateUserPickupTokenCallback = UpdateUserMythUpItemCallback = UpdateUserArtifactTokenCallback = null;
    }

    public void ConvertFromServer(DbAsset inAssets)
    {
        purse = inAssets;
        foreach (var kind in kinds) Tell(kind);
    }

    public Reactive<int> Live(eAssetType inAsset) => live[inAsset];

    public void UpdateStaminaTicks()
    {
        if (!Hub.IsLoaded) return;
        var setting = GameControl.GameSetting;
        var (stamina, since) = (purse.stamina, purse.staminaChargeTimeTicks);
        bool hasGrown = Stamina.Grow(ref stamina, ref since, TimeStandard.Utc.Ticks, setting.StaminaRemainTimeSec * TimeSpan.TicksPerSecond,
            setting.StaminaChargeValue, MaxStamina);
        purse.staminaChargeTimeTicks = since;
        if (hasGrown) UpdateStamina(stamina, isUpdate: true);
    }

    public void UpdateStamina(int inUpdateValue, bool isUpdate) => Set(eAssetType.STAMINA, inUpdateValue, isUpdate);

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

    public Payment? Pay(eAssetType inAsset, int inPrice) => Use(inAsset, inPrice, isUpdate: true) ? new Payment(this, inAsset, inPrice) : null;

    /// <summary>Makes good what went wrong with a <see cref="Payment"/>.</summary>
    internal void Change(eAssetType inAsset, int inAmount) => Add(inAsset, inAmount, isUpdate: true);

    private void Add(eAssetType inAsset, int inAmount, bool isUpdate) =>
        Set(inAsset, (int)Math.Clamp((long)Get(inAsset) + inAmount, int.MinValue, int.MaxValue), isUpdate);

    private bool Use(eAssetType inAsset, int inAmount, bool isUpdate)
    {
        if (inAmount < 0 || Get(inAsset) < inAmount) return false;
        Set(inAsset, Get(inAsset) - inAmount, isUpdate);
        return true;
    }

    private int Get(eAssetType inAsset) => inAsset switch
    {
        eAssetType.STAMINA => purse.stamina,
        eAssetType.GOLD => purse.gold,
        eAssetType.CASH => purse.cash,
        eAssetType.MYTH_STONE => purse.mythUpItem,
        eAssetType.PICKUP_TOKEN => purse.pickupToken,
        eAssetType.ARTIFACT_TOKEN => purse.artifactToken,
        _ => throw new ArgumentOutOfRangeException(nameof(inAsset), inAsset, "It is not in the purse."),
    };

    private void Set(eAssetType inAsset, int inValue, bool isUpdate)
    {
        Action<int>? counter = null;
        switch (inAsset)
        {
            case eAssetType.STAMINA: (purse.stamina, counter) = (inValue, ShowStamina); break;
            case eAssetType.GOLD: (purse.gold, counter) = (inValue, UpdateUserGoldCallback); break;
            case eAssetType.CASH: (purse.cash, counter) = (inValue, UpdateUserCashCallback); break;
            case eAssetType.MYTH_STONE: (purse.mythUpItem, counter) = (inValue, UpdateUserMythUpItemCallback); break;
            case eAssetType.PICKUP_TOKEN: (purse.pickupToken, counter) = (inValue, UpdateUserPickupTokenCallback); break;
            case eAssetType.ARTIFACT_TOKEN: (purse.artifactToken, counter) = (inValue, UpdateUserArtifactTokenCallback); break;
        }
        Tell(inAsset);
        if (isUpdate) counter?.Invoke(inValue);
    }

    private void Tell(eAssetType inAsset)
    {
        live[inAsset].Value = Get(inAsset);
        if (inAsset == eAssetType.MYTH_STONE && Hub.IsLoaded) Hub.Unit.CheckAllRedDot(); // stones raise myth units
        if (inAsset == eAssetType.STAMINA) LiveStamina.Value = $"{purse.stamina}/{MaxStamina}";
    }

    private void ShowStamina(int inStamina) => UpdateUserStaminaCallback?.Invoke($"{inStamina}/{MaxStamina}");
}
