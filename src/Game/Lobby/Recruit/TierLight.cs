using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A small light that tells by its colour how rare the thing is that it brings.</summary>
public sealed class TierLight(int tier) : Node
{
    private readonly SKColor color = Shade.Grade(tier + 1).Top;

    public StreakStyle Trail => new(16 + 4 * tier, color.At(0.8f), Colors.White.At(0.8f), 0.22f);

    protected override void OnDraw(Painter inPainter) => new Spark(new Vector2(90 + 14 * tier), color).DrawWith(inPainter);

    private sealed record Spark(Vector2 Size, SKColor Color) : Paint(Size)
    {
        protected override float Overhang => Size.X / 2;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.Glow(default, Size.X / 2, Color);
            inCanvas.FillCircle(default, Size.X * 0.13f, Colors.White);
        }
    }
}
