/*
 * Gives the shared invitation the wheel's place, note, titles and poster; the base class does the
 * opening, countdown and leaving.
 */
using System.Numerics;

namespace Fair.Game.Events;

[Popup(ePopupType.LOBBY_SPIN_WHEEL_INVITE)]
public sealed class SpinWheelInvitePopUp() : RotateEventInvitePopUp<WheelInvitation>(
    eSceneTaskType.LOBBY_SPIN_WHEEL, PlayerPrefDefines.SPIN_WHEEL_INVITE, Texts.WheelInviteNew, Texts.WheelInviteAgain,
    new Poster(new View(), eButtonKind.Sun, "105203-magpie", "105212-porcupine"))
{
    /// <summary>
    /// Without data this is null, and the base closes the popup.
    /// </summary>
    protected override async Task<DateTime?> Check() => (await Events.GetSpinWheelData())?.TargetTime;

    private sealed class View : Node
    {
        public View() => Add(new FairWheel { Position = new Vector2(378, 405), Scale = new Vector2(0.715f) });

        /// <summary>
        /// Larger than the poster's window of 756 by 700, which crops it.
        /// </summary>
        protected override void OnDraw(Painter inPainter) => inPainter.DrawPicture(Pictures.Get("scenery/wheel"), SkiaSharp.SKRect.Create(-86, -330, 928, 1650));
    }
}
