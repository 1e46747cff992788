/*
 * Shows the gauge towards the next tier, that tier's first reward and the count of tiers taken.
 * Show sets everything at once from the given state. Fill only animates the current tier's gauge,
 * so Show has to follow to move on to the next one. Both find the tier as the last taken Id plus
 * one and draw through SetGaugeRatio.
 */
namespace Fair.Game.Events;

/// <summary>How far the gauge has come towards the next reward of the wheel, and which one that is.</summary>
public sealed class WheelTiers : Panel
{
    /// <summary>
    /// Gauge widths beside the next reward and, when there is none left, over its room too.
    /// </summary>
    private const float WITH_REWARD = 446, ALONE = 600;

    private readonly Label currentPhase = new(Lettering.Counter.In(Colors.GoldText));
    private readonly Gauge currentGaugeSlider = new(Shade.Sun, 52);
    private readonly Overlay nextReward = new();
    private readonly Twinkle maxBarParticle = new(190, 100, 90) { IsActive = false };

    public WheelTiers(Delegate onPreview) : base(
        static size => BoxPaint.Plum(size), align: eAlign.Start) => Add(
        Inset(Space.S, 30).Holding(new Column(gap: -4) { new Image(Icons.Trophy, 56), currentPhase }).At(24, 28, 116, 104),
        new Label(Texts.WheelNext, Lettering.Counter.In(Colors.Mist), eTextAlign.Left).At(162, 26, 408, 44),
        currentGaugeSlider.At(162, 74, WITH_REWARD, 52),
        new Image(Icons.Star, 62).At(137, 69),
        maxBarParticle,
        nextReward.At(630, 22, 116, 116),
        new FairButton(eButtonKind.Lilac) { Name = "All rewards", OnClick = onPreview }.Holding(
            new Column(gap: -4) { new Image(Icons.Chest, 62), new Label(Texts.WheelRewards, Lettering.Small) { Width = 196 } }).At(786, 20, 222, 118));

    private static DataContainer<SpinWheelReward> Tiers => TableLoader.Table.SpinWheelReward;

    /// <param name="inLastRewarded">The last tier whose reward was taken.</param>
    public void Show(int inLastRewarded, int inGauge)
    {
        int most = Tiers.Values.Max(static tier => tier.Id);
        // Null once the last tier is taken; the count then reads most/most.
        var next = Tiers.GetData(inLastRewarded + 1);
        currentPhase.Text = $"{(next == null ? most : inLastRewarded)}/{most}";
        nextReward.Clear();
        if (next != null) nextReward.Add(new RewardItem(next.RewardTypes[0], next.RewardValues[0], 116));
        currentGaugeSlider.Width = next == null ? ALONE : WITH_REWARD;
        // int.MaxValue stands for a full gauge: SetGaugeRatio draws it as 1 and writes the last
        // tier's need on both sides.
        SetGaugeRatio(next ?? Tiers.Values[^1], next == null ? int.MaxValue : inGauge);
    }

    /// <summary>Fills the gauge; what it has too much waits for the next tier.</summary>
    /// <returns>When it stands still.</returns>
    public async Task Fill(int inLastRewarded, int inFrom, int inTo)
    {
        if (Tiers.GetData(inLastRewarded + 1) is not { } tier) return;
        // Counting from 80 to 130 of 100, the bar stops at 1 while the text goes on to 130/100.
        await currentGaugeSlider.Count(inFrom, inTo, 0.4f, now => SetGaugeRatio(tier, (int)now)).Done;
        if (inTo < tier.RequireValue) return;
        ScenebaseSystem.CurrentScene?.SoundSystem.PlaySFX("outgame_tavora_gauge_full");
        maxBarParticle.IsActive = true;
        // Set back for each run, as the one before left it at 560.
        maxBarParticle.X = 130;
        await maxBarParticle.Over(0.45f).MoveXTo(560, Ease.InOutSine).Done;
        maxBarParticle.IsActive = false;
    }

    private void SetGaugeRatio(SpinWheelReward inTier, int inGauge)
    {
        currentGaugeSlider.Reset(Math.Min(1, inGauge / (float)inTier.RequireValue));
        currentGaugeSlider.Text = $"{(inGauge == int.MaxValue ? inTier.RequireValue : inGauge):N0}/{inTier.RequireValue:N0}";
    }
}
