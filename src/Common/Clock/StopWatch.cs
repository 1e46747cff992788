namespace Fair.Game.Common;

/// <summary>Adds up the seconds during which it ran; a new one runs.</summary>
public sealed class StopWatch
{
    private DateTime? start;
    private double total;

    public StopWatch() => Init();

    /// <summary>Begins anew.</summary>
    public void Init() => (start, total) = (TimeStandard.Utc, 0);

    public void Resume()
    {
        Pause();
        start = TimeStandard.Utc;
    }

    public void Pause() => Stop();

    /// <summary>All the seconds so far.</summary>
    public double Stop()
    {
        if (start is { } from) total += (TimeStandard.Utc - from).TotalSeconds;
        start = null;
        return total;
    }
}
