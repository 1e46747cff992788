using System.Numerics;

namespace Fair.Game.Battle.Control;

public static class Direction
{
    private const float NO_WAY = 0.00001f;

    /// <summary>Of length 1; nothing between two places that are the same.</summary>
    public static Vector2 Between(Vector2 inFrom, Vector2 inTo)
    {
        var way = inTo - inFrom;
        float length = way.Length();
        return length <= NO_WAY ? Vector2.Zero : way / length;
    }
}
