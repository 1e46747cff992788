namespace Fair.Tables;

/// <summary>Events that take turns in the lobby.</summary>
public enum eRotateOutGameType
{
    NONE,
    LUCKY_RUN,
    SPIN_WHEEL,
}
