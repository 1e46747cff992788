/*
 * Reads forward through a byte array with a single position. Nearly all reads go through Take,
 * which checks the length and moves on, so a failed check leaves the position where it was. Reset
 * puts in another array and starts from its beginning, which lets one reader serve many messages.
 */
using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Text;

namespace Fair.Protocol;

/// <summary>Reads little-endian numbers and texts. Whatever the bytes do not hold is a <see cref="FormatException"/>.</summary>
public class DataReader(byte[]? buffer = null)
{
    private byte[] buffer = buffer ?? [];
    private int pos;

    /// <summary>How many bytes are still to be read.</summary>
    public int Left => buffer.Length - pos;

    public void Reset(byte[]? buffer)
    {
        this.buffer = buffer ?? [];
        pos = 0;
    }

    /// <summary>
    /// The source is checked first, so a message that is too short leaves the target untouched.
    /// </summary>
    public void Read(byte[] into, int offset, int count) => Take(count).CopyTo(into.AsSpan(offset, count));

    public byte PeekByte() => (uint)pos < (uint)buffer.Length ? buffer[pos] : throw TooShort();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public byte ReadByte() => (uint)pos < (uint)buffer.Length ? buffer[pos++] : throw TooShort();

    public bool ReadBoolean() => ReadByte() != 0;
    public short ReadInt16() => BinaryPrimitives.ReadInt16LittleEndian(Take(2));
    public ushort ReadUInt16() => (ushort)ReadInt16();
    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));
    public uint ReadUInt32() => (uint)ReadInt32();
    public long ReadInt64() => BinaryPrimitives.ReadInt64LittleEndian(Take(8));
    public ulong ReadUInt64() => (ulong)ReadInt64();
    public float ReadSingle() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));
    public double ReadDouble() => BinaryPrimitives.ReadDoubleLittleEndian(Take(8));

    public string ReadUTF(int count) => Encoding.UTF8.GetString(Take(count));

    /// <summary>
    /// Copied, because Take gives a view into the buffer itself.
    /// </summary>
    public byte[] ReadBytes(int count) => Take(count).ToArray();

    public int Read7BitEncodedInt()
    {
        int first = ReadByte();
        // The high bit says that more follows; without it, this byte is the whole number.
        if (first < 0x80) return first;
        uint value = (uint)first & 0x7F;
        // At most four more bytes, at shifts 7, 14, 21 and 28. The bytes AC 02 give 0x2C + (2 <<
        // 7) = 300.
        for (int shift = 7; shift < 35; shift += 7)
        {
            byte next = ReadByte();
            value |= (uint)(next & 0x7F) << shift;
            if (next < 0x80) return (int)value;
        }
        throw new FormatException("Format_Bad7BitInt32");
    }

    public void Skip(int count) => Take(count);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected ReadOnlySpan<byte> Take(int count)
    {
        // As unsigned, a count of -1 is 4,294,967,295, so negative counts fail here too. Comparing
        // with what is left avoids adding to the position, which could overflow.
        if ((uint)count > (uint)(buffer.Length - pos)) throw TooShort();
        var bytes = new ReadOnlySpan<byte>(buffer, pos, count);
        pos += count;
        return bytes;
    }

    private static FormatException TooShort() => new("The message ends inside a value");
}
