namespace Fair.Tables;

/// <summary>Something wrong in the game's data, and where it stands.</summary>
public sealed record Finding(string File, int Line, string Reason)
{
    public override string ToString() => $"{File}:{Line}: {Reason}";
}
