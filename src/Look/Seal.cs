/*
 * Paints a jagged star with a dashed ring inside it and holds a label, whose style depends on
 * whether the seal is larger than 120.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A jagged seal with a figure in it, such as how much more a bundle is worth.</summary>
public sealed class Seal : Overlay
{
    private const int TEETH = 16;

    public Seal(string text, float size = 136)
    {
        (Width, Height) = (size, size);
        Add(new Label(text, size > 120 ? Lettering.Button : Lettering.Small) { Width = size - 28 });
    }

    protected override void OnDraw(Painter inPainter) => new Wax(Size).DrawWith(inPainter);

    private sealed record Wax(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            float far = Size.X / 2, near = 0.84f * far;
            // 32 corners, 11.25 degrees apart, alternate between tip and notch, starting with a
            // tip on the right: at 136 they lie 68 and 57.12 from the middle.
            var corners = Enumerable.Range(0, 2 * TEETH).Select(i => Size / 2 + (i % 2 == 0 ? far : near) * new Vector2(MathF.Cos(i * MathF.PI / TEETH), MathF.Sin(i * MathF.PI / TEETH)));
            // The invariant culture keeps a point in the decimals; a comma would split one
            // coordinate into two numbers.
            inCanvas.FillPath("M" + string.Join('L', corners.Select(static corner => FormattableString.Invariant($"{corner.X:0.#} {corner.Y:0.#}")))
                + "Z", Shade.Of(0xFF9C93, 0xE8314F), Colors.Ink, 5);
            using var stitches = SKPathEffect.CreateDash([9, 8], 0);
            using var thread = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 3, Color = Colors.White.At(0.6f), PathEffect = stitches };
            // 0.72 is less than the notches' 0.84, so the stitches stay within the wax.
            inCanvas.DrawCircle(far, far, 0.72f * far, thread);
        }
    }
}
