/*
 * Fixes how values are written as JSON and how JSON is read into a tree, down to escapes,
 * indentation and error messages. Most tests compare whole texts, so a single changed blank or
 * escape fails them. The last one drives the encoder by hand, with a scope that must be closed
 * before the result is taken.
 */
using System.Text.Json;

namespace Fair.Protocol.Tests;

public class JsonTests
{
    /// <summary>
    /// Control letters, 7F and the Latin é are escaped, while the Korean letter and the slash stay
    /// as they are.
    /// </summary>
    [Fact]
    public void ControlAndLatinLettersAreEscaped() =>
        Assert.Equal("\"\\t\\u0001\\u00e9한/\\\"\\\\\\u007f\"", new QevString("\t\u0001é한/\"\\\u007f").ToString());

    [Fact]
    public void ValuesWithoutAJsonFormBecomeOnesThatHave()
    {
        // Not-a-number and infinity become null, a time its milliseconds since 1970, and bytes
        // base64.
        var array = new QevArray { float.NaN, double.PositiveInfinity, DateTime.UnixEpoch.AddSeconds(2), new byte[] { 1, 2, 3 } };
        Assert.Equal("""[null,null,2000,"AQID"]""", array.ToString());
        Assert.Equal("\"\\\"binary(3)\\\"\"", QevUtils.Q2J(new byte[3], new JsonEncoderConfig(false, true)));
    }

    /// <summary>
    /// Empty containers stay on one line even when indented.
    /// </summary>
    [Fact]
    public void IndentedJsonHasAValueALine() => Assert.Equal(
        "{\n  \"a\":1,\n  \"b\":[\n    1,\n    {}\n  ],\n  \"c\":[]\n}",
        QevUtils.Q2J(QevUtils.J2Q("""{"a":1,"b":[1,{}],"c":[]}"""), true));

    /// <summary>
    /// A whole number is read as Long even if it is small. A fraction or an exponent makes a
    /// Double, so 1e3 is one although it equals 1000.
    /// </summary>
    [Fact]
    public void JsonGivesTheWidestNumbers()
    {
        var array = QevUtils.J2Q("""[1, 2.5, "x", true, null, 1e3]""").AsArray!;
        Assert.Equal([QevTypes.Long, QevTypes.Double, QevTypes.String, QevTypes.Boolean, QevTypes.Null, QevTypes.Double], array.Select(v => v.Type));
    }

    /// <summary>
    /// The message names the kind of container in which reading stopped. Assert.Throws takes no
    /// derived exception, so the type must be exactly JsonException.
    /// </summary>
    [Theory]
    [InlineData("""{"a": 1""", "Decode json object error")]
    [InlineData("{1: 2}", "Decode json object error")]
    [InlineData("[1", "Decode json array error")]
    [InlineData("", "Decode json error")]
    [InlineData("\"\\ud800\"", "Decode json error")]
    public void BrokenJsonSaysWhereItBroke(string json, string message) =>
        Assert.Equal(message, Assert.Throws<JsonException>(() => QevUtils.J2Q(json)).Message);

    /// <summary>
    /// Positions count from 0, and the path ends at the value that holds the broken member, not at
    /// the member's name.
    /// </summary>
    [Fact]
    public void BrokenJsonSaysInWhichValueItBroke() =>
        Assert.Equal(".pets[1]", Assert.Throws<JsonException>(() => QevUtils.J2Q("""{"pets":[{}, {"name": nobody}]}""")).Path);

    [Fact]
    public void AContainerCanBeWrittenPieceByPiece()
    {
        using var encoder = JsonEncoder.Get(true);
        using (var list = encoder.StartScope("[]"))
        {
            for (int i = 0; i < 2; i++)
            {
                // Must come before each element: it marks where one begins and is what the count
                // of the scope rests on. Disposing the scope writes the closing bracket.
                list.StartItem();
                encoder.Encode(i);
            }
            Assert.Equal(2, list.count);
        }
        Assert.Equal("[\n  0,\n  1\n]", encoder.Result());
    }
}
