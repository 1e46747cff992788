/*
 * Shows the wheel's rules in a popup: a WheelRules wish opens the frame with title and help text.
 */
namespace Fair.Game.Events;

/// <summary>How the wheel works.</summary>
public sealed record WheelRules : PopupWish;

[Popup(ePopupType.LOBBY_SPIN_WHEEL_GUIDE)]
public sealed class SpinWheelGuidePopUp : PopupBase<WheelRules>
{
    public SpinWheelGuidePopUp() => Content = new RulesFrame(Texts.WheelTitle, Texts.WheelHelp) { OnClose = Close };
}
