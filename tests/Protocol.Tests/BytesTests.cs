/*
 * Pins the exact bytes in which values travel, and how they are read back as a tree, as JSON, as
 * typed records or piece by piece. The expected bytes are written as hex and turned into arrays by
 * the helper at the end. A change that fails here changes the wire format or what a reader
 * accepts. Broken input has one permitted outcome, a FormatException.
 */
namespace Fair.Protocol.Tests;

public class BytesTests
{
    /// <summary>
    /// Each JSON text stands beside its only byte form. In the first, 08 01 opens a document of one
    /// member, 05 01 61 is the text "a" with its length, and 02 leads a whole number of eight
    /// bytes, lowest first. In the second, the value "a" repeats the name, so it becomes 63 00, a
    /// reference to text number 0.
    /// </summary>
    public static TheoryData<string, string> Messages => new()
    {
        { """{"a":1}""", "08 01 05 01 61 02 01 00 00 00 00 00 00 00" },
        { """{"a":"a"}""", "08 01 05 01 61 63 00" },
        { """[{"id":true},{"id":false}]""", "09 02 08 01 05 02 69 64 06 01 08 01 63 00 06 00" },
        { """["","",2.5,null,{}]""", "09 05 05 00 63 00 04 00 00 00 00 00 00 04 40 00 08 00" },
    };

    [Theory, MemberData(nameof(Messages))]
    public void ValuesHaveOneFormInBytes(string json, string bytes)
    {
        // One writer and two readers, to a tree and straight to JSON, must agree on the same
        // bytes.
        Assert.Equal(Bytes(bytes), QevUtils.Q2D(QevUtils.J2Q(json)));
        Assert.Equal(json, QevUtils.D2Q(Bytes(bytes)).ToString());
        Assert.Equal(json, QevUtils.D2J(Bytes(bytes)));
    }

    /// <summary>
    /// Each byte holds seven bits, lowest first, and its high bit says that more follow. 300 is 2 *
    /// 128 + 44, so it becomes AC (44 with the high bit) and 02. A negative number counts as 32
    /// unsigned bits and takes five bytes.
    /// </summary>
    [Theory]
    [InlineData(127, "7F")]
    [InlineData(128, "80 01")]
    [InlineData(300, "AC 02")]
    [InlineData(16383, "FF 7F")]
    [InlineData(-1, "FF FF FF FF 0F")]
    public void CountsTakeAsManyBytesAsTheyNeed(int number, string bytes)
    {
        var writer = new DataWriter();
        writer.Write7BitEncodedInt(number);
        Assert.Equal(Bytes(bytes), writer.ToArray());
        Assert.Equal(number, new DataReader(Bytes(bytes)).Read7BitEncodedInt());
    }

    [Fact]
    public void AWriterCanFillAStream()
    {
        using var stream = new MemoryStream();
        using (var writer = new DataWriter(stream, leaveOpen: true))
        {
            writer.Write(1);
            writer.Flush();
            // Reset also takes back the four bytes already flushed: the result begins with the
            // short 2.
            writer.Reset();
            writer.Write((short)2);
            writer.Flush();
            writer.WriteUTF("한");
            Assert.Equal(Bytes("02 00 ED 95 9C"), writer.ToArray());
        }
        // The text was not flushed by hand, yet it must have reached the stream once the writer is
        // disposed.
        Assert.Equal(Bytes("02 00 ED 95 9C"), stream.ToArray());
    }

    /// <summary>
    /// 1.5 seconds are 1500 milliseconds, 05DC in hex. The clock reading counts as it stands, with
    /// no shift for the local time zone. Written directly the time gets tag 0A, as a tree value the
    /// tag 02 of a whole number, and the tree reader makes a QevLong of either.
    /// </summary>
    [Fact]
    public void ATimeHasItsOwnTagOnlyOutsideATree()
    {
        var time = new DateTime(1970, 1, 1, 0, 0, 1, 500, DateTimeKind.Local);
        Assert.Equal(Bytes("0A DC 05 00 00 00 00 00 00"), QevUtils.O2D(time));
        Assert.Equal(Bytes("02 DC 05 00 00 00 00 00 00"), QevUtils.Q2D(time));
        Assert.Equal(1500, Assert.IsType<QevLong>(QevUtils.D2Q(QevUtils.O2D(time))).v);
    }

    /// <summary>
    /// Texts are numbered as they appear, skipped ones too: "a" is 0, "b" is 1, "42" is 2. After
    /// the skipped document come "42" read as a number, two raw bytes that give 0 as a number, then
    /// 63 01 for "b" and 63 02 for "42" again.
    /// </summary>
    [Fact]
    public void TextsThatArePassedOverCanStillBeReferredTo()
    {
        using var decoder = BytesDecoder.Get(Bytes("08 01 05 01 61 09 02 05 01 62 63 01 05 02 34 32 07 02 AA BB 63 01 63 02 0B"));
        decoder.DecodeSkip();
        Assert.Equal((42, 0, "b", 42), (decoder.DecodeAsInt32(), decoder.DecodeAsInt32(), decoder.DecodeAsString(), decoder.DecodeAsInt32()));
        Assert.Same(QevNull.Null, decoder.Decode());
        Assert.Equal(0, decoder.Left);
    }

    [Fact]
    public void ARepeatedNameKeepsTheLaterValue() =>
        Assert.Equal("""{"a":true}""", QevUtils.D2Q(Bytes("08 02 05 01 61 06 00 63 00 06 01")).ToString());

    /// <summary>
    /// Among the cases are a value cut short, a count that runs past five bytes, a length of -1,
    /// sizes of 2147483647 with nothing behind them, and a reference to text 5 where there is none.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("01 00 00")]
    [InlineData("05 80 80 80 80 80 01")]
    [InlineData("05 FF FF FF FF 0F")]
    [InlineData("07 FF FF FF FF 07")]
    [InlineData("08 FF FF FF FF 07")]
    [InlineData("09 FF FF FF FF 0F 00")]
    [InlineData("63 05")]
    public void BrokenBytesAreAFormatError(string bytes)
    {
        Assert.Throws<FormatException>(() => QevUtils.D2Q(Bytes(bytes)));
        Assert.Throws<FormatException>(() => QevUtils.D2J(Bytes(bytes)));
        // The broken bytes stand here as the value of the member uKey, so the typed reader meets
        // them inside a record.
        Assert.Throws<FormatException>(() => QevUtils.D2O<GDRole>([.. "\x08\x01\x05\x04uKey"u8, .. Bytes(bytes)]));
    }

    private static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));
}
