namespace Fair.Gallery.Fights;

/// <summary>Everything that decides a fight. The same match ends the same way each time.</summary>
public sealed record Match(string Name)
{
    public int Seed { get; set; } = 1;

    /// <summary>Units of ours with their levels; those who strike from afar stand behind by themselves.</summary>
    public List<(int Id, int Level)> Ours { get; init; } = [];

    public List<(int Id, int Level)> Theirs { get; init; } = [];

    /// <summary>Upgrade cards, by their ids.</summary>
    public List<int> Cards { get; init; } = [];

    /// <summary>Each myth unit wears these, as far as it has room.</summary>
    public List<int> Items { get; init; } = [];

    public List<int> Artifacts { get; init; } = [];

    /// <summary>Modifiers of hard runs.</summary>
    public List<int> Modifiers { get; init; } = [];

    public Match Copy() => this with
    {
        Ours = [.. Ours], Theirs = [.. Theirs], Cards = [.. Cards], Items = [.. Items], Artifacts = [.. Artifacts], Modifiers = [.. Modifiers],
    };

    public static List<(int, int)> Team(int inLevel, params ReadOnlySpan<int> inIds)
    {
        var team = new List<(int, int)>();
        foreach (int id in inIds) team.Add((id, inLevel));
        return team;
    }
}
