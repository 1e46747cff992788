/*
 * Gives steps of the title a goal on the gauge. UpdateView starts a count that changes the fill
 * over time, and OnUpdate places the hedgehog by that fill, so the two stay together.
 */
namespace Fair.Game.Startup;

/// <summary>How far the start is: a hedgehog runs along the gauge, and both leave when everything is ready.</summary>
[Screen(eSceneType.TITLE, Layer = 1)]
public sealed class TitleProgress : UIBase
{
    private const float WIDTH = 720, RUNNER = 1.1f;

    private static readonly Dictionary<eSceneTaskType, float> goals = new()
    {
        [eSceneTaskType.TITLE_INIT] = 0.25f,
        [eSceneTaskType.TITLE_APPASYNC] = 0.5f,
        [eSceneTaskType.TITLE_A_LOGIN] = 0.8f,
        [eSceneTaskType.TITLE_GAMEASYNC] = 0.95f,
        [eSceneTaskType.TITLE_COMPLETE] = 1,
    };

    private readonly Gauge gauge = new(Shade.Sun, fill: 0) { Width = WIDTH };
    private readonly FigureStand runner = new("101007-hedgehog", scale: RUNNER);
    private readonly Overlay line;

    public TitleProgress()
    {
        runner.Figure.Play("Walk");
        Add(new ScreenBox
        {
            (line = new Overlay { gauge, runner.Anchored(eAlign.Start, eAlign.End, 0, -30) }).Anchored(eAlign.Center, eAlign.End, 0, -210),
        });
    }

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        // A step without a goal, such as TITLE_M_LOGIN, leaves the gauge as it is.
        if (!goals.TryGetValue(inCurrentViewType, out float goal)) return;
        // An unfinished count would go on writing the fill against the new one, which starts from
        // wherever the gauge is.
        gauge.StopTweens();
        gauge.Count(gauge.Fill, goal, Motion.Normal, fill => gauge.Fill = fill);
        // The delay is as long as the count, so the gauge is full before it fades.
        if (inCurrentViewType == eSceneTaskType.TITLE_COMPLETE) line.FadeOut(Motion.Normal).Delay(Motion.Normal);
    }

    /// <summary>
    /// At half fill X is 360 - 66 = 294.
    /// </summary>
    protected override void OnUpdate() => runner.Position = runner.Position with { X = WIDTH * gauge.Fill - 60 * RUNNER };
}
