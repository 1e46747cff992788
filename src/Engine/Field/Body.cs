using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// The room that something takes on a field, where others can meet it. It follows the node it stands in
/// and is there only while it is active.
/// </summary>
public abstract class Body : Node
{
    private Field? field;

    /// <summary>Another body came into this one, or left it, moved away or hidden. Each is told once.</summary>
    public event Action<Body>? Entered, Left;

    internal List<Body> Inside { get; } = [];

    internal bool IsWatching => Entered != null || Left != null;

    /// <summary>Whether the two touch. Two boxes never do: boxes are walls, cells and beams, and meet only circles.</summary>
    public bool Meets(Body inOther) => (this, inOther) switch
    {
        (_, CircleBody circle) => Reaches(circle.WorldPosition, circle.WorldRadius),
        (CircleBody circle, _) => inOther.Reaches(circle.WorldPosition, circle.WorldRadius),
        _ => false,
    };

    /// <summary>Whether a circle on the field touches it.</summary>
    public abstract bool Reaches(Vector2 inCentre, float inRadius);

    internal void TellEntered(Body inOther) => Entered?.Invoke(inOther);

    internal void TellLeft(Body inOther) => Left?.Invoke(inOther);

    protected override void OnShow()
    {
        Node? above = this;
        while (above is not (null or Field)) above = above.Parent;
        field = (Field?)above;
        field?.Bodies.Add(this);
    }

    protected override void OnHide()
    {
        field?.Bodies.Remove(this);
        field = null;
        while (Inside.Count > 0)
        {
            var other = Inside[^1];
            Inside.RemoveAt(Inside.Count - 1);
            TellLeft(other);
        }
    }

    /// <summary>From its own measures to the field's.</summary>
    protected Matrix3x2 WorldMatrix
    {
        get
        {
            var matrix = LocalMatrix;
            for (var node = Parent; node is not (null or ISpace); node = node.Parent) matrix *= node.LocalMatrix;
            return matrix;
        }
    }
}
