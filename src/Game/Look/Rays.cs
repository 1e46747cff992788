/*
 * Paints a wheel of fading light rays and turns it a little each frame. OnUpdate advances the
 * angle, OnDraw hands size and colour to Light, and Light fills the outline that Star builds.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Light that turns slowly behind a prize.</summary>
public sealed class Rays : Widget
{
    private readonly SKColor color;

    public Rays(float size = 1400, SKColor? color = null)
    {
        this.color = color ?? Colors.Of(0xFFE9A8).At(0.16f);
        Width = Height = size;
    }

    /// <summary>Degrees a second.</summary>
    public float Speed { get; set; } = 6;

    /// <summary>The outline of such rays, for those who paint them into something else.</summary>
    internal static SKPath Star(Vector2 inCenter, float inRadius, int inRays)
    {
        // Each ray is a closed wedge from the centre. The path belongs to the caller, who must
        // dispose of it.
        using var path = new SKPathBuilder();
        var round = SKRect.Create(inCenter.X - inRadius, inCenter.Y - inRadius, 2 * inRadius, 2 * inRadius);
        for (int i = 0; i < inRays; i++)
        {
            path.MoveTo(inCenter.X, inCenter.Y);
            // A ray is as wide as the gap after it: with 18 rays one starts every 20 degrees and
            // sweeps 10.
            path.ArcTo(round, i * 360f / inRays, 180f / inRays, false);
            path.Close();
        }
        return path.Detach();
    }

    /// <summary>
    /// Unscaled time keeps the turn independent of the game's speed; the remainder keeps the angle
    /// below a full turn.
    /// </summary>
    protected override void OnUpdate() => Rotation = (Rotation + Speed * Clock.UnscaledDelta) % 360;

    protected override void OnDraw(Painter inPainter) => new Light(Size, color).DrawWith(inPainter);

    private sealed record Light(Vector2 Size, SKColor Color) : Paint(Size)
    {
        private const int RAYS = 18;

        protected override float Overhang => 0;

        protected override void Draw(SKCanvas inCanvas)
        {
            float radius = Size.X / 2;
            using var rays = Star(Size / 2, radius, RAYS);
            // Full colour up to half the radius, then fading to nothing at the rim, so the rays
            // have no hard ends.
            using var light = SKShader.CreateRadialGradient(new SKPoint(radius, radius), radius, [Color, Color, Color.WithAlpha(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = light };
            inCanvas.DrawPath(rays, paint);
        }
    }
}
