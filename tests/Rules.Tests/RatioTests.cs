/*
 * Checks that Ratio.Of takes ten-thousandths of a value and rounds up, so -1.5 becomes -1, and
 * that two billion survives the multiplication.
 */
namespace Fair.Rules.Tests;

public sealed class RatioTests
{
    [Theory]
    [InlineData(10, 7000, 7)]
    [InlineData(1, 1, 1)]
    [InlineData(3, 5000, 2)]
    [InlineData(0, 9999, 0)]
    [InlineData(2_000_000_000, 10000, 2_000_000_000)]
    [InlineData(-3, 5000, -1)]
    public void RoundsUp(int value, int ratio, int expected) => Assert.Equal(expected, Ratio.Of(value, ratio));
}
