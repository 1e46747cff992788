/*
 * Pins seeded shuffling: one seed gives one order, negative seeds included, and the shared
 * generator Luck.Well512 is not advanced by it.
 */
namespace Fair.Game.Tests;

public sealed class ChanceTests
{
    [Fact]
    public void AShuffleWithASeedRepeatsAndLeavesTheGamesLuckAlone()
    {
        _ = new Stage();
        int[] numbers = [.. Enumerable.Range(0, 20)];
        Luck.Well512 = new Well512(7);
        var first = numbers.GetShuffledList(number => number % 2 == 0, seed: 5)!;
        Assert.Equal(first, numbers.GetShuffledList(number => number % 2 == 0, seed: 5));
        Assert.Equal(numbers.GetShuffledList(seed: -3), numbers.GetShuffledList(seed: -3));
        Assert.Equal([0, 2, 4, 6, 8, 10, 12, 14, 16, 18], first.Order());
        Assert.NotEqual(first.Order(), first);
        // The first number of a fresh generator with seed 7 still comes next, so no shuffle above
        // drew from it.
        Assert.Equal(new Well512(7).Next(0, 1000), Luck.Well512.Next(0, 1000));
        Assert.Null(numbers.GetShuffledIndices(static _ => false));
    }
}
