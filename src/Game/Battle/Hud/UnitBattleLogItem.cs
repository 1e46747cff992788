/*
 * Shows one ranked unit with its place, portrait, a gauge for the chosen kind of log and the
 * amount. SetItem is meant to be called every frame, since each call moves the gauge only a part
 * of the way to its goal. Reset makes the row invisible until the next SetItem.
 */
namespace Fair.Game.Battle.Hud;

/// <summary>A unit's place among those who do most, with its part of the best value.</summary>
public sealed class UnitBattleLogItem : Row
{
    private const float VALUE_GAUGE_CHANGE_DURATION = 0.1f;

    /// <summary>
    /// Indexed by the log type id, as are the gauges made from it.
    /// </summary>
    private static readonly Shade[] shades = [Shade.Of(0xFFB27A, 0xF0703A), Shade.Progress, Shade.Health];

    private readonly Gauge[] valueGauges = [.. shades.Select(static shade => new Gauge(shade, 32, 0).Growing())];
    private readonly Label value = new("", Lettering.Small, eTextAlign.Right) { Width = 150 };
    private readonly PortraitFrame unitThumbnailImage = new("101005", 60);
    private string shownUnit = "";

    public UnitBattleLogItem(int place) : base(gap: 18, padding: new Sides(24, 0))
    {
        Add(new Label($"{place}", place == 1 ? Lettering.Counter.In(Colors.GoldText) : Lettering.Counter.In(Colors.Haze)) { Width = 26 }, unitThumbnailImage);
        Add(valueGauges);
        Add(value);
        Reset();
    }

    public void Reset()
    {
        (Alpha, shownUnit) = (0, "");
        foreach (var gauge in valueGauges) gauge.Reset(0);
    }

    public void SetItem(BattleUnitLogData inLogData, int inLogTypeId, int inBest)
    {
        int amount = inLogData[inLogTypeId];
        // A best value of zero gives an empty gauge instead of a division by zero.
        float part = inBest > 0 ? amount / (float)inBest : 0;
        Alpha = 1;
        if (shownUnit != inLogData.UnitResId) unitThumbnailImage.Figure = shownUnit = inLogData.UnitResId;
        for (int i = 0; i < valueGauges.Length; i++) valueGauges[i].IsActive = i == inLogTypeId;
        // Covers delta / 0.1 of the remaining way: in a frame of 0.02 s a gauge at 0.5 with goal 1
        // moves to 0.6. The cap of 1 keeps long frames from overshooting.
        valueGauges[inLogTypeId].Reset(valueGauges[inLogTypeId].Fill + (part - valueGauges[inLogTypeId].Fill) * MathF.Min(1, Clock.UnscaledDelta / VALUE_GAUGE_CHANGE_DURATION));
        value.Text = StringUtil.ParsingNumberToString(amount);
    }

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 22, Colors.Plum.At(0.8f)).DrawWith(inPainter);
}
