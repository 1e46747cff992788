/*
 * Lists the open offers as cards, the one that ends first on top, and leads home when none is
 * left. UpdateViewList does the work: it runs on entering the screen and whenever Offers.Signature
 * changes. The dictionary holds the cards of offers still open, in the order of the column, while
 * a card that is leaving stays in the column until it has destroyed itself.
 */
namespace Fair.Game.Shop;

/// <summary>The auction by candle light: offers that end when their candle has burnt down.</summary>
[Screen(eSceneTaskType.LOBBY_TRIGGER_SHOP)]
public sealed class LobbyUITriggerShop : UIBase
{
    private readonly Column triggerPackageParent = new(gap: 26, padding: new Sides(24, 20, 24, 60), align: eAlign.Start);
    private readonly OrderedDictionary<int, TriggerProductView> triggerPackages = [];
    private readonly ScrollView scroll;

    public LobbyUITriggerShop()
    {
        Add(new Backdrop("offers", Shade.Of(0x4A2A5A, 0x22122F)));
        // The column begins at 520 and has 60 of empty padding below. With one card it is 20 + 420
        // + 60 = 500 high, so the cards end at 520 + 500 - 60 = 960.
        Add(new Onlookers(() => 520 + triggerPackageParent.Size.Y - 60, Shade.Of(0xB8703F, 0x4A2A45), Colors.Of(0xF2C8B0)));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new Overlay(new Sides(0, 520, 0, 0)) { (scroll = new ScrollView { triggerPackageParent }).Filling() }.Filling(),
            new Peeker("judge-hare", 1.9f, 18).Thanking("lobbyRecruit_king_o").At(340, 162, 400, 300),
            new Panel(static size => new BoxPaint(size, 10, Shade.Of(0xE0A15C, 0x8A4F2E), Colors.Ink, Shadow: 30, ShadowOpacity: 0.35f)).At(-10, 462, 1100, 40),
            new TitleBar(Texts.ShopOffers, 840),
        });
        this.Follow(static () => Offers.Signature, (_, _) => UpdateViewList());
    }

    private static IContentsPartTriggerProduct Trigger => ContentsPartSystem.Instance.Trigger;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (!IsActive) return;
        scroll.Offset = 0;
        UpdateViewList();
        // With nothing on show, no impression is logged and the red dot is left as it is.
        if (Offers.Open.Count == 0) return;
        GameControl.AppLog.SendAppEventShopImpression(EventLogPlacement.TriggerShop, Offers.StoreNumbers(Offers.Open.Select(static offer => offer.StringId)));
        Trigger.TriggerRedDot = false;
    }

    /// <summary>Whoever looks on when the last one ends is led home.</summary>
    private void UpdateViewList()
    {
        if (!IsLive) return;
        var open = Offers.Open;
        // A copy is walked, because the loop removes entries from the dictionary.
        foreach (var (id, view) in triggerPackages.ToArray())
        {
            if (open.Any(offer => offer.Id == id)) continue;
            triggerPackages.Remove(id);
            view.Leave().Forget("an offer that ends");
        }
        // The order counts too. If 5 ends out of 3, 5, 8, the loop above leaves 3, 8, which
        // matches, so the other cards stay and the leaving one can finish. A new offer or a
        // changed order rebuilds the column.
        if (!open.Select(static offer => offer.Id).SequenceEqual(triggerPackages.Keys)) // one is new, or was renewed and ends later now
        {
            triggerPackageParent.Clear();
            triggerPackages.Clear();
            foreach (var offer in open) triggerPackageParent.Add(triggerPackages[offer.Id] = new TriggerProductView(offer));
        }
        if (open.Count == 0) Go().Forget("the way home from the offers");
    }

    private async Task Go()
    {
        Scene.ToastSystem.Say(Texts.ShopOffersEmpty);
        // A card still leaving gets 1200 ms for its farewell; an empty column needs next to none.
        // Afterwards both conditions are checked again, since an offer may have come or the player
        // may have left meanwhile.
        await Waits.Milliseconds(triggerPackageParent.Children.Count > 0 ? 1200 : 40, Ended);
        if (IsActive && Offers.Open.Count == 0) Way.Home();
    }
}
