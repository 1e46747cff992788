namespace Fair.Tables;

/// <summary>The weekly lists, each for both ways to play a run.</summary>
public enum eRankingType
{
    SPEED_RANKING = 10,
    SPEED_RANKING_HARD = 11,
    CONQUEROR_RANKING = 20,
    CONQUEROR_RANKING_HARD = 21,
}
