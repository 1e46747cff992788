using SkiaSharp;

namespace Fair.Engine;

/// <summary>How a trail or a beam looks.</summary>
/// <param name="Width">In pixels of a drawing.</param>
/// <param name="Core">A lighter line inside.</param>
/// <param name="Seconds">How long a trail keeps its points, and how long a beam takes to fade.</param>
/// <param name="IsTapered">Thin where it is oldest.</param>
public sealed record StreakStyle(float Width, SKColor Color, SKColor? Core = null, float Seconds = 0.2f, bool IsTapered = true);
