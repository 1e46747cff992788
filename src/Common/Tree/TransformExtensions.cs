using System.Numerics;

namespace Fair.Game.Common;

/// <summary>Directions and degrees, and nodes in their places.</summary>
public static class TransformExtensions
{
    /// <summary>Turns a node along a direction, and by some degrees more.</summary>
    public static void LookAt2D(this Node inNode, Vector2 direction, float degree = 0) => inNode.Rotation = GetDirToRot(direction, degree);

    public static float GetDirToRot(Vector2 direction, float degree = 0) => MathF.Atan2(direction.Y, direction.X) * (180 / MathF.PI) + degree;
}
