namespace Fair.Game.Lobby;

/// <summary>A place of the lobby fades into the next one.</summary>
[Screen(eSceneType.LOBBY, Layer = 20)]
public sealed class ScreenChange : UIBase
{
    private readonly Farewell farewell = new() { IsActive = false };
    private UIBase[] shown = [];
    private eSceneTaskType last;

    public ScreenChange() => Add(farewell);

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        bool isChanged = last is not (eSceneTaskType.NONE or eSceneTaskType.LOBBY_INIT) && last != inCurrentViewType;
        var before = shown;
        shown = [.. Parent!.Children.OfType<UIBase>().Where(screen => screen != this && screen.IsActive)];
        last = inCurrentViewType;
        if (isChanged) farewell.To([.. before.Except(shown)]);
    }

    /// <summary>What was just left, as the player last saw it. It can no longer be touched.</summary>
    private sealed class Farewell : Node
    {
        private UIBase[] screens = [];

        public void To(UIBase[] inScreens)
        {
            this.StopTweens();
            (screens, IsActive, Alpha) = (inScreens, true, 1);
            this.FadeTo(0, Motion.Normal, Ease.Out).Then(() => (screens, IsActive) = ([], false));
        }

        protected override void OnDraw(Painter inPainter)
        {
            foreach (var screen in screens)
                if (!screen.IsDestroyed) screen.DrawAsItWas(inPainter);
        }
    }
}
