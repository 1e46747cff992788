using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A monster as it looks out of its window: small ones whole, large ones with their upper half.</summary>
public sealed record MonsterPortrait(Picture Figure, Vector2 Size, float Corner) : Paint(Size)
{
    /// <summary>Of the window's height, above which no monster is made larger.</summary>
    private const float MOST = 1.36f, MARGIN = 0.06f;

    protected override void Draw(SKCanvas inCanvas)
    {
        var bounds = Figure.Drawing.Bounds;
        using var cut = new SKRoundRect(Box.Inset(2), Corner);
        inCanvas.ClipRoundRect(cut, antialias: true);
        float scale = MathF.Min(MOST * Size.Y / bounds.Height, 1.16f * Size.X / bounds.Width);
        float top = bounds.Height * scale > Size.Y ? MARGIN * Size.Y : Size.Y - bounds.Height * scale - MARGIN * Size.Y;
        inCanvas.Translate(Size.X / 2 - bounds.MidX * scale, top - bounds.Top * scale);
        inCanvas.Scale(scale);
        Figure.Drawing.Draw(inCanvas);
    }
}
