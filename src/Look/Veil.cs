using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Colour that comes and goes from top to bottom, over the whole breadth of the window: the ground below a field, the dark behind a bar.</summary>
public sealed class Veil : ScreenBox
{
    private readonly float top;
    private Strip strip;
    private readonly SKPaint rest = new();

    /// <param name="top">Where it begins on the screen; at 0 its first colour goes on to the upper edge of the window.</param>
    /// <param name="height">After this its last colour goes on to the lower edge of the window, if it has one.</param>
    public Veil(float top, float height, params (float Place, SKColor Color)[] stops) : base(eScreenPart.Whole) =>
        (this.top, strip) = (top, new Strip(height, stops));

    /// <summary>The dark ground that machines and buttons stand on, rising softly out of the scenery.</summary>
    public static Veil Ground(float top) =>
        new(top, 940, (0, Colors.Dusk.WithAlpha(0)), (0.07f, Colors.Dusk.At(0.94f)), (0.11f, Colors.Dusk), (1, Colors.Night));

    /// <summary>A meadow on which the light is going out.</summary>
    public static Veil Dusk(float top) => new(top, 940, (0, Colors.Dusk.WithAlpha(0)), (0.05f, Colors.Dusk.At(0.45f)), (1, Colors.Dusk.At(0.45f)));

    /// <summary>Behind the counters at the upper edge.</summary>
    public static Veil Above(float height = 150) => new(0, height, (0, Colors.Night.At(0.85f)), (0.75f, Colors.Night.At(0.5f)), (1, Colors.Night.WithAlpha(0)));

    protected override void OnDraw(Painter inPainter)
    {
        float from = MathF.Round((Size.Y - Stage.Height) / 2 + top);
        float to = from + strip.Size.Y;
        if (strip.Size.X != Size.X) strip = strip with { Size = strip.Size with { X = Size.X } };
        inPainter.Push(Matrix3x2.CreateTranslation(0, from), 1);
        strip.DrawWith(inPainter);
        inPainter.Pop();
        if (top == 0) Fill(strip.First, 0, from);
        Fill(strip.Last, to, Size.Y);

        void Fill(SKColor inColor, float inTop, float inBottom)
        {
            if (inColor.Alpha == 0 || inTop >= inBottom) return;
            rest.Color = inColor.At(inPainter.Alpha);
            inPainter.Canvas.DrawRect(new SKRect(0, inTop, Size.X, inBottom), rest);
        }
    }

    /// <summary>All of it is kept as pixels: to stretch a narrow piece of it, or a gradient in every frame, would cost several times as much.</summary>
    private sealed record Strip(float Height, (float Place, SKColor Color)[] Stops) : Paint(new Vector2(0, Height))
    {
        public SKColor First => Stops[0].Color;

        public SKColor Last => Stops[^1].Color;

        protected override float Overhang => 0;

        public bool Equals(Strip? inOther) => inOther != null && Size == inOther.Size && Stops.AsSpan().SequenceEqual(inOther.Stops);

        public override int GetHashCode() => HashCode.Combine(Size, Stops[0]);

        protected override void Draw(SKCanvas inCanvas)
        {
            using var paint = new SKPaint(); // lines of one colour take a tenth of the time of a gradient
            for (int y = 0; y < Height; y++)
            {
                paint.Color = ColorAt(y / Height);
                inCanvas.DrawRect(SKRect.Create(0, y, Size.X, 1), paint);
            }
        }

        private SKColor ColorAt(float inPlace)
        {
            int next = Array.FindIndex(Stops, stop => stop.Place > inPlace);
            if (next < 0) return Last;
            if (next == 0) return Stops[0].Color;
            var (before, after) = (Stops[next - 1], Stops[next]);
            return before.Color.Towards(after.Color, (inPlace - before.Place) / (after.Place - before.Place));
        }
    }
}
