/*
 * Pins the conversions between kinds of values, and how arrays and documents behave when they are
 * filled, merged and searched. Most conversions give a fallback such as 0 instead of failing; a
 * time outside the calendar and an enumeration not based on int are the ones that throw. Merging
 * works in place, and the tests check identity as well as content.
 */
namespace Fair.Protocol.Tests;

public class ValueTests
{
    private enum Small : byte { One = 1 }

    /// <summary>
    /// Blanks around a number are allowed, letters after it are not: "12abc" gives 0, not 12.
    /// 4294967296 is 2^32, too large for an int, and gives 0 as well.
    /// </summary>
    [Theory]
    [InlineData("12abc", 0)]
    [InlineData(" 42 ", 42)]
    [InlineData("-7", -7)]
    [InlineData("4294967296", 0)]
    public void ATextIsTheNumberItSpells(string text, int number) => Assert.Equal(number, new QevString(text).AsInt);

    /// <summary>
    /// Case does not matter but blanks do, so "False " is true.
    /// </summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("0", false)]
    [InlineData("FALSE", false)]
    [InlineData("no", true)]
    [InlineData("False ", true)]
    public void ATextIsTrueUnlessItSaysOtherwise(string text, bool truth) => Assert.Equal(truth, new QevString(text).AsBoolean);

    [Fact]
    public void ALongKeepsItsLowHalfAsAnInt() => Assert.Equal(5, new QevLong((1L << 32) + 5).AsInt);

    /// <summary>
    /// A millisecond has 10,000 ticks. -5,000 ticks are half a millisecond before 1970 and become
    /// 0; rounding down would give -1.
    /// </summary>
    [Theory]
    [InlineData(-5_000, 0)]
    [InlineData(-10_000, -1)]
    [InlineData(864_000_000_000, 86_400_000)]
    public void ATimeIsCutToWholeMillisecondsToward1970(long ticks, long milliseconds) =>
        Assert.Equal(milliseconds, new QevDateTime(new DateTime(DateTime.UnixEpoch.Ticks + ticks, DateTimeKind.Local)).AsLong);

    /// <summary>
    /// A plain cast would cut 1.5 to 1 and -1.5 to -1.
    /// </summary>
    [Theory]
    [InlineData(1.5, 2)]
    [InlineData(2.4, 2)]
    [InlineData(-1.5, -2)]
    public void MillisecondsAreRoundedToWholeOnes(double number, int milliseconds) =>
        Assert.Equal(DateTime.UnixEpoch.AddTicks(milliseconds * 10_000L), new QevDouble(number).AsDateTime);

    [Fact]
    public void ATimeBeyondTheCalendarIsRefused() =>
        Assert.Throws<ArgumentOutOfRangeException>(() => new QevLong(long.MaxValue).AsDateTime);

    [Fact]
    public void OnlyEnumerationsOfIntBecomeValues()
    {
        Assert.Equal(2, ((QevValue)UMailState.read).AsInt);
        Assert.Throws<InvalidCastException>(() => (QevValue)Small.One);
    }

    /// <summary>
    /// Setting index 3 of an empty array fills 0 to 2 with nulls, while reading beyond the end
    /// gives null and does not throw.
    /// </summary>
    [Fact]
    public void AnArrayFillsTheGapBeforeAValue()
    {
        var array = new QevArray { [3] = 7 };
        Assert.Equal("[null,null,null,7]", array.ToString());
        Assert.Null(array[4]);
    }

    [Fact]
    public void MergingGoesNameByNameAndNullRemoves()
    {
        var inner = new QevDocument { { "x", 1 }, { "y", 2 }, { "z", 5 } };
        var into = new QevDocument { { "a", inner }, { "b", 7 }, { "c", new QevArray { 1 } } };
        var from = new QevDocument { { "a", new QevDocument { { "y", 3 }, { "z", null } } }, { "b", null }, { "c", new QevArray { 2, 3 } } };
        // Documents merge member by member: in a, x stays, y becomes 3 and z goes. Null removes b,
        // and the array c is replaced, not joined.
        foreach (var element in from) into.Merge(element.name, element.value);
        Assert.Equal("""{"a":{"x":1,"y":3},"c":[2,3]}""", into.ToString());
        Assert.Same(inner, into["a"]);
        // Here the document is merged into itself, which must neither change it nor fail.
        Assert.Equal("""{"x":1,"y":3}""", into.Merge("a", inner)["a"]!.ToString()); // values are shared, so it may be there already
    }

    /// <summary>
    /// Removing a moves the others forward, and finding b must still work. The fallback 9 is for
    /// missing names only: c is there with null and gives 0.
    /// </summary>
    [Fact]
    public void NamesAreFoundAfterOneBeforeThemIsRemoved()
    {
        var document = new QevDocument { { "a", 1 }, { "b", 2 }, { "c", null } };
        document.Remove("a");
        Assert.Equal(("""{"b":2,"c":null}""", 2), (document.ToString(), document.GetInt("b")));
        Assert.Equal((0, 9), (document.GetInt("c", 9), document.GetInt("a", 9)));
    }
}
