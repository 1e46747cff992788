/*
 * Shows one shop entry with its price and buys it when the player confirms. Opening fills the view
 * from Wish; a press on the button then runs PackAndPay through Till.Serve, which packs the goods
 * into the bag before it pays. If that fails, the goods are unpacked and the popup stays open for
 * another try. While buyButton is busy, neither the player nor the end of the day can close it.
 */
using System.Numerics;

namespace Fair.Game.Shop;

/// <summary>Asks once more before gold or diamonds are spent.</summary>
/// <param name="ShopCostType">Gold or diamonds.</param>
/// <param name="GoodsId">What the day chose for this entry.</param>
public sealed record AssetCheckData(ShopInfo ShopTableData, eShopCostType ShopCostType, int GoodsId = -1) : PopupWish
{
    /// <summary>Closed without a purchase, it leads back to the ways to get stamina.</summary>
    public bool NeedStamina { get; init; }
}

[Popup(ePopupType.LOBBY_SHOP_BUY_ASSET_CHECK)]
public sealed class LobbyShopBuyAssetCheckPopup : PopupBase<AssetCheckData>
{
    private const int FRAMES_UNDER_REWARDS = 3;

    /// <summary>
    /// The goods are 292 wide, so their middle is at 394 + 146 = 540, the middle of the paper.
    /// Unpack brings them back here.
    /// </summary>
    private static readonly Vector2 productPlace = new(394, 762);

    private readonly PaperBag bag = new();
    private readonly Overlay productView;
    private readonly Label nameText, costValueText;
    private readonly Image costTypeImage;
    private readonly FairButton buyButton;

    /// <summary>Goods of the day are gone by then, and so is the question.</summary>
    private DateTime end;

    public LobbyShopBuyAssetCheckPopup() => Content = new Overlay(align: eAlign.Start)
    {
        new AssetItemView(Icons.Gold, height: 60).Counting(eAssetType.GOLD).At(572, 40, 236, 60),
        new AssetItemView(Icons.Diamond, height: 60).Counting(eAssetType.CASH).At(830, 40, 226, 60),
        new Peeker("shopkeeper-badger", 2.7f, 78).At(240, 330, 600, 330),
        bag.At(232, 452),
        Panel.Paper().At(110, 660, 860, 700),
        new Rays(700, Colors.Of(0xF3D9A0).At(0.5f)).At(190, 562),
        new Ribbon(Texts.ShopConfirm, eMood.Coral, 620).Anchored(eAlign.Center, eAlign.Start, 0, 612),
        new FairButton(eButtonKind.Coral, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = OnTouchClosePopupAsync }.At(914, 632, 100, 100),
        (productView = new Overlay()).At(productPlace.X, productPlace.Y, 292, 292),
        (nameText = new Label(Lettering.Name.Plain().In(Colors.Ink))).At(186, 1080, 708, 70),
        (buyButton = new FairButton(eButtonKind.Mint) { Name = "Buy", OnClick = OnTouchBuy }.Holding(new Row(gap: 44)
        {
            new Label(Texts.CommonBuy, Lettering.Title) { Width = 230 },
            new Row(gap: 16, padding: new Sides(30, 0)) { (costTypeImage = new Image(Icons.Gold, 66)), (costValueText = new Label(Lettering.Number)) }.OnPill(0.85f).Sized(260, 76),
        })).At(230, 1172, 620, 152),
    }.Sized(Stage.Width, Stage.Height);

    protected override Task OnOpenPopup()
    {
        var (entry, cost) = (Wish.ShopTableData, Wish.ShopCostType);
        productView.Clear();
        // Clears away what an earlier packing left behind, so the goods start in full view.
        Unpack();
        if (RewardItem.OfGoods(entry, Wish.GoodsId, 292) is { } cell) productView.Add(cell);
        nameText.Text = entry.GoodsType == eGoodsType.UNIT ? Texts.Of($"unit_name_{Wish.GoodsId}") : Texts.Of($"asset_name_{entry.GoodsId:000}");
        // Goods that do not belong to a day get the latest possible date, which OnUpdate never
        // reaches.
        end = entry.ShopType == eShopItemType.DAILY ? ContentsPartSystem.Instance.Shop.GetRefreshTargetTime() : DateTime.MaxValue;
        (costTypeImage.Source, costValueText.Text) = (AssetIcons.Of(cost.Currency), $"{entry.CostValue:N0}");
        return Task.CompletedTask;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A purchase under way may run past the end of the day; the check takes hold again once
        // the button is free.
        if (buyButton.IsBusy || TimeStandard.Utc < end) return;
        // Moved out of reach before closing, so that later updates do not say the toast and close
        // again.
        end = DateTime.MaxValue;
        Scene.ToastSystem.Say(Texts.RefusedDay);
        Close();
    }

    /// <summary>While something is being bought there is no way back.</summary>
    protected override void OnTouchClosePopupAsync()
    {
        if (buyButton.IsBusy) return;
        Close();
        if (Wish.NeedStamina) Scene.Show(new MoreStamina()).Forget("the way back to stamina");
    }

    protected internal override void OnTouchAndroidBackKey()
    {
        if (!buyButton.IsBusy) Close();
    }

    /// <summary>With too little in the purse it stays open.</summary>
    private async Task OnTouchBuy()
    {
        // The balance is read at the press, as it may have changed since the popup opened.
        if (ContentsPartSystem.Instance.Assets.Live(Wish.ShopCostType.Currency).Value < Wish.ShopTableData.CostValue) return;
        if (!await Till.Serve(PackAndPay)) return;
        // The popup stays for three more frames after a purchase before it closes.
        await Waits.Frames(FRAMES_UNDER_REWARDS, Ended);
        Close();
    }

    private async Task<bool> PackAndPay()
    {
        string product = Wish.ShopTableData.StringId;
        // Asked before the bag closes, because an order still open now may be fulfilled during
        // that wait. If it was open before and is gone after, the goods have come, and paying
        // again would buy them twice.
        bool isOnOrder = Till.IsOnOrder(product);
        await bag.Take(productView);
        if (isOnOrder && !Till.IsOnOrder(product)) return true; // what he pressed for has just arrived
        bool isPaid = await Till.Take(Wish.ShopTableData, Wish.ShopCostType, Wish.GoodsId);
        // Without this the goods would stay in the bag after a failed payment, with the popup
        // still open.
        if (!isPaid) Unpack();
        return isPaid;
    }

    /// <summary>
    /// Undoes the packing by restoring place and size and hiding the bag.
    /// </summary>
    private void Unpack() => (productView.Position, productView.Scale, bag.IsActive) = (productPlace, Vector2.One, false);
}
