/*
 * Shows the day's goods as cards, and orders new ones for a video or for gold. The cards are never
 * set by the order itself: they follow the player's list of slots, and are rebuilt when it
 * changes. Both buttons go through Till.Serve to Refresh, which sends the order and then waits on
 * the shared task in shown until the new cards have turned over.
 */
namespace Fair.Game.Shop;

/// <summary>The goods of the day, with the time until the next ones and two ways to have others at once.</summary>
public sealed class DailyShopView : Column
{
    private readonly Grid dailyProductParent = new(3, 14, new Sides(24, 0)) { Width = 1080 };

    /// <summary>All cards can be seen.</summary>
    private Task shown = Task.CompletedTask;

    public DailyShopView() : base(gap: 20)
    {
        // The time left is cut to whole seconds, so the value that the label follows changes once
        // a second and not with every frame.
        Add(
            new Overlay(align: eAlign.Start)
            {
                new Label(Texts.ShopDaily, Lettering.Name.In(Colors.Lantern), eTextAlign.Left).At(32, 0, 440, 60),
                new Row(gap: 8, pack: eAlign.End)
                {
                    new Image(Icons.Clock, 48),
                    new Label(Lettering.Sentence.In(Colors.Of(0xFFF3E2)))
                        .Follow(static () => (long)ShopDay.Left.TotalSeconds, static (label, left) => label.Text = Texts.CommonRenewsIn(GameControl.CloudTime.GetLeftTimeString(left, true))),
                }.At(480, 4, 568, 52),
            }.Sized(1080, 60),
            dailyProductParent,
            new Row(gap: 12, padding: new Sides(24, 0))
            {
                new Label(Texts.ShopRefresh, Lettering.Button.In(Colors.Lantern)).Sized(238, 100),
                Refresher(eButtonKind.Lilac, Icons.Ad, Texts.Watch, isByVideo: true, OnTouchAdsReRoll).Sized(382, 100),
                Refresher(eButtonKind.Sun, Icons.Gold, $"{Price:N0}", isByVideo: false, OnTouchGoldReRoll).Sized(388, 100),
            }.Sized(1080, 108));
        dailyProductParent.Follow(static () => Shop.Data.UserShopData.CurrentDailyGoodsIdList, (_, slots) => UpdateDailyShopProducts(slots));
    }

    private static IContentsPartShop Shop => ContentsPartSystem.Instance.Shop;

    private static int Price => Shop.RefreshPrice;

    /// <summary>New goods turn over one after another.</summary>
    private void UpdateDailyShopProducts(IReadOnlyList<UserDailyRecordData>? inSlots)
    {
        // The old cards go first, so a null or empty list leaves the grid bare.
        dailyProductParent.Clear();
        float wait = 0;
        foreach (var slot in inSlots ?? [])
        {
            // A slot whose shop id is not in the sheet gets no card and takes no turn in the
            // delay.
            if (GameControl.LocalSheet.Shop.GetShopInfo(slot.shopId) is not { } entry) continue;
            var card = new ShopDailyProductView(entry, slot.goodsId);
            dailyProductParent.Add(card);
            // Each card starts 0.04 seconds after the one before, the third at 0.08. The last one
            // to start overwrites shown, so waiting for it covers the whole row.
            shown = card.TurnOver().Delay(wait).Done;
            wait += 0.04f;
        }
    }

    private static FairButton Refresher(eButtonKind inLook, string inIcon, string inText, bool isByVideo, Func<Task> inRefresh)
    {
        var button = new FairButton(inLook) { Name = isByVideo ? "Refresh by video" : "Refresh for gold",
            OnClick = inRefresh, OnRefuse = static () => ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.EnoughForToday) };
        button.Add(new Row(gap: 14) { new Image(inIcon, 60), new Label(inText, Lettering.Button) { Width = 160 },
            new Label(Lettering.Counter).Follow(Left, (label, left) => label.Text = $"{left}/{Shop.MostRefreshes(isByVideo)}").OnPill(0.8f).Sized(86, 52) });
        button.Follow(() => Left() > 0, static (one, isLeft) => one.IsEnabled = isLeft);
        return button;

        // Counts down from the day's limit, with videos at index 0 and gold at index 1: a limit of
        // 3 with 1 used leaves 2. It stops at 0 if more were used than the limit allows.
        int Left() => Math.Max(0, Shop.MostRefreshes(isByVideo) - Shop.Data.UserShopData.DailyRefreshCount[isByVideo ? 0 : 1]);
    }

    /// <summary>
    /// The order of the three matters: no video is played once the limit is reached, and nothing is
    /// ordered unless the video was watched.
    /// </summary>
    private Task OnTouchAdsReRoll() => Till.Serve(async () =>
        Shop.CanRefreshDailyShop(isAds: true) && await ContentsPartSystem.Instance.Ads.Watch(EventLogPlacement.AdGetAsset, IContentsPartAds.NEW_GOODS) && await Refresh(isByVideo: true));

    private async Task OnTouchGoldReRoll()
    {
        // With too little gold the player is asked to get more, and nothing is ordered; he has to
        // press again.
        if (ContentsPartSystem.Instance.Assets.Data.AssetData.Gold < Price) await Till.AskForMore(eShopCostType.GOLD);
        else await Till.Serve(() => Refresh(isByVideo: false));
    }

    /// <summary>Done when the player has seen what he got for it.</summary>
    private async Task<bool> Refresh(bool isByVideo)
    {
        if (!await Order(isByVideo)) return false;
        // The grid needs a moment to notice the new slots and put the task of the new cards into
        // shown. Without these frames the next line would wait for the old cards, which have long
        // been turned.
        await Waits.Frames(2, Ended);
        await shown;
        return true;
    }

    private static async Task<bool> Order(bool isByVideo)
    {
        // A video needs no payment, so null is an error only for gold, and then no request is
        // sent. Both payment and busy are disposed on every way out, busy first.
        using var payment = isByVideo ? null : ContentsPartSystem.Instance.Assets.Pay(eAssetType.GOLD, Price);
        if (!isByVideo && payment == null) return false;
        using var busy = ScenebaseSystem.CurrentScene?.Busy();
        var reply = await ShopService.RefreshDailyShop(new Shop_RefreshDailyShop { isAd = isByVideo });
        if (reply.code != 0)
        {
            Log.Error("刷新每日商店失败.");
            ScenebaseSystem.CurrentScene?.ToastSystem.Say(reply.error);
            return false;
        }
        // The watched video is used up only after the server has agreed, so a refused order does
        // not spend it.
        if (isByVideo) ContentsPartSystem.Instance.Ads.Spend(IContentsPartAds.NEW_GOODS);
        return true;
    }
}
