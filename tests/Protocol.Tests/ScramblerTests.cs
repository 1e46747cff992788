/*
 * Checks the scrambling of whole messages: each kind of encryptor must give back what it was
 * given, and damaged frames must end in a FormatException. Encryptors are fetched by name, and a
 * frame carries its kind in its first bytes. The gx kind also packs the data, so its unpacked size
 * is limited.
 */
namespace Fair.Protocol.Tests;

public class ScramblerTests
{
    /// <summary>
    /// A fixed, uneven pattern. The largest product, 4999 * 4999 * 31, still fits an int, and the
    /// cast keeps its low eight bits.
    /// </summary>
    private static readonly byte[] longOne = [.. Enumerable.Range(0, 5000).Select(i => (byte)(i * i * 31 >> 5))];

    public static TheoryData<string, byte[]> Messages => new()
    {
        { "", longOne }, { "x", [] }, { "x", [7] }, { "x", longOne }, { "gx", [] }, { "gx", [7] }, { "gx", longOne }, { "unknown", longOne },
    };

    [Theory, MemberData(nameof(Messages))]
    public void WhatIsScrambledComesBack(string name, byte[] message)
    {
        for (int i = 0; i < 20; i++) // The key differs each time
        {
            var encryptor = Encryptor.GetEncryptor(name);
            byte[] frame = encryptor.Encrypt([.. message]);
            // Both calls get copies, so an encryptor may work in place without spoiling the
            // comparison.
            Assert.Equal(message, encryptor.Decrypt([.. frame]));
            // An encryptor of an unknown name can read the frames of the others. Frames of four
            // bytes or fewer carry no message and are left out.
            if (frame.Length > 4) Assert.Equal(message, Encryptor.GetEncryptor("unknown").Decrypt(frame));
        }
    }

    [Fact]
    public void AFrameBeginsWithItsKindAndHidesTheRest()
    {
        Assert.Equal("px", System.Text.Encoding.ASCII.GetString(Xor.Encode([])[..2]));
        Assert.Equal(4, Xor.Encode([]).Length);
        Assert.DoesNotContain("secret", System.Text.Encoding.Latin1.GetString(Xor.Encode([.. "my secret"u8])));
        // From byte 100 on the scrambled frame equals the merely packed one, so scrambling touches
        // only the beginning and shifts nothing.
        Assert.Equal(Gzip.Compress(longOne)[100..], Gzip.XorEncode(longOne)[100..]);
    }

    /// <summary>
    /// The first frame is shorter than the four bytes of a header, the second has the wrong kind.
    /// Where the message is null, only the type of the error matters.
    /// </summary>
    [Theory]
    [InlineData("x", new byte[] { 0x70, 0x78, 1 }, "data is too short")]
    [InlineData("x", new byte[] { 0x70, 0x6b, 1, 2, 3 }, "data is invalid")]
    [InlineData("gx", new byte[] { 0x70, 0x6b, 1, 2, 3, 4, 5 }, "data is too short")]
    [InlineData("gx", new byte[] { 0x70, 0x6b, 1, 2, 3, 4, 5, 6, 7, 8, 9 }, null)]
    public void BrokenFramesAreAFormatError(string name, byte[] frame, string? message)
    {
        var error = Assert.Throws<FormatException>(() => Encryptor.GetEncryptor(name).Decrypt(frame));
        if (message != null) Assert.Equal(message, error.Message);
    }

    [Fact]
    public void ASmallFrameCannotUnpackToGigabytes()
    {
        // Equal bytes pack extremely well: a frame under 20,000 bytes unpacks to one byte more
        // than is allowed.
        byte[] bomb = Gzip.XorEncode(new byte[Gzip.MOST_UNPACKED + 1]);
        Assert.True(bomb.Length < 20_000);
        Assert.Throws<FormatException>(() => Gzip.XorDecode(bomb));
    }
}
