namespace Fair.Game.Startup;

/// <summary>A tap anywhere starts the game: with the first battle for a new player, in the lobby for everyone else.</summary>
[Screen(eSceneTaskType.TITLE_COMPLETE, Layer = 2)]
public sealed class TitleUIComplete : UIBase
{
    private const int FIRST_BATTLE = 1;

    private readonly Label text = new(Texts.PressToStart, Lettering.Title);
    private bool isClicked;

    public TitleUIComplete() => Add(
        new ScreenBox(eScreenPart.Whole) { new TouchArea("Start") { OnClick = OnTouchComplete }.Filling() },
        new ScreenBox { text.Anchored(eAlign.Center, eAlign.End, 0, -180) });

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        isClicked = !IsActive;
    }

    protected override void OnShow() => text.ScaleFrom(0.7f, Motion.Slow, Ease.Back);

    protected override void OnUpdate() => text.Alpha = 0.9f + 0.1f * MathF.Cos((float)Clock.RealTime * 3.2f);

    /// <summary>Only the first tap counts.</summary>
    private void OnTouchComplete()
    {
        if (isClicked) return;
        isClicked = true;
        var target = ContentsPartSystem.Instance.Tutorial.CheckActiveTutorial(FIRST_BATTLE) ? eSceneType.BATTLE : eSceneType.LOBBY;
        ScenebaseSystem.MoveSceneAsync(target).Forget("the way into the fair");
    }
}
