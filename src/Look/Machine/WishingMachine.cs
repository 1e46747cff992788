/*
 * Sets six reels and a crest icon on the body that MachinePaint draws. The reels share one list of
 * symbols, each starting one further along it, and callers spin and stop them through Reels. This
 * widget itself only chooses the body's tier and beat.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The machine with its six reels. What belongs below the reels is added to it.</summary>
public sealed class WishingMachine : Overlay
{
    private const double BEAT_SECONDS = 0.45;

    private static readonly Vector2 wellCorner = new(42, 74);

    public WishingMachine(IList<string> symbols) : base(align: eAlign.Start)
    {
        (Width, Height) = (1036, 470);
        // Reels are 152 wide, so 8 stays between them. The last ends at 994, leaving 12 to the
        // well's edge as on the left.
        Reels = [.. Enumerable.Range(0, 6).Select(i => new Reel(symbols, i).At(wellCorner.X + 160 * i, wellCorner.Y))];
        Add(Reels);
        Add(new Image(Icons.ReelLucky, 94).At(471, -39));
    }

    public eMachineTier Tier { get; set; } = eMachineTier.Brass;

    public Reel[] Reels { get; }

    /// <summary>The bulbs change places while something is going on.</summary>
    public bool IsLively { get; set; }

    protected override void OnDraw(Painter inPainter)
    {
        // Twelve divides by 2, 3 and 4, the lengths of the bulb patterns, so the wrap makes no
        // jump.
        int beat = IsLively ? (int)(Clock.RealTime / BEAT_SECONDS) % 12 : 0;
        new MachinePaint(Tier, beat).DrawWith(inPainter);
        new CrestGlow().DrawWith(inPainter);
    }

    private sealed record CrestGlow() : Paint(new Vector2(140))
    {
        /// <summary>
        /// Centred on the glow at (518, 8), which is also the icon's middle; move all three
        /// together.
        /// </summary>
        protected override SKRect Bounds => Box.Moved(448, -62);

        protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(new Vector2(518, 8), 70, Colors.Of(0xFFE9A0).At(0.8f));
    }
}
