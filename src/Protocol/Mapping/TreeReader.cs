/*
 * Answers the calls of a decoder from a QevValue already in memory. The stack keeps each open
 * container with the position of its next child, and the typed reads all go through Decode, which
 * takes that child and moves on by one. Each successful open needs one Close.
 */
namespace Fair.Protocol;

/// <summary>Walks through a tree of values for a record that is filled from it.</summary>
internal sealed class TreeReader(QevValue root) : IQevReader
{
    private readonly Stack<(QevValue Container, int Position)> open = [];

    public bool NextIsNull => Peek().IsNull;

    /// <summary>
    /// Looks the name up without moving, so the document can still be read from its start.
    /// </summary>
    public string? NextRecordType => Peek().AsDocument?["_t_"]?.AsString;

    public int DecodeAsInt32() => Decode().AsInt;
    public long DecodeAsInt64() => Decode().AsLong;
    public float DecodeAsFloat32() => Decode().AsFloat;
    public double DecodeAsFloat64() => Decode().AsDouble;
    public bool DecodeAsBoolean() => Decode().AsBoolean;
    public string DecodeAsString() => Decode().AsString;
    public byte[]? DecodeAsBinary() => Decode().AsBinary;
    public DateTime DecodeAsDateTime() => Decode().AsDateTime;
    public void DecodeSkip() => Decode();

    public QevValue Decode()
    {
        var value = Peek();
        // The parent moves on before a child container is pushed, so after Close it already stands
        // at the next sibling. With nothing open, the root stays current.
        if (open.TryPop(out var at)) open.Push((at.Container, at.Position + 1));
        return value;
    }

    public bool OpenDocument(out int count)
    {
        var value = Decode();
        count = value.AsDocument?.Count ?? 0;
        if (value.IsDocument) open.Push((value, 0));
        return value.IsDocument;
    }

    public string ReadName(string expected)
    {
        var (document, position) = open.Peek();
        string name = document.AsDocument![position].name;
        // Returns the caller's own instance on a match, which RecordCodec compares by reference.
        // The position moves only when the value is read.
        return name == expected ? expected : name;
    }

    public bool OpenArray(out int count)
    {
        var value = Decode();
        count = value.AsArray?.Count ?? 0;
        if (value.IsArray) open.Push((value, 0));
        return value.IsArray;
    }

    public void Close() => open.Pop();

    private QevValue Peek() => !open.TryPeek(out var at) ? root
        : at.Container is QevDocument document ? document[at.Position].value
        : at.Container.AsArray![at.Position]!;
}
