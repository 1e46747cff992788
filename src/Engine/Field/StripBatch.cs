using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Builds bands with soft edges out of triangles. Each point of a band is a row of four corners across it: clear, full, full, clear.
/// </summary>
public sealed class StripBatch
{
    private const int ROW = 4;
    private const int MOST_ROWS = 1024;
    private const int CAP_ROWS = 4;
    private const float SOFT_FROM = 0.72f;

    private static readonly float[] across = [-1, -SOFT_FROM, SOFT_FROM, 1];

    private readonly Mesh mesh = new(MOST_ROWS * ROW);
    private readonly SKPaint paint = new();
    private bool isBegun;

    /// <summary>A band through these places. Its ends are round, or a tapered one begins thin and clear; one that ends where it began is a ring.</summary>
    public void Add(Painter inPainter, ReadOnlySpan<Vector2> inPlaces, float inWidth, SKColor inColor, bool isTapered = false)
    {
        int needed = inPlaces.Length + 2 * CAP_ROWS;
        if (inPlaces.Length < 2 || needed > MOST_ROWS) return;
        if (!mesh.HasRoomFor(needed * ROW)) Draw(inPainter);
        isBegun = false;
        bool isRing = inPlaces[0] == inPlaces[^1];
        if (!isTapered && !isRing) AddCap(inPlaces[0], inPlaces[0] - inPlaces[1], inWidth, inColor, isFirst: true);
        for (int i = 0; i < inPlaces.Length; i++)
        {
            bool isJoint = isRing && (i == 0 || i == inPlaces.Length - 1);
            var way = isJoint ? inPlaces[1] - inPlaces[^2] : inPlaces[Math.Min(i + 1, inPlaces.Length - 1)] - inPlaces[Math.Max(i - 1, 0)];
            var side = way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new Vector2(-way.Y, way.X));
            float share = isTapered ? i / (inPlaces.Length - 1f) : 1;
            AddRow(inPlaces[i], side * (inWidth / 2 * share), inColor.WithAlpha((byte)(inColor.Alpha * share)));
        }
        if (!isRing) AddCap(inPlaces[^1], inPlaces[^1] - inPlaces[^2], inWidth, inColor, isFirst: false);
    }

    public void Draw(Painter inPainter)
    {
        if (mesh.Corners == 0) return;
        paint.Color = SKColors.White.WithAlpha((byte)(inPainter.Alpha * 255));
        mesh.Draw(inPainter.Canvas, paint);
    }

    /// <summary>A round end. The first one begins at its tip, the last one ends there.</summary>
    private void AddCap(Vector2 inPlace, Vector2 inWay, float inWidth, SKColor inColor, bool isFirst)
    {
        if (inWay == Vector2.Zero) return;
        var tip = Vector2.Normalize(inWay) * (inWidth / 2);
        var side = isFirst ? new Vector2(tip.Y, -tip.X) : new Vector2(-tip.Y, tip.X);
        for (int i = 1; i <= CAP_ROWS; i++)
        {
            float turn = (isFirst ? CAP_ROWS + 1 - i : i) * (MathF.PI / 2 / CAP_ROWS);
            AddRow(inPlace + tip * MathF.Sin(turn), side * MathF.Cos(turn), inColor);
        }
    }

    private void AddRow(Vector2 inPlace, Vector2 inSide, SKColor inColor)
    {
        int first = mesh.Corners;
        for (int i = 0; i < ROW; i++) mesh.AddCorner(inPlace + inSide * across[i], i is 0 or ROW - 1 ? inColor.WithAlpha(0) : inColor);
        for (int i = first; isBegun && i < first + ROW - 1; i++)
        {
            mesh.AddTriangle(i - ROW, i - ROW + 1, i);
            mesh.AddTriangle(i - ROW + 1, i + 1, i);
        }
        isBegun = true;
    }
}
