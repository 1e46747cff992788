using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Keeps everything in it as one picture. For what stands still but costs much in every frame, like photographs glued in a little askew.
/// </summary>
public sealed class Still : Widget
{
    private object key = new();

    /// <summary>How far shadows and marks reach out of its box.</summary>
    public float Overhang { get; init; } = 24;

    /// <summary>To call when something in it has changed.</summary>
    public void Renew() => key = new object();

    protected override void DrawInside(Painter inPainter) =>
        inPainter.DrawKept(key, new SKRect(-Overhang, -Overhang, Size.X + Overhang, Size.Y + Overhang), base.DrawInside);
}
