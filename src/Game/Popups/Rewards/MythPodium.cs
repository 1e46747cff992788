/*
 * Draws a round podium from three ovals laid over each other: shadow, dark side and bright top.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>The round stage on which a myth appears.</summary>
public sealed class MythPodium : Widget
{
    public MythPodium() => (Width, Height) = (720, 230);

    protected override void OnDraw(Painter inPainter) => new Disc(Size).DrawWith(inPainter);

    private sealed record Disc(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // From the lowest to the highest, with centres at 134, 116 and 100, so each leaves a
            // lower rim of the one beneath it in view.
            inCanvas.FillPath(Oval(360, 134, 360, 92), Colors.Night.At(0.45f));
            inCanvas.FillPath(Oval(360, 116, 350, 88), Colors.Of(0xA82450), Colors.Ink, 7);
            inCanvas.FillPath(Oval(360, 100, 350, 82), Colors.Of(0xFF7F8C), Colors.Ink, 7);
        }

        /// <summary>
        /// Two half arcs, there and back, make the closed oval: 360, 100, 350, 82 gives a start at
        /// 10 100, then arcs of 700 and -700. Invariant formatting keeps a decimal comma of the
        /// player's language out of the path.
        /// </summary>
        private static string Oval(float inX, float inY, float inWidth, float inHeight) => FormattableString.Invariant(
            $"M{inX - inWidth} {inY}a{inWidth} {inHeight} 0 1 0 {2 * inWidth} 0a{inWidth} {inHeight} 0 1 0 {-2 * inWidth} 0Z");
    }
}
