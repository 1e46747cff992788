using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Colour that comes and goes from top to bottom, over the whole breadth of the window: the ground below a field, the dark behind a bar.</summary>
public sealed class Veil : ScreenBox
{
    private static readonly SKColor plumNight = Colors.Of(0x2A1748);

    private readonly float top, height;
    private readonly SKPaint paint = new();
    private readonly SKColor[] colors;
    private readonly float[] places;

    /// <param name="top">Where it begins on the screen.</param>
    /// <param name="height">After this its last colour goes on to the lower edge of the window, if it has one.</param>
    public Veil(float top, float height, params (float Place, SKColor Color)[] stops) : base(eScreenPart.Whole)
    {
        (this.top, this.height) = (top, height);
        colors = [.. stops.Select(static stop => stop.Color)];
        places = [.. stops.Select(static stop => stop.Place)];
    }

    /// <summary>The dark ground that machines and buttons stand on, rising softly out of the scenery.</summary>
    public static Veil Ground(float top) =>
        new(top, 940, (0, plumNight.WithAlpha(0)), (0.07f, plumNight.At(0.94f)), (0.11f, plumNight), (1, Colors.Night));

    /// <summary>Behind the counters at the upper edge.</summary>
    public static Veil Above(float height = 150) => new(0, height, (0, Colors.Night.At(0.85f)), (0.75f, Colors.Night.At(0.5f)), (1, Colors.Night.WithAlpha(0)));

    protected override void ArrangeContent()
    {
        float from = (Size.Y - Stage.Height) / 2 + top;
        paint.Shader?.Dispose();
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(0, from), new SKPoint(0, from + height), colors, places, SKShaderTileMode.Clamp);
        base.ArrangeContent();
    }

    protected override void OnDraw(Painter inPainter)
    {
        paint.Color = SKColors.Black.At(inPainter.Alpha);
        float from = top == 0 ? 0 : (Size.Y - Stage.Height) / 2 + top;
        inPainter.Canvas.DrawRect(new SKRect(0, from, Size.X, colors[^1].Alpha == 0 ? from + height + (Size.Y - Stage.Height) / 2 : Size.Y), paint);
    }
}
