namespace Fair.Engine;

/// <summary>How a number that jumps out of something looks and flies.</summary>
/// <param name="Rise">Pixels of a drawing that it climbs.</param>
/// <param name="Pop">How much larger than itself it jumps up.</param>
/// <param name="Behind">A picture that bursts behind it, by its name.</param>
/// <param name="Icon">A small one before it.</param>
public sealed record FloatingStyle(TextStyle Text, float Seconds = 0.8f, float Rise = 60, float Pop = 1.3f, string? Behind = null, string? Icon = null);
