using System.Numerics;

namespace Fair.Game.Common;

/// <summary>Directions and degrees, and nodes in their places.</summary>
public static class TransformExtensions
{
    /// <summary>Turns a node along a direction, and by some degrees more.</summary>
    public static void LookAt2D(this Node inNode, Vector2 direction, float degree = 0) => inNode.Rotation = GetDirToRot(direction, degree);

    /// <summary>How far a node must turn to look at a place.</summary>
    public static float GetLook(this Node inNode, Vector2 position, float degree = 0) => GetDirToRot(position - inNode.WorldPosition, degree);

    public static float GetDirToRot(Vector2 direction, float degree = 0) => MathF.Atan2(direction.Y, direction.X) * (180 / MathF.PI) + degree;

    /// <summary>Back to where, how and as large as its parent has it.</summary>
    public static void SetIdentity(this Node inNode) => (inNode.Position, inNode.Rotation, inNode.Scale) = (Vector2.Zero, 0, Vector2.One);

    public static void SetParentAndIdentity(this Node inNode, Node? parent)
    {
        inNode.SetParent(parent);
        inNode.SetIdentity();
    }

    /// <summary>The child of this name; true if it had to be made.</summary>
    public static bool AcquireChild(this Node inNode, string childName, out Node child)
    {
        var known = inNode.Children.FirstOrDefault(each => each.Name == childName);
        child = known ?? new Node(childName);
        child.SetParentAndIdentity(inNode);
        return known == null;
    }
}
