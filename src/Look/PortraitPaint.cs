using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A figure's head and shoulders, cut to a round or rounded window in the middle of a box.</summary>
/// <param name="Radius">Half the window's width.</param>
/// <param name="Corner">The window's corners; without a number it is round.</param>
public sealed record PortraitPaint(Picture Figure, Vector2 Size, float Radius, float? Corner = null) : Paint(Size)
{
    /// <summary>The middle of a head above the ground.</summary>
    private const float HEAD = 69;

    protected override void Draw(SKCanvas inCanvas)
    {
        var window = Box.Inset(Size.X / 2 - Radius);
        using var cut = new SKRoundRect(window, Corner ?? Radius);
        inCanvas.ClipRoundRect(cut, antialias: true);
        float scale = Radius * 0.0178f;
        inCanvas.Translate(window.MidX, window.MidY + HEAD * scale);
        inCanvas.Scale(-scale, scale);
        Figure.Drawing.Draw(inCanvas);
    }
}
