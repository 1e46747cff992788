using System.Numerics;

namespace Fair.Engine;

/// <summary>The finger or mouse, in units of the stage.</summary>
public sealed class Pointer
{
    public Vector2 Place { get; internal set; } = new(float.NegativeInfinity);

    /// <summary>Where the current press began.</summary>
    public Vector2 Start { get; internal set; }

    /// <summary>What the current press has met. A click may have put it away since.</summary>
    public Widget? Met { get; internal set; }

    /// <summary>Where the last press ended. The hand may have gone on within the same frame.</summary>
    public Vector2 End { get; internal set; }

    /// <summary>The press began in this frame, and may have ended in it already.</summary>
    public bool IsNew { get; internal set; }

    /// <summary>How far it went since its last move.</summary>
    public Vector2 Step { get; internal set; }

    public bool IsDown { get; internal set; }

    /// <summary>It went too far from its start to be a click.</summary>
    public bool IsDrag { get; internal set; }

    /// <summary>Its place in the measures of a node.</summary>
    public Vector2 In(Node inNode) =>
        Matrix3x2.Invert(inNode.StageMatrix, out var inverse) ? Vector2.Transform(Place, inverse) : new Vector2(float.NegativeInfinity);
}
