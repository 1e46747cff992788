/*
 * Appends to one array that grows as needed; each write claims its bytes through Claim and then
 * fills them. With a stream, Flush passes on what was added since the last time, while the array
 * keeps everything until Reset. Derived writers can claim several bytes at once and fill them with
 * Put.
 */
using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Fair.Protocol;

/// <summary>Writes numbers and texts, little-endian, into memory that grows.</summary>
public class DataWriter : IDisposable
{
    /// <summary>
    /// Reset gives up a larger array, so one huge message does not hold its memory for as long as
    /// the writer lives.
    /// </summary>
    private const int KEPT_CAPACITY = 1 << 20;

    private byte[] bytes = new byte[256];
    private int length;
    /// <summary>
    /// Bytes before this point are already in the stream; it never exceeds the length.
    /// </summary>
    private int flushed;
    private readonly Stream? stream;
    private readonly bool leaveOpen;

    public DataWriter() { }

    /// <summary>Writes into a stream, which has everything after <see cref="Flush"/> or at the end.</summary>
    public DataWriter(Stream stream, bool leaveOpen = false) => (this.stream, this.leaveOpen) = (stream, leaveOpen);

    public void Write(byte value) => Claim(1) = value;
    public void Write(bool value) => Claim(1) = value ? (byte)1 : (byte)0;
    public void Write(short value) => Put(ref Claim(2), value);
    public void Write(ushort value) => Put(ref Claim(2), (short)value);
    public void Write(int value) => Put(ref Claim(4), value);
    public void Write(uint value) => Put(ref Claim(4), (int)value);
    public void Write(long value) => Put(ref Claim(8), value);
    public void Write(ulong value) => Put(ref Claim(8), (long)value);
    /// <summary>
    /// Written through its bit pattern, so the byte order is handled in Put alone.
    /// </summary>
    public void Write(float value) => Put(ref Claim(4), BitConverter.SingleToInt32Bits(value));
    public void Write(double value) => Put(ref Claim(8), BitConverter.DoubleToInt64Bits(value));

    public void Write(ReadOnlySpan<byte> value)
    {
        if (value.Length > 0) value.CopyTo(MemoryMarshal.CreateSpan(ref Claim(value.Length), value.Length));
    }

    /// <summary>The text's UTF-8 bytes alone, without their count.</summary>
    public void WriteUTF(string text)
    {
        // Must be exact, since the claimed bytes count as written whether or not they are filled.
        int count = Encoding.UTF8.GetByteCount(text);
        if (count > 0) Encoding.UTF8.GetBytes(text, MemoryMarshal.CreateSpan(ref Claim(count), count));
    }

    /// <summary>Seven bits a byte, the lowest first; small numbers take one byte.</summary>
    public void Write7BitEncodedInt(int value)
    {
        uint rest = (uint)value;
        // 300 is 0x12C: first AC, its low seven bits with the high bit set, then 02. Shifting as
        // unsigned brings in zeros, so a negative number ends too, after five bytes.
        for (; rest >= 0x80; rest >>= 7) Write((byte)(rest | 0x80));
        Write((byte)rest);
    }

    /// <summary>
    /// Holds everything since the last Reset, including what was flushed.
    /// </summary>
    public byte[] ToArray() => bytes.AsSpan(0, length).ToArray();

    public void Flush()
    {
        stream?.Write(bytes, flushed, length - flushed);
        flushed = length;
    }

    public virtual void Dispose()
    {
        // Must come before the stream is closed, or the last bytes would be lost.
        Flush();
        if (!leaveOpen) stream?.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Begins anew, in the stream as well.</summary>
    public void Reset()
    {
        length = flushed = 0;
        stream?.SetLength(0);
        if (bytes.Length > KEPT_CAPACITY) bytes = new byte[256];
    }

    /// <summary>Room for this many further bytes; the caller fills all of them.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected ref byte Claim(int count)
    {
        // The reference returned points into the present array. Fill it before the next claim,
        // which may move the contents to a larger one.
        int at = length;
        if (bytes.Length - at < count) Grow(count);
        length = at + count;
        return ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(bytes), at);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected static void Put(ref byte at, short value) =>
        Unsafe.WriteUnaligned(ref at, BitConverter.IsLittleEndian ? value : BinaryPrimitives.ReverseEndianness(value));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected static void Put(ref byte at, int value) =>
        Unsafe.WriteUnaligned(ref at, BitConverter.IsLittleEndian ? value : BinaryPrimitives.ReverseEndianness(value));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected static void Put(ref byte at, long value) =>
        Unsafe.WriteUnaligned(ref at, BitConverter.IsLittleEndian ? value : BinaryPrimitives.ReverseEndianness(value));

    /// <summary>
    /// Takes the larger of the need and the double: 256 bytes with 250 used and 10 more become 512,
    /// but with 300 more become 550. Doubling in long avoids overflow near the largest array, and a
    /// need beyond int throws.
    /// </summary>
    private void Grow(int count) => Array.Resize(ref bytes, Math.Max(checked(length + count), (int)Math.Min(bytes.Length * 2L, Array.MaxLength)));
}
