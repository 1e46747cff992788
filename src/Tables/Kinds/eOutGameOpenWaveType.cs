namespace Fair.Tables;

/// <summary>Parts of the lobby that open with progress.</summary>
public enum eOutGameOpenWaveType
{
    NONE,
    SPEED_RANKING,
    CONQUEROR_RANKING,
    LUCKY_RANKING,
    ROTATE_EVENT,
    ARTIFACT_TAB,
    STAMINA_LEVEL,
    SPEED_RANKING_HARD,
    CONQUEROR_RANKING_HARD,
    HARD_MODE,
}
