using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A round light that fades outwards.</summary>
public sealed record GlowPaint(Vector2 Size, SKColor Color) : Paint(Size)
{
    protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(Size / 2, Size.X / 2, Color);
}
