namespace Fair.Rules;

/// <summary>Copies of an artifact stay with it as long as a level can still use them; the others become tokens.</summary>
public static class ArtifactCopies
{
    /// <param name="inNeeds">The copies for each level, from the one that brings the artifact itself.</param>
    public static (int Kept, int Tokens) Share(int inLevel, int inCount, int inMaxLevel, IReadOnlyList<int> inNeeds, int inAdded)
    {
        if (inLevel >= inMaxLevel) return (0, inAdded);
        int used = inNeeds.Skip(1).Take(inLevel - 1).Sum();
        int kept = Math.Clamp(inNeeds.Sum() - used - inCount, 0, inAdded);
        return (kept, inAdded - kept);
    }
}
