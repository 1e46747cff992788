/*
 * Clamps the circle's centre to the box in local measures, then compares distances on the field,
 * where the radius counts.
 */
using System.Numerics;

namespace Fair.Engine;

/// <summary>A box around its place; it turns with its node.</summary>
public sealed class BoxBody(Vector2 inSize) : Body
{
    public override bool Reaches(Vector2 inCentre, float inRadius)
    {
        var matrix = WorldMatrix;
        // A box scaled to nothing has no inverse and touches nothing.
        if (!Matrix3x2.Invert(matrix, out var inverse)) return false;
        var centre = Vector2.Transform(inCentre, inverse);
        var nearest = Vector2.Clamp(centre, -inSize / 2, inSize / 2);
        return Vector2.DistanceSquared(inCentre, Vector2.Transform(nearest, matrix)) <= inRadius * inRadius;
    }
}
