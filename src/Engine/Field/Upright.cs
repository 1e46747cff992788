using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// Holds pictures and widgets on a field: inside it a hundred pixels of a drawing are one unit, and y runs downwards as in every drawing.
/// On the interface, where that is so anyway, it changes nothing.
/// </summary>
public class Upright(string inName = "") : Node(inName)
{
    public const float PIXELS_PER_UNIT = 100;

    private static readonly Matrix3x2 toField = Matrix3x2.CreateScale(1 / PIXELS_PER_UNIT, -1 / PIXELS_PER_UNIT);

    public override Matrix3x2 LocalMatrix => IsOnField ? toField * base.LocalMatrix : base.LocalMatrix;

    /// <summary>From a place beside this node to its own measures.</summary>
    public Vector2 ToInside(Vector2 inPlace)
    {
        Matrix3x2.Invert(LocalMatrix, out var inverse);
        return Vector2.Transform(inPlace, inverse);
    }
}
