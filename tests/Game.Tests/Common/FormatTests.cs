/*
 * Pins the texts made from large numbers and time spans, and the rounding of odds. The expected
 * values show where digits are cut off, which units are left out and which are folded into smaller
 * ones.
 */
namespace Fair.Game.Tests;

public sealed class FormatTests
{
    /// <summary>
    /// Numbers stay whole below 10,000. Above that the rest is cut off and not rounded: 999,999
    /// gives 999.9K and not 1.0M.
    /// </summary>
    [Theory]
    [InlineData(-5, "-5")]
    [InlineData(9_999, "9999")]
    [InlineData(10_000, "10.0K")]
    [InlineData(999_999, "999.9K")]
    [InlineData(1_299_999, "1.2M")]
    public void LargeNumbersAreCutShort(long inValue, string inExpected) => Assert.Equal(inExpected, StringUtil.ParsingNumberToString(inValue));

    [Fact]
    public void ANumberCanHaveAColour() => Assert.Equal("<color=#FF0000>12.3K</color>", StringUtil.ParsingNumberToString(12_345, "FF0000"));

    /// <summary>
    /// The hour is left out when it is zero, and days become hours: 24 + 2 = 26. With labels hours
    /// become minutes too: 26 * 60 + 3 = 1563.
    /// </summary>
    [Theory]
    [InlineData("00:05:30", "05:30", "05m 30s")]
    [InlineData("01:05:30", "01:05:30", "65m 30s")]
    [InlineData("1.02:03:04", "26:03:04", "1563m 04s")]
    public void PlayTimesShowTheirHours(string inTime, string inClock, string inLabelled)
    {
        long ticks = TimeSpan.Parse(inTime).Ticks;
        Assert.Equal(inClock, StringUtil.ParsingLocalizedRemainTimeToMS(ticks));
        Assert.Equal(inLabelled, StringUtil.ParsingLocalizedRemainTimeToMS(ticks, "m", "s"));
    }

    [Fact]
    public void RemainingTimesHaveManyForms()
    {
        long ticks = new TimeSpan(2, 5, 7, 9).Ticks;
        Assert.Equal("53:07", StringUtil.ParsingLocalizedRemainTimeToHM(ticks));
        Assert.Equal("02d 05h", StringUtil.ParsingLocalizedRemainTimeToDH(ticks, "d", "h"));
        Assert.Equal("02 05:07", StringUtil.ParsingLocalizedRemainTimeToDHM(ticks));
        Assert.Equal("02d 05h:07m", StringUtil.ParsingLocalizedRemainTimeToDHM(ticks, "d", "h", "m"));
        // This one takes seconds, the others take ticks.
        Assert.Equal("53:07:09", StringUtil.ParsingRemainTimeToHMS(ticks / TimeSpan.TicksPerSecond));
        // Shows the two largest units at most, and nothing for a negative time.
        Assert.Equal(["2D 5H", "3M 2S", "42S", ""], new[] { ticks, 182 * TimeSpan.TicksPerSecond, 42 * TimeSpan.TicksPerSecond, -1 }.Select(StringUtil.ParsingRemainTime));
    }

    /// <summary>
    /// The places count the digit before the point too: 3 leaves two decimals, 1 leaves none. Ties
    /// go to the even digit, so 0.125 gives 0.12 but 0.375 gives 0.38. The value 3e9 lies beyond
    /// the range of an int.
    /// </summary>
    [Theory]
    [InlineData(12.3456f, 3, 12.35f)]
    [InlineData(0.125f, 3, 0.12f)]
    [InlineData(0.375f, 3, 0.38f)]
    [InlineData(2.5f, 1, 2f)]
    [InlineData(3e9f, 3, 3e9f)]
    public void OddsAreRoundedToTheEvenNeighbour(float inValue, int inPlaces, float inExpected) =>
        Assert.Equal(inExpected, NumberRounder.CustomRound(inValue, inPlaces), inExpected * 1e-6f);
}
