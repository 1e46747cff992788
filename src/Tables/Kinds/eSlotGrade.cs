namespace Fair.Tables;

/// <summary>What a spin is worth: the number of reels that match.</summary>
public enum eSlotGrade
{
    NORMAL = 3,
    RARE = 4,
    EPIC = 5,
    LEGENDARY = 6,
}
