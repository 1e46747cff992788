namespace Fair.Tables.Lint;

/// <summary>The monsters of one lane of a wave, entry by entry.</summary>
internal sealed record Lane(int[] Ids, int[] Levels, int[] Counts)
{
    /// <summary>A lane of the hard mode, where monsters come one by one.</summary>
    public static Lane OfSingles(int[] inIds, int[] inLevels) => new(inIds, inLevels, [.. inIds.Select(_ => 1)]);
}
