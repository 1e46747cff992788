using System.Numerics;
using Fair.Game.Look;
using SkiaSharp;

namespace Fair.Game.Shell;

/// <summary>Darkness with one place left in the light, ringed with gold.</summary>
internal sealed class Spotlight : ScreenBox
{
    private const float MARGIN = 14, RADIUS = 36;

    private readonly SKPaint dark = new();
    private readonly SKPaint ring = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 8 };

    public Spotlight() : base(eScreenPart.Whole) => IsTouchable = true;

    /// <summary>In measures of the stage; empty when all is dark.</summary>
    public Area Hole { get; set; }

    public bool IsDark { get; set; } = true;

    public Action? OnTouch { get; set; }

    private Vector2 Corner => Bounds.Corner;

    protected override void HandleClick() => OnTouch?.Invoke();

    protected override void OnDraw(Painter inPainter)
    {
        if (!IsDark) return;
        var canvas = inPainter.Canvas;
        dark.Color = Colors.Night.At(0.72f * inPainter.Alpha);
        if (Hole.Size.X <= 0)
        {
            canvas.DrawRect(Size.Box(), dark);
            return;
        }
        float breath = 3 * MathF.Sin((float)(Clock.RealTime % 1.2 / 1.2) * MathF.Tau);
        var hole = Hole.Grown(MARGIN);
        var box = SKRect.Create(hole.Corner.X - Corner.X, hole.Corner.Y - Corner.Y, hole.Size.X, hole.Size.Y);
        using var light = new SKRoundRect(box, RADIUS);
        canvas.Save();
        canvas.ClipRoundRect(light, SKClipOperation.Difference, antialias: true);
        canvas.DrawRect(Size.Box(), dark);
        canvas.Restore();
        ring.Color = Colors.Gold.At(inPainter.Alpha);
        canvas.DrawRoundRect(box.Inset(-5 - breath), RADIUS + 5, RADIUS + 5, ring);
    }
}
