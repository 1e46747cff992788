namespace Fair.Game.Popups;

/// <summary>A panel that opens over the settings. Opening one closes the other.</summary>
public abstract class LobbySubPopUp : Overlay
{
    private LobbyCommonSettingPopup? basePopUp;

    protected LobbySubPopUp() : base(align: eAlign.Start)
    {
        this.Sized(Stage.Width, Stage.Height);
        Add(new Node { new Dimming(0.66f) }); // as wide as the window, not as this
        IsActive = false;
    }

    public virtual void Activate(LobbyCommonSettingPopup settingPopup)
    {
        settingPopup.CurrentActivePopUp?.Exit();
        basePopUp = settingPopup;
        (settingPopup.CurrentActivePopUp, IsActive) = (this, true);
        this.StopTweens(isCompleting: true);
        this.FadeIn(Motion.Quick);
        foreach (var page in Children.OfType<PaperPage>())
        {
            page.StopTweens(isCompleting: true);
            page.ScaleFrom(Motion.NearlyGrown, Motion.Normal, Ease.Back);
        }
    }

    public virtual void Exit()
    {
        if (basePopUp != null) basePopUp.CurrentActivePopUp = null;
        IsActive = false;
    }
}
