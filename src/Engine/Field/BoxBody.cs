using System.Numerics;

namespace Fair.Engine;

/// <summary>A box around its place; it turns with its node.</summary>
public sealed class BoxBody(Vector2 inSize, int inLayer = 1) : Body(inLayer)
{
    public Vector2 Size { get; set; } = inSize;

    public override bool Reaches(Vector2 inCentre, float inRadius)
    {
        var matrix = WorldMatrix;
        if (!Matrix3x2.Invert(matrix, out var inverse)) return false;
        var centre = Vector2.Transform(inCentre, inverse);
        var nearest = Vector2.Clamp(centre, -Size / 2, Size / 2);
        return Vector2.DistanceSquared(inCentre, Vector2.Transform(nearest, matrix)) <= inRadius * inRadius;
    }

    public override float? Cut(Vector2 inFrom, Vector2 inTo)
    {
        if (!Matrix3x2.Invert(WorldMatrix, out var inverse)) return null;
        var from = Vector2.Transform(inFrom, inverse);
        var way = Vector2.Transform(inTo, inverse) - from;
        float enter = 0, leave = 1;
        for (int axis = 0; axis < 2; axis++)
        {
            float half = Size[axis] / 2;
            if (way[axis] == 0)
            {
                if (MathF.Abs(from[axis]) > half) return null;
                continue;
            }
            float a = (-half - from[axis]) / way[axis], b = (half - from[axis]) / way[axis];
            enter = MathF.Max(enter, MathF.Min(a, b));
            leave = MathF.Min(leave, MathF.Max(a, b));
        }
        return enter <= leave ? enter : null;
    }
}
