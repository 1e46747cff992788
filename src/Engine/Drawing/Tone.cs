using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// How a picture is recoloured. <paramref name="Tint"/> multiplies its colours; <paramref name="Wash"/> covers them, by as much as its alpha says:
/// half of it for a hit, all of it for a silhouette. <paramref name="Shine"/> lights them up, by as much as its alpha says, and leaves the ink dark.
/// </summary>
public readonly record struct Tone(SKColor? Tint = null, SKColor? Wash = null, bool IsGrey = false, SKColor? Shine = null)
{
    public static Tone Grey => new(IsGrey: true);

    /// <summary>Only the shape, in one colour.</summary>
    public static Tone Silhouette(SKColor inColor) => new(Wash: inColor);

    internal bool IsPlain => Tint == null && Wash == null && Shine == null && !IsGrey;
}
