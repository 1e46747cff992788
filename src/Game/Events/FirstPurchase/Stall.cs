/*
 * Draws the stall in two layers, so that figures can stand between them. Stall itself paints the
 * Back, with wall, posts and glow; Front paints the Roof, with awning and counter, and the lamps
 * over it. The popup adds Stall, then keeper and gift, then Front, and sets Front 88 lower than
 * Stall.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>The badger's stall, seen from the front: what is behind the counter.</summary>
internal sealed class Stall : Widget
{
    public Stall() => (Width, Height) = (1000, 900);

    protected override void OnDraw(Painter inPainter) => new Back().DrawWith(inPainter);

    /// <summary>Awning, lamps and counter, which stand before everybody.</summary>
    public sealed class Front : Widget
    {
        public Front() => (Width, Height) = (1000, 800);

        protected override void OnDraw(Painter inPainter)
        {
            new Roof().DrawWith(inPainter);
            var lamp = Pictures.Get(Icons.Stamina);
            // Half of 84 is taken off, so the lamps are centred on x 110 and 890.
            foreach (float x in (float[])[110, 890]) inPainter.DrawPicture(lamp, SKRect.Create(x - 42, 248, 84, 84));
        }
    }

    private sealed record Back() : Paint(new Vector2(1000, 900))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(SKRect.Create(56, 238, 888, 640), 0, Shade.Of(0x3B2461, 0x6B3F78));
            inCanvas.Glow(new Vector2(520, 628), 400, Colors.Lantern.At(0.85f));
            foreach (float x in (float[])[56, 910])
            {
                inCanvas.FillBox(SKRect.Create(x, 238, 34, 660), 0, Colors.Of(0xB9713C));
                // The light belongs to the lamps of Front: their centre is at 248 + 42 = 290
                // there, and 88 more gives 378 here. Move one and the other must follow.
                inCanvas.Glow(new Vector2(x == 56 ? 110 : 890, 378), 150, Colors.Of(0xFFC05A).At(0.6f));
            }
        }
    }

    private sealed record Roof() : Paint(new Vector2(1000, 800))
    {
        /// <summary>
        /// Nine edges bound eight strips: strip 0 goes from 60 to 170 above and from 20 to 140
        /// below.
        /// </summary>
        private static readonly float[] top = [60, 170, 280, 390, 500, 610, 720, 830, 940], low = [20, 140, 260, 380, 500, 620, 740, 860, 980];

        protected override void Draw(SKCanvas inCanvas)
        {
            for (int i = 0; i < 8; i++)
            {
                var cloth = Colors.Of(i % 2 == 0 ? 0xF0506Eu : 0xFFF3E2u);
                inCanvas.FillPath(FormattableString.Invariant($"M{low[i]} 150L{top[i]} 0H{top[i + 1]}L{low[i + 1]} 150Z"), cloth);
                // The fixed width of 120 is the distance between neighbours in low.
                inCanvas.FillPath(FormattableString.Invariant($"M{low[i]} 150h120v20a60 52 0 0 1-120 0Z"), cloth, Colors.Ink, 5);
            }
            inCanvas.StrokePath("M60 0H940L980 150H20Z", Colors.Ink, 5);
            var counter = SKRect.Create(0, 730, 1000, 70);
            inCanvas.FillBox(counter, 22, Shade.Wood);
            inCanvas.StrokeBox(counter, 22, Colors.Ink, 5);
            inCanvas.FillBox(SKRect.Create(20, 742, 960, 10), 5, Colors.White.At(0.3f));
        }
    }
}
