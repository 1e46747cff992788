using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A whole figure seen through a rounded window, with light behind it.</summary>
/// <param name="Feet">Where it stands, below the upper edge.</param>
public sealed record FigureWindow(Picture Figure, Vector2 Size, float Corner, Shade Ground, float Scale, float Feet) : Paint(Size)
{
    private const float HILL = 0.75f;

    private static readonly SKColor shadow = Colors.Of(0x170D29);

    /// <summary>Ours look right, others left.</summary>
    public bool IsOurs { get; init; }

    /// <summary>Nobody knows it yet.</summary>
    public bool IsShadow { get; init; }

    /// <summary>Soft ground, as in a photograph.</summary>
    public bool HasHill { get; init; }

    /// <summary>Of the ink round it.</summary>
    public float Edge { get; init; }

    /// <summary>Behind the figure.</summary>
    public SKColor Light { get; init; } = Colors.White.At(0.5f);

    protected override void Draw(SKCanvas inCanvas)
    {
        inCanvas.Save();
        Look(inCanvas);
        inCanvas.Restore();
        if (Edge > 0) inCanvas.StrokeBox(Box, Corner, Colors.Ink, Edge);
    }

    private void Look(SKCanvas inCanvas)
    {
        using var window = new SKRoundRect(Box, Corner);
        inCanvas.ClipRoundRect(window, antialias: true);
        inCanvas.FillBox(Box, 0, Ground);
        if (!IsShadow) inCanvas.Glow(new Vector2(Size.X / 2, 0.46f * Size.Y), Size.X / 2, Light);
        if (HasHill && !IsShadow) inCanvas.FillPath(FormattableString.Invariant(
            $"M0 {HILL * Size.Y}q{Size.X / 4} -22 {Size.X / 2} -8t{Size.X / 2} -4V{Size.Y}H0Z"), Colors.Ink.At(0.22f));
        using var dark = SKColorFilter.CreateBlendMode(shadow, SKBlendMode.SrcIn);
        using var layer = new SKPaint { ColorFilter = dark };
        if (IsShadow) inCanvas.SaveLayer(layer);
        inCanvas.Translate(Size.X / 2, Feet);
        inCanvas.Scale(IsOurs ? -Scale : Scale, Scale);
        Figure.Drawing.Draw(inCanvas);
        if (IsShadow) inCanvas.Restore();
    }
}
