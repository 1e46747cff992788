/*
 * Packs messages with gzip and hides the result. XorEncode compresses, mixes the first bytes with
 * a random key, puts a mark over the gzip signature and tucks the key into the time stamp;
 * XorDecode undoes this on a copy and unpacks it. Both sides must agree on the mixed length and
 * the place of the key.
 */
using System.IO.Compression;

namespace Fair.Protocol;

public static class Gzip
{
    /// <summary>What a packed message may grow to: a few bytes can unpack to gigabytes.</summary>
    public const int MOST_UNPACKED = 16 << 20;

    /// <summary>
    /// Only this many bytes at the front are mixed, or the whole stream when it is shorter; the
    /// rest stays plain gzip.
    /// </summary>
    private const int MIXED_LENGTH = 100;
    private const int TIME_AT = 4; // The packed stream's time stamp: four bytes that nobody reads, two bits of the key in each

    // The platform writes no stream at all for no bytes
    private static readonly byte[] nothingPacked = [0x1f, 0x8b, 8, 0, 0, 0, 0, 0, 0, 3, 3, 0, 0, 0, 0, 0, 0, 0, 0, 0];

    public static byte[] Compress(byte[] data)
    {
        // A copy, because XorEncode writes into the array it gets from here.
        if (data.Length == 0) return [.. nothingPacked];
        using var packed = new MemoryStream(data.Length / 2);
        // The inner using closes the gzip stream before ToArray, as its last bytes are written
        // only on closing.
        using (var gzip = new GZipStream(packed, CompressionMode.Compress)) gzip.Write(data);
        return packed.ToArray();
    }

    public static byte[] Decompress(byte[] data)
    {
        using var gzip = new GZipStream(new MemoryStream(data), CompressionMode.Decompress);
        using var unpacked = new MemoryStream();
        byte[] piece = new byte[10240];
        try
        {
            for (int count; (count = gzip.Read(piece)) > 0;)
            {
                // Tested before the write, so the buffer never holds more than the limit; exactly
                // 16,777,216 bytes still pass.
                if (unpacked.Length + count > MOST_UNPACKED) throw new FormatException("The message unpacks to too much");
                unpacked.Write(piece, 0, count);
            }
        }
        catch (InvalidDataException damaged)
        {
            // Turned into FormatException, so callers meet one type for damaged, short and
            // oversized messages.
            throw new FormatException(damaged.Message, damaged);
        }
        return unpacked.ToArray();
    }

    public static byte[] XorEncode(byte[] data)
    {
        byte key = Xor.NewKey();
        byte[] frame = Compress(data);
        Xor.Mix(frame.AsSpan(0, Math.Min(frame.Length, MIXED_LENGTH)), key);
        (frame[0], frame[1]) = ((byte)'p', (byte)'k');
        // Must come after Mix, or the key bits would be mixed too. Byte i takes bits 2i and 2i+1
        // of the key: 0xB4 gives 0, 1, 3, 2.
        for (int i = 0; i < 4; i++) frame[TIME_AT + i] = (byte)(frame[TIME_AT + i] & ~3 | key >> i * 2 & 3);
        return frame;
    }

    public static byte[] XorDecode(byte[] data)
    {
        // The key is read from bytes 4 to 7, so eight bytes must be there.
        if (data.Length < TIME_AT + 4) throw new FormatException("data is too short");
        int key = 0;
        for (int i = 0; i < 4; i++) key |= (data[TIME_AT + i] & 3) << i * 2;
        byte[] packed = [.. data];
        // Mixing again with the same key restores the bytes, except the signature, which is set
        // next, and the time stamp, which unpacking ignores.
        Xor.Mix(packed.AsSpan(0, Math.Min(packed.Length, MIXED_LENGTH)), (byte)key);
        (packed[0], packed[1]) = (0x1f, 0x8b);
        return Decompress(packed);
    }
}
