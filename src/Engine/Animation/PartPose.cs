using System.Numerics;

namespace Fair.Engine;

/// <summary>How one part differs from its place at rest.</summary>
/// <param name="Place">Moved by this much.</param>
/// <param name="Turn">Degrees about its pivot.</param>
/// <param name="Picture">Shown in place of the part.</param>
public readonly record struct PartPose(Vector2 Place, float Turn, Vector2 Scale, float Alpha, Tone Tone, string? Picture)
{
    public static readonly PartPose Rest = new(Vector2.Zero, 0, Vector2.One, 1, default, null);

    public Matrix3x2 Matrix
    {
        get
        {
            var matrix = Matrix3x2.CreateScale(Scale);
            if (Turn != 0) matrix *= Matrix3x2.CreateRotation(Turn * (MathF.PI / 180));
            matrix.Translation = Place;
            return matrix;
        }
    }
}
