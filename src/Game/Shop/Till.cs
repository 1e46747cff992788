namespace Fair.Game.Shop;

/// <summary>Where everything is bought, claimed and watched for. It serves one thing at a time, whatever else is tapped meanwhile.</summary>
public static class Till
{
    public static bool IsServing => Own.IsServing;

    /// <summary>Somebody behind the counter shows that he is glad of each sale, as soon as nothing hides him.</summary>
    public static Peeker Thanking(this Peeker inSeller, string inClip) => inSeller.Follow(Own.Sold, (seller, sold) =>
    {
        if (sold > 0 && seller.IsLive) Thank(seller, inClip).Forget("thanks for a purchase");
    });

    private static State Own => Stage.Current.Get<State>();

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private static ISceneBase? Scene => ScenebaseSystem.CurrentScene;

    /// <summary>False as well when something else is being served.</summary>
    public static async Task<bool> Serve(Func<Task<bool>> inDeal)
    {
        var own = Own;
        if (own.IsServing) return false;
        own.IsServing = true;
        try
        {
            bool isSold = await inDeal();
            if (isSold) own.Sold.Value++;
            return isSold;
        }
        finally
        {
            own.IsServing = false;
        }
    }

    /// <summary>Buys for real money, as far as a desktop knows such a thing.</summary>
    public static Task<bool> BuyInStore(string inProduct) => Serve(async () =>
    {
        bool isBought = await Hub.Purchase.TryPurchase(inProduct);
        if (isBought) SayThanks().Forget("thanks for a purchase");
        else Scene?.ToastSystem.Say(IsOnOrder(inProduct) ? Texts.OnlineOrderOpen : Texts.PurchaseFailed);
        return isBought;
    });

    /// <summary>Buys one more of something the way it is paid for next. Gold and diamonds are asked for first.</summary>
    /// <param name="inGoods">What the day chose for this entry.</param>
    public static Task Buy(ShopInfo inEntry, int inGoods = -1)
    {
        var cost = inEntry.NextCost(Hub.Shop.GetUserPurchaseData(inEntry.Id).PurchaseCount);
        return cost switch
        {
            eShopCostType.IAP => BuyInStore(inEntry.StringId),
            eShopCostType.FREE or eShopCostType.AD => Serve(() => Take(inEntry, cost, inGoods)),
            _ => Hub.Assets.Live(cost.Currency).Value < inEntry.CostValue ? AskForMore(cost) : Scene?.Show(new AssetCheckData(inEntry, cost, inGoods)) ?? Task.CompletedTask,
        };
    }

    /// <summary>Buys a package, without asking again.</summary>
    public static Task<bool> BuyPackage(ShopInfo inEntry) =>
        inEntry.CostType == eShopCostType.IAP ? BuyInStore(inEntry.StringId) : Serve(() => Take(inEntry, inEntry.CostType, inGoods: 0));

    /// <summary>It was bought, and the server has not answered yet.</summary>
    internal static bool IsOnOrder(string inProduct) => OpenOrders.Mine.Any(order => order.Read() is Shop_BuyProduct bought && bought.shopStringId == inProduct);

    /// <summary>Pays and takes. If the server misses money that the game thought the player has, the two no longer agree, and the game begins anew.</summary>
    internal static async Task<bool> Take(ShopInfo inEntry, eShopCostType inCost, int inGoods)
    {
        if (inCost == eShopCostType.AD && !await Hub.Ads.Watch(EventLogPlacement.AdGetAsset, inEntry.StringId)) return false;
        bool isPaid = inCost is eShopCostType.GOLD or eShopCostType.DIAMOND;
        bool isCovered = !isPaid || Hub.Assets.Live(inCost.Currency).Value >= inEntry.CostValue;
        (int Code, string Error) answer;
        using (Scene?.Busy()) answer = await Hub.Shop.Buy(inEntry, inCost, inGoods);
        if (answer.Code == 0)
        {
            Hub.Ads.Spend(inEntry.StringId);
            return true;
        }
        Log.Error("购买失败");
        if (isPaid && isCovered && answer.Code == (int)GameServerError.SHOP_NOT_ENOUGH_COST && Scene is { } scene)
        {
            await scene.ShowOver(new DialogContext(answer.Error) { Title = Texts.Notice, YesText = Texts.CommonOk, IsUseNo = false });
            ScenebaseSystem.BackToTitle();
        }
        else Scene?.ToastSystem.Say(answer.Error);
        return false;
    }

    /// <summary>There is too little of a currency: the shop has more.</summary>
    internal static async Task AskForMore(eShopCostType inCost)
    {
        if (Scene is { } scene && await scene.ShowOver(new DialogContext(Texts.NotEnoughToShop) { Title = Texts.Notice }))
            scene.GoToShop(inCost == eShopCostType.GOLD ? eShopSection.GOLD : eShopSection.DIAMONDS);
    }

    extension(eShopCostType inCost)
    {
        /// <summary>Gold or diamonds.</summary>
        public eAssetType Currency => inCost == eShopCostType.GOLD ? eAssetType.GOLD : eAssetType.CASH;
    }

    /// <summary>No popup hides the stall any more.</summary>
    internal static async Task WhenUncovered(Node inWaiting)
    {
        await Stage.Current.Waits.Until(static () => Scene?.PopupSystem is { CurrentPopup: null, CurrentAddPopup: null }, inWaiting.Ended);
        await Stage.Current.Waits.Seconds(Motion.Quick, inWaiting.Ended); // the last one fades
    }

    /// <summary>Not over the goods that are just being shown.</summary>
    private static async Task SayThanks()
    {
        if (Scene is not Node scene) return;
        await WhenUncovered(scene);
        Scene?.ToastSystem.Say(Texts.ThankYou);
    }

    private static async Task Thank(Peeker inSeller, string inClip)
    {
        await WhenUncovered(inSeller);
        await inSeller.Figure.PlayToEnd(inClip);
        if (inSeller.Figure.Animator.State == inClip) inSeller.Figure.Play("Idle");
    }

    private sealed class State
    {
        public bool IsServing;
        public readonly Reactive<int> Sold = new(0);
    }
}
