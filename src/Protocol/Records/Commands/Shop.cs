namespace Fair.Protocol;

[Paid]
public sealed class Shop_BuyProduct : ReqBase<Shop_BuyProductR>
{
    public string? shopStringId;
    public int unitId; // The goods chosen, where a product leaves a choice
    public bool isEditor;
    public int usingCostType; // An eShopCostType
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

[Paid]
public sealed class Shop_RefreshDailyShop : ReqBase<Shop_RefreshDailyShopR>
{
    public bool isAd; // Paid with a video, not with gold
}

public sealed class Shop_RefreshDailyShopR : RespBase
{
    public GDRole? role;
}
