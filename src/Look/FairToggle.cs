using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A switch whose knob slides to the mint side when it is on.</summary>
public sealed class FairToggle : Toggle
{
    private const float KNOB = 56;
    private float place;

    public FairToggle(bool isOn = false)
    {
        (Width, Height, Reach) = (124, 64, 16);
        IsOn = isOn;
        place = isOn ? 1 : 0;
    }

    protected override void OnUpdate()
    {
        float step = Clock.UnscaledDelta / Motion.Quick;
        place = IsOn ? MathF.Min(1, place + step) : MathF.Max(0, place - step);
    }

    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, 32, IsOn ? Shade.Mint : Shade.Off, Colors.Ink).DrawWith(inPainter);
        new Sign(Size, IsOn).DrawWith(inPainter);
        float x = 4 + (Size.X - KNOB - 8) * Ease.Out.At(place);
        inPainter.Push(Matrix3x2.CreateTranslation(x, 4), 1);
        new BoxPaint(new Vector2(KNOB), KNOB / 2, Shade.Cream, Colors.Ink, Shadow: 3).DrawWith(inPainter);
        inPainter.Pop();
    }

    /// <summary>A tick or a cross on the side that the knob leaves free.</summary>
    private sealed record Sign(Vector2 Size, bool IsOn) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas) => inCanvas.StrokePath(IsOn ? "M24 33l10 10 18-22" : "M80 22l20 20M100 22l-20 20", Colors.White.At(IsOn ? 1 : 0.8f), 8);
    }
}
