/*
 * Draws a large button for an on/off setting and mirrors the state that the isOn function gives.
 * It does not change the setting itself: the owner's OnClick does that, and the knob, the light,
 * the strike and the background take their look from isOn.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>A setting that is switched by pressing its whole field; off, it is grey and struck out.</summary>
public sealed class SettingField : Button
{
    private static readonly Shade grey = Shade.Of(0x9E97AE, 0x756D89);

    private readonly Func<bool> isOn;
    private readonly Image image;
    private readonly FairToggle knob;

    public SettingField(string icon, string text, Func<bool> isOn)
    {
        this.isOn = isOn;
        this.Sized(460, 232);
        // The knob only displays the state and is not touchable, so that a press on it counts for
        // the whole field.
        Add(
            PaperPage.Light(120, 116, 112, Colors.Lantern.At(0.35f)).ShowWhile(isOn),
            (image = new Image(icon, 140)).At(50, 46),
            new Panel(static size => new Strike(size)).At(100, 62, 100, 108).ShowWhile(() => !isOn()),
            new Label(text, Lettering.Name).At(212, 44, 228, 64),
            (knob = new FairToggle(isOn()) { IsTouchable = false }).At(264, 122));
        // Sets the knob and fades the picture to half when isOn gives a new value.
        this.Follow(isOn, static (field, on) => (field.knob.IsOn, field.image.Alpha) = (on, on ? 1 : 0.5f));
    }

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 44, isOn() ? Shade.Panel : grey, State == eButtonState.Hovered ? Colors.Glow : Colors.Ink).DrawWith(inPainter);

    private sealed record Strike(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // The same line twice: the wide dark one shows 6 on either side of the narrow one and
            // makes its outline.
            inCanvas.StrokePath("M0 104L100 4", Colors.Ink, 22);
            inCanvas.StrokePath("M0 104L100 4", Colors.TooLittle, 10);
        }
    }
}
