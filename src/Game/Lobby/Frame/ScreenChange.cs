namespace Fair.Game.Lobby;

/// <summary>A new place of the lobby comes out of the dark instead of at one blow.</summary>
[Screen(eSceneType.LOBBY, Layer = 20)]
public sealed class ScreenChange : UIBase
{
    private readonly Dimming dark = new(0.72f) { IsTouchable = false, IsActive = false };
    private eSceneTaskType last;

    public ScreenChange() => Add(dark);

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        bool isChanged = last is not (eSceneTaskType.NONE or eSceneTaskType.LOBBY_INIT) && last != inCurrentViewType;
        last = inCurrentViewType;
        if (!isChanged) return;
        dark.StopTweens();
        (dark.IsActive, dark.Alpha) = (true, 1);
        dark.FadeTo(0, Motion.Normal, Ease.Out).Then(() => dark.IsActive = false);
    }
}
