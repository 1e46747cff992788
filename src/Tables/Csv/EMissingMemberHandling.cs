namespace Fair.Tables.Csv;

/// <summary>What happens when the header and the row class do not match.</summary>
public enum EMissingMemberHandling
{
    ERROR,
    IGNORE,
}
