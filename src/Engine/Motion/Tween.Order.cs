namespace Fair.Engine;

public partial class Tween
{
    private const int ENDLESS = -1;

    /// <summary>Waits before it begins; not repeated by loops.</summary>
    public Tween Delay(float inSeconds)
    {
        delay = inSeconds;
        return this;
    }

    /// <summary>Plays it this many times, without a number for ever.</summary>
    public Tween Loop(int inTimes = ENDLESS)
    {
        passes = inTimes;
        return this;
    }

    /// <summary>There and back: every second round runs backwards.</summary>
    public Tween Yoyo(int inTimes = ENDLESS)
    {
        isYoyo = true;
        return Loop(inTimes);
    }

    /// <summary>Stands still with the game.</summary>
    public Tween OnGameTime()
    {
        isOnRealTime = false;
        return this;
    }

    /// <summary>What is said next happens after everything so far and takes this long; nothing said means a wait.</summary>
    public Tween Then(float inSeconds)
    {
        sectionStart = length;
        sectionLength = inSeconds;
        length += inSeconds;
        return this;
    }

    public Tween Then(Action inCall)
    {
        Put(new CallTrack(length, inCall));
        return Then(0);
    }

    /// <summary>Tracks stand in the order of their beginnings, so that the later one has the last word.</summary>
    private Tween Put(TweenTrack inTrack)
    {
        int at = tracks.Count;
        while (at > 0 && tracks[at - 1].Start > inTrack.Start) at--;
        tracks.Insert(at, inTrack);
        length = Math.Max(length, inTrack.End);
        return this;
    }
}
