using System.Numerics;

namespace Fair.Engine;

public sealed class CircleBody(float inRadius, int inLayer = 1) : Body(inLayer)
{
    public float Radius { get; set; } = inRadius;

    /// <summary>As large as the nodes above make it.</summary>
    public float WorldRadius => Radius * MathF.Sqrt(MathF.Abs(WorldMatrix.GetDeterminant()));

    public override bool Reaches(Vector2 inCentre, float inRadius)
    {
        float reach = WorldRadius + inRadius;
        return Vector2.DistanceSquared(inCentre, WorldPosition) <= reach * reach;
    }

    public override float? Cut(Vector2 inFrom, Vector2 inTo)
    {
        float radius = WorldRadius;
        Vector2 way = inTo - inFrom, off = inFrom - WorldPosition;
        float inside = off.LengthSquared() - radius * radius;
        if (inside <= 0) return 0;
        float length = way.LengthSquared(), towards = Vector2.Dot(off, way);
        float root = towards * towards - length * inside;
        if (length == 0 || towards > 0 || root < 0) return null;
        float at = (-towards - MathF.Sqrt(root)) / length;
        return at <= 1 ? at : null;
    }
}
