/*
 * Compares squared distances on the field, which spares a square root.
 */
using System.Numerics;

namespace Fair.Engine;

public sealed class CircleBody(float inRadius) : Body
{
    public float Radius { get; set; } = inRadius;

    /// <summary>As large as the nodes above make it.</summary>
    public float WorldRadius => Radius * MathF.Sqrt(MathF.Abs(WorldMatrix.GetDeterminant()));

    public override bool Reaches(Vector2 inCentre, float inRadius)
    {
        // Radii 2 and 3 still touch at distance 5, since 25 equals 25.
        float reach = WorldRadius + inRadius;
        return Vector2.DistanceSquared(inCentre, WorldPosition) <= reach * reach;
    }
}
