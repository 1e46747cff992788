namespace Fair.Engine;

/// <summary>A node that is used for one thing after another. A flow can be told by it from those of earlier times: see <see cref="Flow.Errand"/>.</summary>
public interface IErrand
{
    object Errand { get; }
}
