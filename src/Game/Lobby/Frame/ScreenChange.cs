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
        bool isBare = Scene.PopupSystem is { CurrentPopup: null, CurrentAddPopup: null } && !Scene.TutorialSystem.IsPageShown;
        if (isChanged) farewell.To([.. before.Except(shown)], isBare);
    }

    /// <summary>What was just left, as the player last saw it. It can no longer be touched.</summary>
    private sealed class Farewell : Node
    {
        private UIBase[] screens = [];
        private bool isBare;

        /// <param name="isBare">Nothing lay over them, so the whole last frame is what was left.</param>
        public void To(UIBase[] inScreens, bool isBare)
        {
            this.StopTweens();
            (screens, this.isBare, IsActive, Alpha) = (inScreens, isBare, true, 1);
            this.FadeTo(0, Motion.Normal, Ease.Out).Then(() => (screens, IsActive) = ([], false));
        }

        protected override void OnDraw(Painter inPainter)
        {
            if (isBare && inPainter.DrawLastFrame(screens)) return;
            foreach (var screen in screens)
                if (!screen.IsDestroyed) screen.DrawAsItWas(inPainter);
        }
    }
}
