/*
 * Checks the seeded generator Well512 and the forced draws of Chance. The tests compare sequences:
 * a generator is held against known words or against a twin with the same seed, so a change in how
 * many words a draw uses up shows as well as a wrong value.
 */
namespace Fair.Rules.Tests;

public sealed class ChanceTests
{
    /// <summary>The expected words come from the authors' own formulation, run elsewhere.</summary>
    [Fact]
    public void WellFollowsThePublishedSequence()
    {
        uint[] start = [.. Enumerable.Range(1, 16).Select(i => unchecked(0x9E3779B9u * (uint)i))];
        var well = new Well512(start);
        uint[] words = [.. Enumerable.Range(0, 1000).Select(_ => well.Next(0, int.MaxValue))];

        // The draws are expected to be the raw words modulo the width of the range, so 3153592311
        // must arrive as 1006108664.
        uint[] first = [1985665426, 1216224866, 3153592311, 3993998164];
        Assert.Equal(first.Select(w => w % int.MaxValue), words.Take(4));
        Assert.Equal(1756110175u % int.MaxValue, words[^1]);
    }

    [Fact]
    public void AnEmptyRangeDrawsNothing()
    {
        var well = new Well512(7);
        var other = new Well512(7);
        Assert.Equal(0u, well.Next(5, 5));
        Assert.Equal(0u, well.Next(10, 3));
        // Both began with seed 7, so equal draws here show that the two empty ranges used up no
        // word.
        Assert.Equal(other.Next(0, 10000), well.Next(0, 10000));
        // A range of one value can only give 0 but still uses up a word, which puts this generator
        // one ahead of its twin.
        well.Next(0, 1);
        Assert.NotEqual(other.Next(0, int.MaxValue), well.Next(0, int.MaxValue));
    }

    [Fact]
    public void RangesBelowZeroKeepTheirBounds()
    {
        var well = new Well512(1);
        var draws = Enumerable.Range(0, 500).Select(_ => (int)well.Next(-5, 5)).ToHashSet();
        // The upper bound is exclusive: ten values, from -5 to 4.
        Assert.Equal(Enumerable.Range(-5, 10), draws.Order());
    }

    [Fact]
    public void ASeededDrawRepeats()
        => Assert.Equal(Well512.GetRandomWithSeed(0, 1_000_000, 42), Well512.GetRandomWithSeed(0, 1_000_000, 42));

    [Fact]
    public void ForcedDrawsComeFirstAndMustFit()
    {
        var chance = new Chance(3);
        chance.Force(4, 0.25, 9);
        Assert.Equal(4, chance.Range(0, 5));
        Assert.Equal(0.25f, chance.Value);
        // The 9 is still waiting and lies outside 0 to 4. It must throw, not be clamped or
        // skipped.
        Assert.Throws<InvalidOperationException>(() => chance.Range(0, 5));
    }
}
