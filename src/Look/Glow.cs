using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A soft round light. It is painted small and stretched: nobody sees the difference, and large ones would fill the memory.</summary>
public sealed class Glow(SKColor color) : Widget
{
    private readonly Light light = new(color);

    protected override void OnDraw(Painter inPainter) => light.DrawOver(inPainter, Size.Box());

    private sealed record Light(SKColor Color) : Paint(new Vector2(160))
    {
        protected override float Overhang => 0;

        public void DrawOver(Painter inPainter, SKRect inTo) => inPainter.DrawSliced(this, Box, Box, inTo, Draw);

        protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(Size / 2, Size.X / 2, Color);
    }
}
