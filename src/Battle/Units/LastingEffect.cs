namespace Fair.Game.Battle.Units;

/// <summary>Something that lasts on a unit for a while, and may act again at every beat.</summary>
public abstract class LastingEffect
{
    /// <summary>Time comes in frames: what is due within a thousandth of a second is due now.</summary>
    private const float HAIR = 0.001f;

    /// <summary>Seconds it lasts; 0 until the wave ends.</summary>
    public float EnableActiveSec { get; set; }

    public float ActiveSec { get; set; }

    /// <summary>Seconds from beat to beat; 0 for none.</summary>
    public float EnableCoolTime { get; set; }

    public float CoolTime { get; set; }

    /// <summary>What the unit got or lost by it so far, and is even with in the end.</summary>
    internal float Applied { get; set; }

    internal int AppliedPoints { get; set; }

    internal bool IsOver => EnableActiveSec > 0 && ActiveSec <= HAIR;

    public void SetActiveSec(float inActiveSec) => EnableActiveSec = ActiveSec = inActiveSec;

    public void SetCoolTime(float inCoolTime) => EnableCoolTime = CoolTime = inCoolTime;

    /// <summary>The same source again: the full time from now on, while the beat goes on.</summary>
    internal void Renew(LastingEffect inAgain) => (EnableActiveSec, ActiveSec, EnableCoolTime) = (inAgain.EnableActiveSec, inAgain.ActiveSec, inAgain.EnableCoolTime);

    /// <summary>Lets time pass and returns how many beats fell due; the one at the very end still does.</summary>
    internal int Pass(float inSeconds)
    {
        if (EnableCoolTime > 0) CoolTime -= EnableActiveSec > 0 ? Math.Min(inSeconds, ActiveSec) : inSeconds;
        ActiveSec -= inSeconds;
        int beats = 0;
        for (; EnableCoolTime > 0 && CoolTime <= HAIR; beats++) CoolTime += EnableCoolTime;
        return beats;
    }

    /// <summary>An entry of a unit's own, made after this pattern.</summary>
    protected T ForOneUnit<T>() where T : LastingEffect
    {
        var own = (T)MemberwiseClone();
        (own.Applied, own.AppliedPoints) = (0, 0);
        return own;
    }
}
