namespace Fair.Tables;

/// <summary>How a runner of the race behaves.</summary>
public enum eDummyAIType
{
    NONE,
    PLAYER,
    WINNABLE,
    ALWAYS_LESSER,
    IN_RANGE,
}
