namespace Fair.Game.Battle.Hud;

/// <summary>Shows something only while it is held down.</summary>
public sealed class HoldButton : FairButton
{
    private readonly Action<bool> show;
    private bool isHeld;

    /// <param name="inShow">Told true when it is pressed, and false when it is let go or hidden.</param>
    public HoldButton(eButtonKind kind, Action<bool> inShow, string? text = null, string? icon = null, TextStyle? style = null, float iconSize = 56) : base(kind, text, icon, style, iconSize)
    {
        (show, IsSilent) = (inShow, true);
        OnPress = _ => Hold(true);
        OnRelease = _ => Hold(false);
    }

    public override bool IsInviting => IsEnabled;

    protected override void OnHide()
    {
        base.OnHide();
        Hold(false);
    }

    private void Hold(bool isOn)
    {
        if (isHeld == isOn) return;
        isHeld = isOn;
        ScenebaseSystem.CurrentScene?.Vibrate(isHeavy: isOn);
        ScenebaseSystem.CurrentScene?.SoundSystem.PlaySFX(isOn ? "ingame_ui_enemy_lookon" : "ingame_ui_enemy_lookoff");
        show(isOn);
    }
}
