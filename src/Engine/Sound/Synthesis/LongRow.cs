namespace Fair.Engine;

/// <summary>
/// Many numbers out of the garbage collector's reach: sounds in the making take hundreds of megabytes one after the other,
/// and it would let them lie until it next looks everywhere. Whoever holds a row disposes of it.
/// </summary>
internal sealed unsafe class LongRow<T> : IDisposable where T : unmanaged
{
    private T* start;
    private nuint room;

    public LongRow(int inLength = 0) => Extend(inLength);

    ~LongRow() => Free();

    public int Length { get; private set; }

    public Span<T> Span => new(start, Length);

    /// <summary>What is new is zero.</summary>
    public void Extend(int inLength)
    {
        if (inLength <= Length) return;
        nuint needed = (nuint)inLength * (nuint)sizeof(T);
        if (needed > room)
        {
            var wider = (T*)Workbench.Take(needed, out nuint size);
            Span.CopyTo(new Span<T>(wider, Length));
            Workbench.Give(start, room);
            start = wider;
            room = size;
        }
        new Span<T>(start + Length, inLength - Length).Clear();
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
        Workbench.Give(start, room);
        start = null;
        room = 0;
        Length = 0;
    }
}
