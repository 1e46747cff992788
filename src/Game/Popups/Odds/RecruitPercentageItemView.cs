namespace Fair.Game.Popups;

/// <summary>How likely a recruit brings one thing: that it appears, and that it is won too.</summary>
public sealed class RecruitPercentageItemView : Row
{
    public const float VALUE_WIDTH = 224;

    private const int DIGITS = 3;

    /// <param name="kind">The line of the recruit sheet that it belongs to.</param>
    /// <param name="tier">From 0, the most common.</param>
    public RecruitPercentageItemView(string kind, int tier) : base(gap: 14, padding: new Sides(18, 0))
    {
        var odds = GameControl.LocalSheet.Pickup;
        eAssetType? asset = kind switch { "pickup_gold" => eAssetType.GOLD, "pickup_cash" => eAssetType.CASH, "pickup_myth" => eAssetType.MYTH_STONE, _ => null };
        Height = 56;
        Add(
            new Image(asset is { } one ? AssetIcons.Of(one) : Icons.Grade(tier + 1), 46),
            new Label(asset == null ? Texts.Grade(tier + 1) : $"x{odds.GetPickupPair(kind, tier).Value:N0}", Lettering.Sentence.In(Colors.Brown), eTextAlign.Left).Growing(),
            Value(Percent(odds.GetProb(kind, tier), odds.TotalPickupProd)),
            Value(Percent(odds.GetPickProb(kind, tier), odds.TotalPickupProd)));
    }

    /// <summary>The share of a weight in all; of nothing at all it is 0.</summary>
    public static string Percent(int inWeight, int inTotal) =>
        FormattableString.Invariant($"{(inTotal > 0 ? NumberRounder.CustomRound((float)inWeight / inTotal * 100, DIGITS) : 0):F2}%");

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 20, Colors.PaperRow).DrawWith(inPainter);

    private static Label Value(string inText) => new(inText, Lettering.Counter.In(Colors.Ink)) { Width = VALUE_WIDTH };
}
