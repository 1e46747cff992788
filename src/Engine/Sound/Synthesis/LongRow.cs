using System.Runtime.InteropServices;

namespace Fair.Engine;

/// <summary>
/// Many numbers out of the garbage collector's reach: sounds in the making take hundreds of megabytes one after the other,
/// and it would let them lie until it next looks everywhere. Whoever holds a row disposes of it.
/// </summary>
internal sealed unsafe class LongRow<T> : IDisposable where T : unmanaged
{
    private T* start;
    private int room;

    public LongRow(int inLength = 0) => Extend(inLength);

    ~LongRow() => Free();

    public int Length { get; private set; }

    public Span<T> Span => new(start, Length);

    /// <summary>What is new is zero.</summary>
    public void Extend(int inLength)
    {
        if (inLength <= Length) return;
        if (start == null) start = (T*)NativeMemory.AllocZeroed((nuint)inLength, (nuint)sizeof(T));
        else if (inLength > room) start = (T*)NativeMemory.Realloc(start, (nuint)inLength * (nuint)sizeof(T));
        if (room > 0) new Span<T>(start + Length, inLength - Length).Clear();
        room = Math.Max(room, inLength);
        Length = inLength;
    }

    public void Cut(int inLength) => Length = inLength;

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    private void Free()
    {
        NativeMemory.Free(start);
        start = null;
        Length = room = 0;
    }
}
