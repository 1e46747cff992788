/*
 * Turns the points into a table of straight pieces with the distance run up to each, then finds
 * the place that belongs to a share of the whole length. Begin starts the table where the node
 * stands at that moment and runs once before the first Show, so later rounds follow the same way.
 */
using System.Numerics;

namespace Fair.Engine;

/// <summary>Leads a node through points on a Catmull-Rom curve at an even pace.</summary>
internal sealed class PathTrack(float inStart, float inLength, Node node, Vector2[] points, Ease ease) : TweenTrack(inStart, inLength)
{
    private const int PIECES = 16;

    private Vector2[] way = [];
    private float[] distances = [];

    /// <summary>The curve is cut into short straight pieces once; afterwards a distance finds its point.</summary>
    protected override void Begin()
    {
        Vector2[] through = [node.Position, .. points];
        way = new Vector2[points.Length * PIECES + 1];
        distances = new float[way.Length];
        way[0] = through[0];
        for (int i = 1; i < way.Length; i++)
        {
            way[i] = CatmullRom(through, i / (float)PIECES);
            distances[i] = distances[i - 1] + Vector2.Distance(way[i - 1], way[i]);
        }
    }

    protected override void Show(float inShare, bool isForward)
    {
        if (node.IsDestroyed || points.Length == 0) return;
        float distance = ease.At(inShare) * distances[^1];
        int at = Array.BinarySearch(distances, distance);
        // A miss gives the complement of the next larger entry: with distances 0, 3, 7, a distance
        // of 5 finds index 2, halfway along that piece.
        if (at < 0) at = ~at;
        // Index 0 has no piece before it. An ease that swings beyond 0 or 1 prolongs the first or
        // last piece.
        at = Math.Clamp(at, 1, way.Length - 1);
        float piece = distances[at] - distances[at - 1];
        // Points that coincide make a piece of no length, which must not be divided by.
        node.Position = piece <= 0 ? way[at] : way[at - 1] + (way[at] - way[at - 1]) * ((distance - distances[at - 1]) / piece);
    }

    private static Vector2 CatmullRom(Vector2[] inPoints, float inAt)
    {
        // At the last point the index stays on the final stretch, with t = 1.
        int i = Math.Min((int)inAt, inPoints.Length - 2);
        float t = inAt - i;
        Vector2 b = inPoints[i], c = inPoints[i + 1];
        // An end lacks an outer neighbour, so the inner one is mirrored across it.
        var a = i > 0 ? inPoints[i - 1] : b + (b - c);
        var d = i + 2 < inPoints.Length ? inPoints[i + 2] : c + (c - b);
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * (b - c) + d - a) * (t * t * t));
    }
}
