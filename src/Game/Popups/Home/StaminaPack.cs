namespace Fair.Game.Popups;

/// <summary>One offer of stamina with its price and how often it is left today.</summary>
public sealed class StaminaPack : Overlay
{
    private readonly FairButton buy;
    private readonly ShopInfo entry;

    public StaminaPack(ShopInfo entry, Shade shade) : base(align: eAlign.Start)
    {
        this.entry = entry;
        bool isVideo = entry.CostType == eShopCostType.AD;
        (Width, Height) = (456, 640);
        Add(
            new Panel(size => new BoxPaint(size, 54, shade, Colors.Ink)).Filling(),
            isVideo
                ? new Image(Icons.Stamina, 240).At(108, 74)
                : new Overlay(align: eAlign.Start) { new Image(Icons.Stamina, 170).At(0, 44), new Image(Icons.Stamina, 170).At(144, 44), new Image(Icons.Stamina, 226).At(44, 0) }.At(71, 73, 314, 230),
            new Label(Texts.Times(entry.GoodsValue), Lettering.Loud.In(Colors.Of(0xFFF3B8))).Anchored(eAlign.Center, eAlign.Start, 0, 306),
            (buy = new FairButton(isVideo ? eButtonKind.Mint : eButtonKind.Sun)
            {
                new Column(gap: 2)
                {
                    isVideo
                        ? new Row(gap: 20) { new Image(Icons.Ad, 92), new Label(Texts.Watch, Lettering.Title.At(58)).Sized(250, 76) }
                        : new Row(gap: 10, padding: new Sides(30, 0)) { new Image(Icons.Diamond, 60), new Label(Lettering.Number).Follow(Purse, (label, diamonds) => label.Text = diamonds < entry.CostValue ? $"<color=#FF6B6B>{entry.CostValue}</color>" : $"{entry.CostValue}") }.OnPill(),
                    new Label(Lettering.Small).Follow(() => Left, (label, left) => label.Text = Texts.LeftToday($"{left}/{Limit}")),
                },
            }).At(24, 452, 408, 164),
            new Panel(static size => new BoxPaint(size, 54, Colors.Night.At(0.58f))) { new Image(Icons.Lock, 150) }.Filling().ShowWhile(() => Left == 0),
            new TouchArea("Used up") { OnClick = static () => ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.EnoughForToday) }.Filling().ShowWhile(() => Left == 0));
    }

    public Delegate? OnBuy
    {
        set => buy.OnClick = value;
    }

    private static Reactive<int> Purse => ContentsPartSystem.Instance.Assets.Live(eAssetType.CASH);

    private int Limit => entry.DailyLimit();

    private int Left => Math.Max(0, Limit - ContentsPartSystem.Instance.Shop.GetUserPurchaseData(entry.Id).PurchaseCount);
}
