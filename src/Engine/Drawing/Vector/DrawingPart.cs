using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// A named group of a vector drawing, which can be posed. Its resting place holds its pivot: a pose turns and shifts inside the group,
/// so the whole matrix of a part is <c>pose * Rest * matrix of its parent</c>.
/// </summary>
public sealed class DrawingPart
{
    internal DrawingPart(string inName, int inIndex, DrawingPart? inParent, Matrix3x2 inRest) =>
        (Name, Index, Parent, Rest) = (inName, inIndex, inParent, inRest);

    /// <summary>Empty for a group that only holds named ones, and for the whole drawing.</summary>
    public string Name { get; }

    /// <summary>Its place in <see cref="SvgDrawing.Parts"/>; a parent's is always lower.</summary>
    public int Index { get; }

    public DrawingPart? Parent { get; }

    /// <summary>From the part's measures to those of its parent, when nothing moves.</summary>
    public Matrix3x2 Rest { get; }

    /// <summary>From the part's measures to the drawing's, when nothing moves.</summary>
    public Matrix3x2 Whole => Parent == null ? Rest : Rest * Parent.Whole;

    public override string ToString() => Name;
}
