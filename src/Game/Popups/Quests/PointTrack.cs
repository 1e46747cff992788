/*
 * Draws the day's point gauge with its token, sum, countdown and a chest for each reward row. The
 * popup calls Show with the sum; the stones and chests read ShownPoints from the popup themselves.
 * Chest places and gauge filling share the same scale, so the bar's end meets a chest when its
 * target is reached.
 */
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>The points of the day, and the chests that they open.</summary>
public sealed class PointTrack : Overlay
{
    /// <summary>The last chest stands a little before the end of the gauge.</summary>
    private const float LENGTH = 690, GAUGE = 710, START = 192;

    private readonly Gauge tokenGauge = new(Shade.Sun, 34, 0);
    private readonly Label tokenPointValue;
    /// <summary>
    /// The highest target is the full scale; at least 1, because it is a divisor.
    /// </summary>
    private readonly int most = Math.Max(1, TableLoader.Table.DailyQuestRewardInfo.Values.Max(static chest => chest.TargetPoint));

    public PointTrack(LobbyDailyQuestPopup popUp) : base(align: eAlign.Start)
    {
        this.Sized(940, 262);
        Add(
            new Panel(static size => new BoxPaint(size, 40, Shade.Panel, Colors.Ink)).Filling(),
            Token.At(19, 47),
            (tokenPointValue = new Label("", Lettering.Title.In(Colors.GoldText))).At(10, 178, 152, 76),
            new Image(Icons.Clock, 44).At(176, 16),
            new Label("", Lettering.Counter.In(Colors.Mist), eTextAlign.Left)
                .Follow(static () => LobbyDailyQuestPopup.LeftSeconds,
                static (label, left) => label.Text = Texts.CommonRenewsIn(GameControl.CloudTime.GetLeftTimeString(left, needTotal: false))).At(228, 18, 600, 40),
            tokenGauge.At(START, 170, GAUGE, 34));
        foreach (var chest in TableLoader.Table.DailyQuestRewardInfo.Values)
        {
            // With most at 100, a chest for 50 stands at 192 + 690 * 0.5 = 537.
            float x = START + LENGTH * Math.Clamp(chest.TargetPoint / (float)most, 0, 1);
            // Two stones share one spot; the light one covers the dark one once the target is
            // reached.
            Add(Stone(Colors.Of(0x8A6BD0)).At(x - 10, 177), Stone(Colors.Of(0xFFF6D8)).At(x - 10, 177).ShowWhile(() => popUp.ShownPoints >= chest.TargetPoint));
            // Half the button's width of 110 is taken off to centre it on x.
            Add(new DailyQuestRewardButton(chest, popUp).At(x - 55, 60));
        }
    }

    /// <summary>Points fly here.</summary>
    public Image Token { get; } = new(Icons.QuestPoint, 134);

    private static Panel Stone(SKColor inColor) => new Panel(size => new BoxPaint(size, 10, inColor, Colors.Ink, 4)).Sized(20, 20);

    /// <param name="isGliding">Instead of being there at once.</param>
    public void Show(int inPoints, bool isGliding)
    {
        tokenPointValue.Text = $"{inPoints}";
        // LENGTH / GAUGE corrects for the longer bar: 50 of 100 fills 345 of 710, which ends at
        // 537, right at that chest. From the highest target on the bar is full.
        float fill = inPoints >= most ? 1 : inPoints / (float)most * LENGTH / GAUGE;
        // A glide still running is brought to its end first, so the new one starts from a settled
        // value.
        tokenGauge.StopTweens(isCompleting: true);
        if (isGliding) tokenGauge.FillTo(fill, 0.2f);
        else tokenGauge.Reset(fill);
    }
}
