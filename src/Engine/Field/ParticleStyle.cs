using SkiaSharp;

namespace Fair.Engine;

/// <summary>How one kind of particle flies and looks, in pixels of a drawing and seconds.</summary>
public sealed record ParticleStyle
{
    public eParticleShape Shape { get; init; } = eParticleShape.Dot;

    /// <summary>Each particle takes one of them.</summary>
    public SKColor[] Colors { get; init; } = [SKColors.White];

    /// <summary>The slowest and the fastest at their start.</summary>
    public (float Least, float Most) Speed { get; init; } = (60, 160);

    public (float Least, float Most) Life { get; init; } = (0.3f, 0.6f);

    /// <summary>Its width at the beginning and at the end of its life.</summary>
    public (float First, float Last) Size { get; init; } = (14, 2);

    /// <summary>Pulls down, or up when negative.</summary>
    public float Gravity { get; init; }

    /// <summary>The share of its speed that it loses in a second.</summary>
    public float Drag { get; init; } = 1.5f;

    /// <summary>Degrees a second, either way round.</summary>
    public float Spin { get; init; }
}
