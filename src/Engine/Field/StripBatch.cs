using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Builds bands with soft edges out of triangles. Each point of a band is a row of four corners across it: clear, full, full, clear.
/// </summary>
internal sealed class StripBatch
{
    private const int ROW = 4;
    private const int MOST_ROWS = 1024;
    private const float SOFT_FROM = 0.72f;

    private static readonly float[] across = [-1, -SOFT_FROM, SOFT_FROM, 1];

    private readonly SKPoint[] corners = new SKPoint[MOST_ROWS * ROW];
    private readonly SKColor[] colors = new SKColor[MOST_ROWS * ROW];
    private readonly ushort[] triangles = new ushort[MOST_ROWS * (ROW - 1) * 6];
    private readonly SKPaint paint = new() { Color = SKColors.White };
    private int rows;
    private int used;

    public void Add(Streak inStreak, float inWidth, SKColor inColor)
    {
        var points = inStreak.Points;
        if (points.Count < 2 || rows + points.Count > MOST_ROWS) return;
        for (int i = 0; i < points.Count; i++)
        {
            var way = points[Math.Min(i + 1, points.Count - 1)].Place - points[Math.Max(i - 1, 0)].Place;
            var side = way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new Vector2(-way.Y, way.X));
            float share = inStreak.Style.IsTapered ? i / (points.Count - 1f) : 1;
            AddRow(points[i].Place, side * (inWidth / 2 * share), inColor.WithAlpha((byte)(inColor.Alpha * inStreak.Alpha * share)), i > 0);
        }
    }

    public void Draw(Painter inPainter)
    {
        if (rows == 0) return;
        Array.Clear(triangles, used, triangles.Length - used);
        using var shape = SKVertices.CreateCopy(SKVertexMode.Triangles, corners, null, colors, triangles);
        paint.Color = SKColors.White.WithAlpha((byte)(inPainter.Alpha * 255));
        inPainter.Canvas.DrawVertices(shape, SKBlendMode.Modulate, paint);
        rows = used = 0;
    }

    private void AddRow(Vector2 inPlace, Vector2 inSide, SKColor inColor, bool isJoined)
    {
        int first = rows++ * ROW;
        for (int i = 0; i < ROW; i++)
        {
            corners[first + i] = (inPlace + inSide * across[i]).ToSkia();
            colors[first + i] = i is 0 or ROW - 1 ? inColor.WithAlpha(0) : inColor;
        }
        if (!isJoined) return;
        for (int i = first; i < first + ROW - 1; i++)
        {
            ReadOnlySpan<int> two = [i - ROW, i - ROW + 1, i, i - ROW + 1, i + 1, i];
            foreach (int corner in two) triangles[used++] = (ushort)corner;
        }
    }
}
