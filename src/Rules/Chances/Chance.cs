namespace Fair.Rules;

/// <summary>
/// The plain generator, beside <see cref="Well512"/>: every roll of the game belongs to one of the two.
/// The same seed repeats the same run.
/// </summary>
public sealed class Chance(int inSeed)
{
    private readonly Random random = new(inSeed);
    private readonly ForcedDraws forced = new();

    /// <summary>A number from 0 to 1.</summary>
    public float Value => Range(0f, 1f);

    /// <summary>A whole number from <paramref name="inMin"/> up to, but never, <paramref name="inMax"/>; the former if there is none.</summary>
    public int Range(int inMin, int inMax)
    {
        if (inMax <= inMin) return inMin;
        return forced.TryTake(inMin, inMax - 1.0, out double draw) ? (int)draw : random.Next(inMin, inMax);
    }

    /// <summary>A place in a list of so many; 0 if it is empty.</summary>
    public int Below(int inCount) => Range(0, inCount);

    public float Range(float inMin, float inMax)
        => forced.TryTake(inMin, inMax, out double draw) ? (float)draw : inMin + (inMax - inMin) * random.NextSingle();

    /// <summary>Makes the next draws come out as given, for tests.</summary>
    public void Force(params double[] inDraws) => forced.Add(inDraws);
}
