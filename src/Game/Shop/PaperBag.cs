/*
 * A bag that stays hidden until Take brings it up, lets one thing hop in along a curve and ends
 * with a small squash. The caller awaits Take for the hop; the thing is left at scale 0, not
 * removed.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shop;

/// <summary>What is bought goes into it before it is handed over.</summary>
public sealed class PaperBag : Widget
{
    private const float HOP = 0.3f;

    public PaperBag() => (Width, Height, IsActive) = (170, 200, false);

    /// <summary>The bag comes up from behind the counter, and the thing hops in.</summary>
    public async Task Take(Widget inThing)
    {
        IsActive = true;
        // The squash at the end is not awaited, so it may still run when the next thing comes.
        // Completing it puts the bag back to scale 1 first.
        this.StopTweens(isCompleting: true);
        await this.MoveFrom(Position + new Vector2(0, Size.Y), Motion.Quick, Ease.Back).Done;
        var middle = inThing.Position + inThing.Size / 2;
        var mouth = Position + new Vector2(Size.X / 2, 12);
        // The bend lies two thirds of the way to the mouth and 150 above it: from x 100 to a mouth
        // at 400 it is at 300. Both positions must be in the same coordinates.
        var bend = new Vector2((middle.X + 2 * mouth.X) / 3, mouth.Y - 150);
        await inThing.Over(HOP).MoveAlong([bend - inThing.Size / 2, mouth - inThing.Size / 2], Ease.In).ScaleTo(0.3f, Ease.In).Then(Motion.Instant).ScaleTo(0).Done;
        this.Over(Motion.Instant).ScaleTo(new Vector2(1.14f, 0.88f)).Then(Motion.Quick).ScaleTo(1, Ease.Back);
    }

    protected override void OnDraw(Painter inPainter) => new Bag(Size).DrawWith(inPainter);

    private sealed record Bag(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillPath("M14 14 32 0 48 14 66 0 85 14 104 0 122 14 138 0 156 14 150 40H20Z", Colors.Of(0xB98552), Colors.Ink, 6);
            inCanvas.FillPath("M10 26 26 36 44 24 64 36 85 24 106 36 126 24 144 36 160 26 152 200H18Z", Shade.Of(0xF0C890, 0xD29A5E), Colors.Ink, 6);
            inCanvas.FillPath("M128 34 144 38 157 30 149 197H118Z", Colors.Ink.At(0.14f));
            inCanvas.FillCircle(new Vector2(84, 104), 32, Colors.Of(0xFFF3CF));
            inCanvas.FillPath("M92 78A28 28 0 1 0 110 116 24 24 0 0 1 92 78Z", Colors.Of(0xF5A531));
        }
    }
}
