/*
 * Paints what lies in the water around the origin: a stone coloured by its state, or a lily pad
 * when State is null. Both begin with the same two ovals on the water; the pad then returns early,
 * while a stone may get a glow before its side and its top are filled.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>A stepping stone in the pond, by the middle of its top; without a state it is a lily pad.</summary>
internal sealed record LuckyStone(eStepState? State) : Paint(new Vector2(1))
{
    /// <summary>
    /// Indexed by the number of the eStepState: Far, Reached, Next, Claimed. A new or moved state
    /// needs its row here too.
    /// </summary>
    private static readonly (Shade Top, SKColor Side)[] stones =
    [
        (Shade.Of(0xC8C4F0, 0x8E8CD0), Colors.Of(0x5B5F9A)),
        (Shade.Of(0xFFF0A8, 0xFFC24A), Colors.Of(0xC97A2E)),
        (Shade.Of(0xFFF0A8, 0xFFC24A), Colors.Of(0xC97A2E)),
        (Shade.Of(0xB8CBD8, 0x8298B8), Colors.Of(0x5A6F94)),
    ];

    protected override float Overhang => 220;

    protected override void Draw(SKCanvas inCanvas)
    {
        Oval(inCanvas, 26, 152, 48, Colors.Of(0xBFE6FF).At(0.16f));
        Oval(inCanvas, 24, 138, 42, Colors.Of(0x0E2050).At(0.45f));
        if (State is not { } state)
        {
            // Scaled only after the ovals, which keep their size. The outline grows as well: 2.7
            // becomes about 5, as on the stones.
            inCanvas.Scale(1.85f);
            inCanvas.FillPath("M0 0L58-12C74 0 60 22 0 22-60 22-74 2-56-10-36-24 30-24 44-18Z", Colors.Of(0x4FB88A), Colors.Ink, 2.7f);
            inCanvas.StrokePath("M0 0L-52-6M0 0L-30 16M0 0L20 18M0 0L50 8M0 0L-14-18", Colors.Of(0x2F8F78).At(0.7f), 3);
            return;
        }
        if (state is eStepState.Next or eStepState.Reached) inCanvas.Glow(new Vector2(0, -20), 190, Colors.Of(0xFFE08A).At(state == eStepState.Next ? 0.95f : 0.6f));
        var (top, side) = stones[(int)state];
        inCanvas.FillPath("M-122 0C-124 40-60 50 0 50 60 50 124 40 122 0Z", side, Colors.Ink, 5);
        inCanvas.FillPath("M-122 0A122 36 0 0 1 122 0A122 36 0 0 1-122 0Z", top, Colors.Ink, 5);
        inCanvas.StrokePath("M-84-12C-50-24-10-26 16-25", Colors.White.At(0.6f), 7);
    }

    /// <summary>
    /// Two half arcs, since an arc that ends where it starts draws nothing. Invariant, because a
    /// decimal comma would spoil the path.
    /// </summary>
    private static void Oval(SKCanvas inCanvas, float inY, float inX, float inHeight, SKColor inColor) =>
        inCanvas.FillPath(FormattableString.Invariant($"M{-inX} {inY}A{inX} {inHeight} 0 0 1 {inX} {inY}A{inX} {inHeight} 0 0 1{-inX} {inY}Z"), inColor);
}
