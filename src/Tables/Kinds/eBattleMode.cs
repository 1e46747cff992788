namespace Fair.Tables;

/// <summary>The two ways to play a run.</summary>
public enum eBattleMode
{
    NONE,
    NORMAL,
    HARD,
}
