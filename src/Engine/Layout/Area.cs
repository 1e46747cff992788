/*
 * Describes a rectangle by corner and size, and works out its end, middle, overlaps and unions
 * from these two.
 */
using System.Numerics;

namespace Fair.Engine;

/// <summary>A rectangle by its upper left corner and its size.</summary>
public readonly record struct Area(Vector2 Corner, Vector2 Size)
{
    public Area(float inX, float inY, float inWidth, float inHeight) : this(new Vector2(inX, inY), new Vector2(inWidth, inHeight)) { }

    public Vector2 End => Corner + Size;

    public Vector2 Center => Corner + Size / 2;

    /// <summary>
    /// The left and upper edges belong to it, the right and lower ones do not, so a point between
    /// two adjoining boxes is held by one.
    /// </summary>
    public bool Holds(Vector2 inPoint) => inPoint.X >= Corner.X && inPoint.Y >= Corner.Y && inPoint.X < End.X && inPoint.Y < End.Y;

    public bool Meets(Area inOther) =>
        Corner.X < inOther.End.X && Corner.Y < inOther.End.Y && End.X > inOther.Corner.X && End.Y > inOther.Corner.Y;

    /// <summary>The smallest one around both.</summary>
    public Area With(Area inOther)
    {
        var corner = Vector2.Min(Corner, inOther.Corner);
        return new Area(corner, Vector2.Max(End, inOther.End) - corner);
    }

    /// <summary>
    /// The middle stays: 20 wide at 10, grown by 5, is 30 wide at 5.
    /// </summary>
    public Area Grown(float inBy) => new(Corner - new Vector2(inBy), Size + new Vector2(inBy * 2));
}
