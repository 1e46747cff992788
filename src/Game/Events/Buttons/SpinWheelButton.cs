/*
 * Leads to the spin wheel, with the end time of CurrentSpinWheel deciding whether EventButton
 * shows it.
 */
namespace Fair.Game.Events;

[HomePlace(eHomeSide.Right, 10)]
public sealed class SpinWheelButton : EventButton
{
    public SpinWheelButton() : base(Icons.Wheel, Texts.WheelShort, eSceneTaskType.LOBBY_SPIN_WHEEL, static () => Hub.RotateEvent.CurrentSpinWheel?.TargetTime) =>
        Mark.ShowWhile(static () => Hub.RedDots.SpinWheel);
}
