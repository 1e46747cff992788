/*
 * Puts the shop's screen together: all sections in one scroll view, with the awning, title and
 * purse fixed above it. Scrolling drives the awning. Each UpdateView that leaves the screen active
 * starts Enter, which goes back to the top, checks the day, and only then scrolls to the section
 * asked for. OnTouchAssetPlus does that last step and can also be called by itself.
 */
namespace Fair.Game.Shop;

/// <summary>The stall: bundles, the goods of the day, currencies. Everything on it follows the player's state, so nothing has to be drawn anew.</summary>
[Screen(eSceneTaskType.LOBBY_SHOP)]
public sealed class LobbyUIShop : UIBase
{
    /// <summary>
    /// ROLLING equals the 96 - 40 = 56 by which the awning's roof shortens, so the cloth draws back
    /// as fast as the goods move. Rolled up it is 40 + 64 = 104 high, and BELOW_AWNING leaves 8
    /// more.
    /// </summary>
    private const float TOP = 136, ROLLING = 56, BELOW_AWNING = 112;

    private readonly AssetItemView gold = new AssetItemView(Icons.Gold, height: 60).Counting(eAssetType.GOLD), cash = new AssetItemView(Icons.Diamond, height: 60).Counting(eAssetType.CASH);
    private readonly Awning awning = new() { Top = TOP };
    private readonly ShopDay day = new();
    private readonly ScrollView scrollRect;
    private readonly Dictionary<eShopSection, Widget> sections;

    public LobbyUIShop()
    {
        // The sections stand one below the other in the order given here, since sections.Values is
        // added as it is.
        sections = new()
        {
            [eShopSection.PACKAGES] = new PackageShopView(),
            [eShopSection.DAILY] = new DailyShopView(),
            [eShopSection.DIAMONDS] = new CurrencyShopView(eShopItemType.CASH, eAssetType.CASH),
            [eShopSection.GOLD] = new CurrencyShopView(eShopItemType.GOLD, eAssetType.GOLD),
            [eShopSection.MYTH_STONES] = new CurrencyShopView(eShopItemType.MYTH_STONE, eAssetType.MYTH_STONE),
        };
        Add(new Backdrop("shop", Shade.Of(0x1C1030, 0x3A2150)), day);
        Add(new ScreenBox(align: eAlign.Start)
        {
            new Overlay(new Sides(0, TOP, 0, 0))
            {
                (scrollRect = new ScrollView
                {
                    new Column(gap: 32, padding: new Sides(0, 0, 0, 40))
                    {
                        new Overlay(align: eAlign.Start) { new Image("scenery/shop-counter").At(0, 0, 1080, 356), new Peeker("shopkeeper-badger", 1.84f, 84).Thanking("Thanks").At(562, 90, 500, 226) }
                            .Sized(1080, 346),
                        sections.Values,
                        new RestorePurchaseGroupView(),
                    },
                }).Filling(),
            }.Filling(),
            awning.At(0, TOP),
            new TitleBar(Texts.ShopTitle, 400),
            gold.At(572, 40, 236, 60),
            cash.At(830, 40, 226, 60),
        });
        scrollRect.OnScroll = () =>
        {
            // Scrolled by 28 the awning is half rolled; from 56 on it stays at 1.
            awning.Rolled = Math.Min(1, scrollRect.Offset / ROLLING);
            awning.Stir();
        };
    }

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        // The section is taken from the first item if it is one; with other data or none the shop
        // opens at its top.
        if (IsActive) Enter(inData is [eShopSection section, ..] ? section : null).Forget("the way into the shop");
    }

    public void OnTouchAssetPlus(eShopSection inSection)
    {
        // Bounds are right only after a layout, and new goods may just have changed the heights. A
        // section at 900 is then scrolled to 788, clear of the awning.
        Stage?.LayOut();
        scrollRect.GoTo(sections[inSection].Bounds.Corner.Y - BELOW_AWNING, isGliding: true);
        (sections[inSection] as CurrencyShopView)?.LightUp();
    }

    protected override void OnRegistEvent()
    {
        gold.CountsIn(Scene, eAssetType.GOLD);
        cash.CountsIn(Scene, eAssetType.CASH);
    }

    private async Task Enter(eShopSection? inSection)
    {
        scrollRect.Offset = 0;
        await day.Check();
        await Waits.Frames(1, Ended); // the goods of a new day take their places
        // The player may have left during the waits; then nothing scrolls and no impression is
        // logged.
        if (!IsActive) return;
        if (inSection is { } section) OnTouchAssetPlus(section);
        GameControl.AppLog.SendAppEventShopImpression(EventLogPlacement.Shop, [.. PackageShopView.PackageIds, .. CurrencyShopView.PackageIds]);
    }
}
