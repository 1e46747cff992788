/*
 * Scrambles a message by XOR with one random byte. Encode writes a four-byte header (the mark
 * "px", then the key in two halves) before the mixed payload, and Decode checks the mark, rebuilds
 * the key and mixes again. Gzip shares NewKey and Mix but has its own layout.
 */
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Fair.Protocol;

/// <summary>Every byte mixed with a key of the message's own, which stands in the low halves of the third and fourth byte.</summary>
public static class Xor
{
    private const int HEADER_LENGTH = 4;

    public static byte[] Encode(byte[] data)
    {
        byte key = NewKey();
        byte[] frame = new byte[data.Length + HEADER_LENGTH];
        // Random bytes fill the high halves, which Decode ignores; the key then replaces the low
        // halves.
        RandomNumberGenerator.Fill(frame.AsSpan(2, 2));
        (frame[0], frame[1]) = ((byte)'p', (byte)'x');
        // Key 0xB4 puts B in the low half of this byte and 4 in that of the next.
        frame[2] = (byte)(frame[2] & 0xF0 | key >> 4);
        frame[3] = (byte)(frame[3] & 0xF0 | key & 0x0F);
        data.CopyTo(frame, HEADER_LENGTH);
        Mix(frame.AsSpan(HEADER_LENGTH), key);
        return frame;
    }

    public static byte[] Decode(byte[] data)
    {
        if (data.Length < HEADER_LENGTH) throw new FormatException("data is too short");
        if (data is not [(byte)'p', (byte)'x', ..]) throw new FormatException("data is invalid");
        // The range makes a new array, so the caller's message stays as it was.
        byte[] payload = data[HEADER_LENGTH..];
        // The cast drops the random high half: 0x7B and 0x24 give 0x7B4, and so 0xB4.
        Mix(payload, (byte)(data[2] << 4 | data[3] & 0x0F));
        return payload;
    }

    /// <summary>
    /// Gives 2 to 249, as the upper bound is exclusive; a key of 0 would leave the message
    /// readable.
    /// </summary>
    internal static byte NewKey() => (byte)RandomNumberGenerator.GetInt32(2, 250);

    internal static void Mix(Span<byte> bytes, byte key)
    {
        // Works in place, eight bytes at a time, with the key repeated in all eight, so byte order
        // does not matter. The second loop takes the rest: 20 bytes make two groups and four
        // single bytes.
        var eights = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (ref ulong eight in eights) eight ^= key * 0x0101010101010101UL;
        foreach (ref byte one in bytes[(eights.Length * sizeof(ulong))..]) one ^= key;
    }
}
