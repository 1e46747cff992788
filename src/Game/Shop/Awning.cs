/*
 * Draws the striped cloth that hangs over the shop's scroll view. As the goods scroll, LobbyUIShop
 * sets Rolled and calls Stir; each update then lets the swing die away, and each draw makes a
 * Cloth for the present roof height. Rolling up changes just the drawing, as the widget keeps its
 * height of 160.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shop;

/// <summary>The striped roof of the stall. It rolls up a little when the goods below are looked through.</summary>
public sealed class Awning : Widget
{
    private const int STRIPES = 9;
    private const float OPEN = 96, ROLLED = 40, SCALLOP = 64, RESTING = 0.9f, SWING = 3;

    private float stirred;

    public Awning() => (Width, Height) = (1080, OPEN + SCALLOP);

    /// <summary>Where it hangs.</summary>
    public required float Top { get; init; }

    /// <summary>The wind of the goods moving below; the cloth comes to rest after it.</summary>
    public void Stir() => stirred = RESTING;

    /// <summary>From 0, open, to 1.</summary>
    public float Rolled { get; set; }

    protected override void OnUpdate()
    {
        stirred = MathF.Max(0, stirred - Clock.UnscaledDelta);
        // The sine loses its sign, so the cloth is lifted and never drops below Top: by 3 units at
        // most, less as stirred runs out, and by nothing at 0.
        Position = Position with { Y = Top - SWING * stirred / RESTING * MathF.Abs(MathF.Sin(stirred * 11)) };
    }

    /// <summary>
    /// Half rolled, the roof is 96 - 56 * 0.5 = 68 high. Rounding gives close values of Rolled the
    /// same Cloth.
    /// </summary>
    protected override void OnDraw(Painter inPainter) => new Cloth(MathF.Round(OPEN + (ROLLED - OPEN) * Rolled)).DrawWith(inPainter);

    private sealed record Cloth(float Roof) : Paint(new Vector2(1080, Roof + SCALLOP))
    {
        private const float LEFT = -14, WIDTH = 1108f / STRIPES, NARROW = 1041.6f / STRIPES;

        protected override float Overhang => 20;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(SKRect.Create(LEFT, Roof + 14, 1108, 42), 20, Colors.Night.At(0.28f));
            for (int i = 0; i < STRIPES; i++)
            {
                Shade cloth = Colors.Of(i % 2 == 0 ? 0xF0506Eu : 0xFFF3E2u);
                float top = 19.2f + i * NARROW, low = LEFT + i * WIDTH;
                // The straight 12.3 and the arc's 51.7 add up to SCALLOP. Invariant keeps a
                // decimal comma of the player's language out of the path.
                string scallop = FormattableString.Invariant($"M{low} {Roof}h{WIDTH}v12.3a{WIDTH / 2} 51.7 0 0 1-{WIDTH} 0Z");
                inCanvas.FillPath(FormattableString.Invariant($"M{top} 0H{top + NARROW}L{low + WIDTH} {Roof}H{low}Z"), cloth);
                inCanvas.FillPath(scallop, cloth);
                inCanvas.FillPath(scallop, Colors.Ink.At(0.13f));
                inCanvas.StrokePath(FormattableString.Invariant($"M{low + WIDTH} {Roof + 12.3f}a{WIDTH / 2} 51.7 0 0 1-{WIDTH} 0"), Colors.Ink, 5);
            }
            inCanvas.FillPath(FormattableString.Invariant($"M19 0H1061L1072 {Roof * 0.34f}H8Z"), Colors.White.At(0.16f));
            inCanvas.StrokePath(FormattableString.Invariant($"M{LEFT} {Roof + 12}V{Roof}L19 0H1061L1094 {Roof}v12"), Colors.Ink, 5);
            inCanvas.StrokePath(FormattableString.Invariant($"M{LEFT} {Roof}h1108"), Colors.Ink.At(0.35f), 4);
        }
    }
}
