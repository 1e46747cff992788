namespace Fair.Game.Online;

/// <summary>Steady milliseconds that stand still during a step, so that everything in it sees the same time.</summary>
public sealed class FrameTimer(Clock clock)
{
    public long Now { get; private set; }

    public void Update() => Now = (long)(clock.RealTime * 1000);
}
