/*
 * Paints a star of rays over a soft glow in the colour of a tier, and swells and shrinks it on
 * each update. The painting itself depends on nothing but the tier.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>The light behind something rare, which breathes.</summary>
public sealed class TierHalo : Widget
{
    private readonly HaloPaint paint;

    public TierHalo(int tier)
    {
        paint = new HaloPaint(tier);
        // Half of 200 is 100, so the middle lies at (55, 65), which is the centre of a PickUpItem
        // of 110 by 130.
        this.At(-45, -35, 200, 200);
    }

    /// <summary>
    /// Swings between 0.92 and 1.08 of full size.
    /// </summary>
    protected override void OnUpdate() => Scale = new Vector2(1 + 0.08f * MathF.Sin((float)Clock.RealTime * 4));

    protected override void OnDraw(Painter inPainter) => paint.DrawWith(inPainter);

    private sealed record HaloPaint(int Tier) : Paint(new Vector2(200))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            var color = Shade.Grade(Tier + 1).Top;
            using var rays = Rays.Star(Size / 2, 30, 100, 10);
            using var light = SKShader.CreateRadialGradient(new SKPoint(100, 100), 100, [color.At(0.9f), color.WithAlpha(0)], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = light };
            inCanvas.DrawPath(rays, paint);
            inCanvas.Glow(Size / 2, 96, color.At(0.9f));
        }
    }
}
