using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Where a list goes on below its window, it fades into the ground.</summary>
public sealed class ScrollEdge : Widget
{
    private const float HEIGHT = 80;

    /// <summary>It may end where the paper does.</summary>
    private const float ROUND = 48;

    private readonly ScrollView list;
    private readonly SKColor ground;

    public ScrollEdge(ScrollView list, SKColor ground)
    {
        (this.list, this.ground) = (list, ground);
        (AlignX, AlignY, Height) = (eAlign.Fill, eAlign.End, HEIGHT);
    }

    /// <summary>A list together with its edge.</summary>
    public static Overlay Of(ScrollView inList, SKColor inGround, float inHeight = HEIGHT) => new() { inList.Filling(), new ScrollEdge(inList, inGround) { Height = inHeight } };

    protected override void OnUpdate() => Alpha = Math.Clamp((list.Longest - list.Offset) / Size.Y, 0, 1);

    protected override void OnDraw(Painter inPainter) => new Fade(Size, ground).DrawWith(inPainter);

    private sealed record Fade(Vector2 Size, SKColor Ground) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillBox(Box, ROUND, new Shade(Ground.WithAlpha(0), Ground));
    }
}
