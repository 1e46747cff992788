using SkiaSharp;

namespace Fair.Engine;

/// <summary>How a trail looks.</summary>
/// <param name="Width">In pixels of a drawing.</param>
/// <param name="Core">A lighter line inside.</param>
/// <param name="Seconds">How long it keeps its points.</param>
public sealed record StreakStyle(float Width, SKColor Color, SKColor? Core = null, float Seconds = 0.2f);
