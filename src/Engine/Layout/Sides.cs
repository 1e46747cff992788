/*
 * Keeps four distances and gives layouts their sum, which a box loses in size, and the corner
 * where its content begins.
 */
using System.Numerics;

namespace Fair.Engine;

/// <summary>Distances from the four sides of a box.</summary>
public readonly record struct Sides(float Left, float Top, float Right, float Bottom)
{
    public Sides(float inAcross, float inDown) : this(inAcross, inDown, inAcross, inDown) { }

    public Vector2 Sum => new(Left + Right, Top + Bottom);

    public Vector2 Corner => new(Left, Top);

    public static implicit operator Sides(float inAll) => new(inAll, inAll, inAll, inAll);
}
