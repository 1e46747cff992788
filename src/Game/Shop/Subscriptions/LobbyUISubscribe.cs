/*
 * Lists the subscriptions on offer as cards and leads home when something on them runs out in
 * view. UpdateView starts a visit through Enter, while Follow watches Signature and rebuilds the
 * column when the offered ids change. OnUpdate compares the clock with end, the earliest coming
 * end noted by the update before. The cards redraw themselves, so their own changes need no
 * rebuild here.
 */
namespace Fair.Game.Shop;

/// <summary>The subscriptions, each a card under the moons of its nights.</summary>
[Screen(eSceneTaskType.LOBBY_SUBSCRIBE)]
public sealed class LobbyUISubscribe : UIBase
{
    private readonly Column subscribeProductParent = new(gap: 22, padding: new Sides(24, 26, 24, 40), align: eAlign.Start);
    private readonly ScrollView scroll;
    private DateTime? end;

    public LobbyUISubscribe()
    {
        Add(new Backdrop("moons", Shade.Of(0x0F1544, 0x141A4E)));
        Add(new Onlookers(() => 460 + subscribeProductParent.Size.Y - 40, Shade.Of(0x4A93A0, 0x2A5C86), Colors.Of(0xA9B8F0)));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new MoonArc().At(0, 0, 1080, 460),
            new Overlay(new Sides(0, 460, 0, 0)) { (scroll = new ScrollView { subscribeProductParent }).Filling() }.Filling(),
            new TitleBar(Texts.ShopSubscriptions, 840),
        });
        this.Follow(Signature, (_, _) => UpdateViewList());
    }

    private static IContentsPartSubscribe Subscribe => ContentsPartSystem.Instance.Subscribe;

    /// <summary>
    /// A type without a case passes here; if no view exists for it, SubscribeProductView.Of gives
    /// null and UpdateViewList drops it.
    /// </summary>
    private static IEnumerable<SubscribeProductInfo> Offered => TableLoader.Table.SubscribeProductInfo.Values.Where(static row => row.Type switch
    {
        eSubscribeType.AD_FREE_SPEED_TEMP => SubscribeAdFree.IsOffered(row),
        eSubscribeType.DAILY_ARTIFACT_KEY => ContentsPartSystem.Instance.Artifact.HasAnyArtifact(),
        _ => true,
    });

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (IsActive) Enter().Forget("the way to the subscriptions");
    }

    /// <summary>When something ends before the player's eyes he is led home; the next visit shows what is left.</summary>
    protected override void OnUpdate()
    {
        // Must be read before end is worked out anew, since an end that has passed is left out
        // there. With an end at 12:00:00, the first update from then on gives true, and the next
        // looks to a later end. A null end compares as false.
        bool isOver = end <= TimeStandard.Utc;
        end = subscribeProductParent.Children.OfType<SubscribeProductView>().Min(static card => card.End > TimeStandard.Utc ? card.End : null); // what had ended before is no news
        if (isOver && !Till.IsServing) Way.Home();
    }

    private static int Signature()
    {
        var all = new HashCode();
        foreach (var row in Offered) all.Add(row.Id);
        return all.ToHashCode();
    }

    private void UpdateViewList()
    {
        subscribeProductParent.Clear();
        subscribeProductParent.Add(Offered.Select(static row => SubscribeProductView.Of(row)).OfType<Node>());
    }

    /// <summary>
    /// Clears end so that a time noted on an earlier visit can't lead the player straight home.
    /// IsActive is asked again after the wait, as he may have left by then.
    /// </summary>
    private async Task Enter()
    {
        (scroll.Offset, end) = (0, null);
        await Subscribe.CheckDailyUpdate();
        // Cards that hide are told of too.
        if (IsActive) GameControl.AppLog.SendAppEventShopImpression(EventLogPlacement.Subscribe, Offers.StoreNumbers(TableLoader.Table.SubscribeProductInfo.Values.Select(static row => row.StringId)));
    }
}
