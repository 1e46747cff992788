using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <summary>The part of the field where one can stand and be seen.</summary>
public static class Meadow
{
    private static readonly Vector2 lowerLeft = new(-5.3f, -3.6f), upperRight = new(5.3f, 3.6f);

    /// <summary>The place itself, or the nearest one within the borders.</summary>
    public static Vector2 Inside(Vector2 inPlace) => Vector2.Clamp(inPlace, lowerLeft, upperRight);
}
