namespace Fair.Game.Bridge;

/// <summary>Whoever can show a video.</summary>
public interface IRewardedVideo
{
    /// <summary>Fails if none can be had.</summary>
    Task Preload(string inId);

    Task<eVideoEnd> Show(string inId);
}

public enum eVideoEnd
{
    Failed,

    /// <summary>Left before its end.</summary>
    Quit,

    Finished,
}
