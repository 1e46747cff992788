namespace Fair.Protocol;

public sealed class Shop_BuyProduct : ReqBase<Shop_BuyProductR>
{
    public string? shopStringId;
    public int unitId; // The goods chosen, where a product leaves a choice
    public bool isEditor;
    public int usingCostType; // An eShopCostType
    public string? order; // A purchase that is asked for again under the same order is answered like the first time
}

public sealed class Shop_BuyProductR : RespBase
{
    public GDRole? role;
    public OChangeContainer? changeContainer;
    public List<GDAchievementUserData>? updateAchievement;
}

public sealed class Shop_CheckDaily : ReqBase<Shop_CheckDailyR>;

public sealed class Shop_CheckDailyR : RespBase
{
    public GDRole? role;
}

public sealed class Shop_RefreshDailyShop : ReqBase<Shop_RefreshDailyShopR>
{
    public bool isAd; // Paid with a video, not with gold
}

public sealed class Shop_RefreshDailyShopR : RespBase
{
    public GDRole? role;
}
