using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Colour that comes and goes from top to bottom, over the whole breadth of the window: the ground below a field, the dark behind a bar.</summary>
public sealed class Veil : ScreenBox
{
    private static readonly SKColor plumNight = Colors.Of(0x2A1748);

    private readonly float top;
    private readonly Strip strip;
    private readonly SKPaint rest = new();

    /// <param name="top">Where it begins on the screen; at 0 it begins at the upper edge of the window.</param>
    /// <param name="height">After this its last colour goes on to the lower edge of the window, if it has one.</param>
    public Veil(float top, float height, params (float Place, SKColor Color)[] stops) : base(eScreenPart.Whole) =>
        (this.top, strip) = (top, new Strip(height, stops));

    /// <summary>The dark ground that machines and buttons stand on, rising softly out of the scenery.</summary>
    public static Veil Ground(float top) =>
        new(top, 940, (0, plumNight.WithAlpha(0)), (0.07f, plumNight.At(0.94f)), (0.11f, plumNight), (1, Colors.Night));

    /// <summary>Behind the counters at the upper edge.</summary>
    public static Veil Above(float height = 150) => new(0, height, (0, Colors.Night.At(0.85f)), (0.75f, Colors.Night.At(0.5f)), (1, Colors.Night.WithAlpha(0)));

    protected override void OnDraw(Painter inPainter)
    {
        float from = top == 0 ? 0 : (Size.Y - Stage.Height) / 2 + top;
        float to = from + strip.Size.Y;
        strip.DrawAcross(inPainter, new SKRect(0, from, Size.X, to));
        if (strip.Last.Alpha == 0 || to >= Size.Y) return;
        rest.Color = strip.Last.At(inPainter.Alpha);
        inPainter.Canvas.DrawRect(new SKRect(0, to, Size.X, Size.Y), rest);
    }

    /// <summary>The colours in a narrow strip, which is stretched: a gradient over half the screen in every frame would cost as much as all the rest.</summary>
    private sealed record Strip(float Height, (float Place, SKColor Color)[] Stops) : Paint(new Vector2(12, Height))
    {
        public SKColor Last => Stops[^1].Color;

        public bool Equals(Strip? inOther) => inOther != null && Height == inOther.Height && Stops.AsSpan().SequenceEqual(inOther.Stops);

        public override int GetHashCode() => HashCode.Combine(Height, Stops[0]);

        public void DrawAcross(Painter inPainter, SKRect inTo) =>
            inPainter.DrawSliced(this, Box, new SKRect(4, Height * 0.5f, 8, Height * 0.5f + 1), inTo, Draw);

        protected override void Draw(SKCanvas inCanvas)
        {
            SKColor[] colors = [.. Stops.Select(static stop => stop.Color)];
            float[] places = [.. Stops.Select(static stop => stop.Place)];
            using var shader = SKShader.CreateLinearGradient(default, new SKPoint(0, Height), colors, places, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            inCanvas.DrawRect(Box.Inset(-2), paint);
        }
    }
}
