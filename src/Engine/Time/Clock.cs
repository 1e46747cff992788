namespace Fair.Engine;

/// <summary>The one source of time. Game time follows <see cref="Scale"/>; real time goes on whatever the game does.</summary>
public sealed class Clock
{
    public const float FIXED_DELTA = 0.02f;

    /// <summary>The longest stretch of game time that one frame may cover; after a stall the game goes on from where it stood.</summary>
    private const double LONGEST_FRAME = 0.25;

    private float scale = 1;

    /// <summary>Timers in game time.</summary>
    public TimeLine Game { get; } = new();

    /// <summary>Timers in steady real time.</summary>
    public TimeLine Real { get; } = new();

    public int Frame { get; private set; }

    /// <summary>Scaled seconds of this frame.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds of this frame, whatever the scale.</summary>
    public float UnscaledDelta { get; private set; }

    /// <summary>Scaled seconds since the start.</summary>
    public double Time { get; private set; }

    /// <summary>Steady seconds since the start, minimised or not.</summary>
    public double RealTime { get; private set; }

    /// <summary>How fast game time runs; 0 stands still.</summary>
    public float Scale
    {
        get => scale;
        set => scale = Math.Max(0, value);
    }

    internal void Advance(double inSeconds)
    {
        Frame++;
        RealTime += inSeconds;
        double covered = Math.Min(inSeconds, LONGEST_FRAME);
        UnscaledDelta = (float)covered;
        Delta = (float)(covered * scale);
        Time += covered * scale;
    }

    /// <summary>Fires the timers that fell due up to this frame's time.</summary>
    internal void FireTimers(Action inPump)
    {
        Game.AdvanceTo(TimeSpan.FromSeconds(Time), inPump);
        Real.AdvanceTo(TimeSpan.FromSeconds(RealTime), inPump);
    }
}
