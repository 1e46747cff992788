namespace Fair.Engine;

/// <summary>A node that shows a share of itself, like a gauge.</summary>
public interface IFilled
{
    /// <summary>From 0, empty, to 1.</summary>
    float Fill { get; set; }
}
