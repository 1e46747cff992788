using System.Numerics;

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
        float x = 4 + (Size.X - KNOB - 8) * Ease.Out.At(place);
        inPainter.Push(Matrix3x2.CreateTranslation(x, 4), 1);
        new BoxPaint(new Vector2(KNOB), KNOB / 2, Shade.Cream, Colors.Ink, Shadow: 3).DrawWith(inPainter);
        inPainter.Pop();
    }
}
