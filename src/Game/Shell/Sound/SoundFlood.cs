namespace Fair.Game.Shell;

/// <summary>Keeps a crowd from becoming noise: the same clip not twice within a moment, and not too many at once. It goes by real time.</summary>
public sealed class SoundFlood
{
    private const int MOST_AT_ONCE = 50;
    private const double LIMIT_TIME = 0.35;

    private readonly Dictionary<SoundClip, double> lastPlays = [];
    private readonly List<(SoundClip Clip, double Start)> plays = [];

    public bool LetsPass(SoundClip inClip)
    {
        double now = Stage.Current.Clock.RealTime;
        if (plays.Count > MOST_AT_ONCE) plays.RemoveAll(play => now >= play.Start + Math.Max(LIMIT_TIME, play.Clip.KnownSeconds));
        if (plays.Count > MOST_AT_ONCE) return false;
        if (lastPlays.TryGetValue(inClip, out double last) && now < last + LIMIT_TIME) return false;
        lastPlays[inClip] = now;
        plays.Add((inClip, now));
        return true;
    }
}
