using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>Three beams that swing a little over the ring.</summary>
internal sealed class Spotlights : Node
{
    private static readonly (float X, Beam Beam)[] beams = [(60, new(38, 298)), (1020, new(-298, -38)), (540, new(-190, 190))];

    protected override void OnDraw(Painter inPainter)
    {
        for (int i = 0; i < beams.Length; i++)
        {
            float swing = 3 * MathF.Sin((float)Clock.RealTime * MathF.Tau / 4 + i * 2);
            inPainter.Push(Matrix3x2.CreateRotation(swing * MathF.PI / 180) * Matrix3x2.CreateTranslation(beams[i].X, 120), 1);
            beams[i].Beam.DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    /// <summary>From where it hangs down to the floor.</summary>
    private sealed record Beam(float Left, float Right) : Paint(new Vector2(1))
    {
        protected override float Overhang => 780;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillPath(
            FormattableString.Invariant($"M-24 0H24L{Right} 760H{Left}Z"), new Shade(Colors.Glow.At(0.5f), Colors.Glow.At(0.12f)));
    }
}
