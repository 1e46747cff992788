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

    protected override void OnUpdate() => Rotation = (Rotation + Speed * Clock.UnscaledDelta) % 360;

    protected override void OnDraw(Painter inPainter) => new Star(Size, color).DrawWith(inPainter);

    private sealed record Star(Vector2 Size, SKColor Color) : Paint(Size)
    {
        private const int RAYS = 18;

        protected override float Overhang => 0;

        protected override void Draw(SKCanvas inCanvas)
        {
            float radius = Size.X / 2;
            using var path = new SKPathBuilder();
            for (int i = 0; i < RAYS; i++)
            {
                path.MoveTo(radius, radius);
                path.ArcTo(Box, i * 360f / RAYS, 180f / RAYS, false);
                path.Close();
            }
            using var rays = path.Detach();
            using var light = SKShader.CreateRadialGradient(new SKPoint(radius, radius), radius, [Color, Color, Color.WithAlpha(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = light };
            inCanvas.DrawPath(rays, paint);
        }
    }
}
