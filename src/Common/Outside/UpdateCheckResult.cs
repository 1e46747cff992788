namespace Fair.Game.Common;

public enum UpdateCheckResult
{
    /// <summary>Nobody says which version is needed.</summary>
    ERROR = 1,
    LATEST = 2,
    NEED_UPDATE = 3,
}
