/*
 * Draws an arrow head, up or down, by stroking one path twice: 22 wide in ink, then 10 in white,
 * which leaves an ink rim of 6.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>Larger, or smaller.</summary>
public sealed class Chevron : Panel
{
    public Chevron(bool isUp) : base(size => new Stroke(size, isUp)) => this.Sized(60, 60);

    private sealed record Stroke(Vector2 Size, bool IsUp) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            string shape = IsUp ? "M10 40l20-22 20 22" : "M10 20l20 22 20-22";
            inCanvas.StrokePath(shape, Colors.Ink, 22);
            inCanvas.StrokePath(shape, Colors.White, 10);
        }
    }
}
