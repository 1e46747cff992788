namespace Fair.Tables;

/// <summary>How rare a unit, an artifact or a slice of the wheel is.</summary>
public enum eGradeType
{
    NONE,
    NORMAL,
    RARE,
    EPIC,
    LEGENDARY,
    MYTHIC,
}
