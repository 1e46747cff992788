namespace Fair.Game.Lobby;

/// <summary>The paper that a pass is offered on: what it adds to the next prize, what it is worth and what it costs.</summary>
public sealed class PassOffer : Overlay
{
    private readonly Label worthPercentText = new(Lettering.Heading.In(Colors.Rust)), priceText = new(Lettering.Number), exampleText = new(Lettering.Counter.In(Colors.GoldText));
    private readonly Row gain = new(gap: 24);
    private readonly Ribbon ribbon;

    /// <param name="onBuy">The button is busy until it ends.</param>
    public PassOffer(string text, eMood mood, Delegate onBuy, Delegate onClose) : base(align: eAlign.Start)
    {
        ribbon = new Ribbon("", mood, 700, Lettering.Title);
        (Width, Height) = (1080, 790);
        Add(
            Panel.Paper().At(90, 50, 900, 700),
            ribbon.Anchored(eAlign.Center, eAlign.Start),
            new FairButton(eButtonKind.Coral, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = onClose }.At(920, 18, 100, 100),
            new Label(text, Lettering.Heading.In(Colors.Ink)).At(130, 136, 820, 110),
            new Panel(static size => new BoxPaint(size, 40, Colors.PaperRow)) { gain }.At(140, 274, 800, 176),
            exampleText.OnPill().At(410, 246, 260, 48),
            new Row(gap: 12) { new Image(Icons.Star, 60), worthPercentText }.At(140, 474, 800, 70),
            new FairButton(eButtonKind.Mint) { Name = "Buy", OnClick = onBuy }.Holding(new Row(gap: 44)
            {
                new Label(Texts.CommonBuy, Lettering.Title) { Width = 338 },
                priceText.OnPill(0.85f).Sized(250, 80),
            }).At(170, 570, 740, 150));
    }

    /// <param name="inProduct">Its name, worth and price come from the sheets.</param>
    /// <param name="inExample">The level or wave that serves as an example.</param>
    /// <param name="inFree">What everybody gets next, and <paramref name="inMore"/> what the pass adds.</param>
    public void Show(string inProduct, string inExample, Widget? inFree, Widget? inMore, Widget? inSum)
    {
        (ribbon.Title, exampleText.Text, priceText.Text) = (Texts.Of(inProduct), inExample, ContentsPartSystem.Instance.Purchase.GetPriceTextIso(inProduct));
        if (TableLoader.Table.ShopProductList.GetData(inProduct) is { } product) worthPercentText.Text = Texts.WorthTimesPrice(product.ProfitValue / 100);
        else Log.Error(inProduct + "로 해당되는 테이블 데이터가 ShopProductList에 없었습니다");
        gain.Clear();
        if (inFree != null) gain.Add(inFree, new Image(Icons.Plus, 64));
        if (inMore != null) gain.Add(inMore);
        if (inSum != null) gain.Add(new Image(Icons.Arrow, 90), inSum);
    }

    /// <summary>The sum of the same asset twice.</summary>
    public static Widget Sum(eAssetType inAsset, long inCount) =>
        new Row(gap: 14) { new Image(AssetIcons.Of(inAsset), 92), new Label($"{inCount:N0}", Lettering.Heading.In(Colors.Ink)) };
}
