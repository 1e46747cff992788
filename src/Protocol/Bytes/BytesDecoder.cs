/*
 * Walks a message of type bytes and payloads, either building a tree of values, skipping them or
 * passing them on to a writer. Decoders come from a pool through Get and go back through Dispose,
 * which clears the state of the message. Texts are collected in the order they are read, because a
 * later reference names a text by its position; every path that meets a text must therefore add
 * it. Containers go through Enter, which checks the count and the depth, and are left through
 * Close.
 */
namespace Fair.Protocol;

/// <summary>
/// Reads one message. The bytes may come from anyone: what is wrong with them is a <see cref="FormatException"/>,
/// and reading takes time and memory in proportion to their number.
/// </summary>
public sealed partial class BytesDecoder : DataReader, IDisposable
{
    /// <summary>
    /// Containers are read by recursion, so this also bounds the use of the stack, whose overflow
    /// could not be caught.
    /// </summary>
    private const int DEEPEST_NESTING = 100;

    /// <summary>Room made before the first of many values is read; a message can promise more than it holds.</summary>
    internal const int MOST_PROMISED = 64;

    /// <summary>
    /// The position in this list is the index that a StringRef carries. Names and values share the
    /// one list.
    /// </summary>
    private readonly List<string> strArr = [];
    private int depth;

    public static BytesDecoder Get(byte[] bytes)
    {
        var decoder = IdlePool<BytesDecoder>.Get();
        decoder.Reset(bytes);
        return decoder;
    }

    /// <summary>
    /// The next Get on this thread may hand out the same object, so nobody may use it afterwards.
    /// Clearing the depth matters after a failure, when the containers entered were never closed.
    /// </summary>
    public void Dispose()
    {
        Reset(null);
        strArr.Clear();
        depth = 0;
        converted = 0;
        IdlePool<BytesDecoder>.Return(this);
    }

    public QevTypes DecodeQevType() => (QevTypes)ReadByte();

    public QevTypes PeekQevType() => (QevTypes)PeekByte();

    public QevValue Decode() => Decode(DecodeQevType());

    /// <summary>
    /// The type byte must have been read already. A date becomes a QevLong, so the tree no longer
    /// tells it from a number, and an unlisted type gives null without reading further.
    /// </summary>
    public QevValue Decode(QevTypes type) => type switch
    {
        QevTypes.Int => new QevInt(ReadInt32()),
        QevTypes.Long or QevTypes.DateTime => new QevLong(ReadInt64()),
        QevTypes.Float => new QevFloat(ReadSingle()),
        QevTypes.Double => new QevDouble(ReadDouble()),
        QevTypes.String => new QevString(DecodeString()),
        QevTypes.StringRef => new QevString(DecodeStringRef()),
        QevTypes.Boolean => new QevBoolean(ReadBoolean()),
        QevTypes.Binary => new QevBinary(DecodeBinary()),
        QevTypes.Document => DecodeDocument(),
        QevTypes.Array => DecodeArray(),
        _ => QevNull.Null,
    };

    public string DecodeString()
    {
        // The length counts UTF-8 bytes, not characters.
        string text = ReadUTF(Read7BitEncodedInt());
        strArr.Add(text);
        return text;
    }

    public string DecodeStringRef()
    {
        int index = Read7BitEncodedInt();
        // Indexes start at 0: after the texts "id" and "name", 0 and 1 are good and 2 throws. The
        // cast turns a negative index into a huge one, so one comparison covers both ends.
        return (uint)index < (uint)strArr.Count ? strArr[index] : throw new FormatException("A text refers to none before it");
    }

    public byte[] DecodeBinary() => ReadBytes(Read7BitEncodedInt());

    public QevDocument DecodeDocument()
    {
        int count = Enter(bytesEach: 2);
        // Enter bounds the count by the bytes left, but each nested container could claim those
        // same bytes again, so the room made in advance is capped as well.
        var document = new QevDocument(Math.Min(count, MOST_PROMISED));
        for (int i = 0; i < count; i++)
        {
            // Names are read as any value converted to text, which lets them be references.
            string name = DecodeAsString();
            document[name] = Decode();
        }
        Close();
        return document;
    }

    public QevArray DecodeArray()
    {
        int count = Enter(bytesEach: 1);
        var array = new QevArray(Math.Min(count, MOST_PROMISED));
        for (int i = 0; i < count; i++) array.Add(Decode());
        Close();
        return array;
    }

    public void DecodeSkip() => DecodeSkip(DecodeQevType());

    /// <summary>Passes over a value. Its texts still count, since later ones may refer to them.</summary>
    public void DecodeSkip(QevTypes type)
    {
        // Types without a case, such as null, have no payload, so there is nothing to pass over.
        switch (type)
        {
            case QevTypes.Int or QevTypes.Float: Skip(4); break;
            case QevTypes.Long or QevTypes.Double or QevTypes.DateTime: Skip(8); break;
            case QevTypes.Boolean: Skip(1); break;
            case QevTypes.String: DecodeString(); break;
            case QevTypes.StringRef: Read7BitEncodedInt(); break;
            case QevTypes.Binary: Skip(Read7BitEncodedInt()); break;
            // Three pairs are six values. Doubling cannot overflow, as Enter allows no more pairs
            // than half the bytes left.
            case QevTypes.Document: SkipValues(Enter(bytesEach: 2) * 2); break;
            case QevTypes.Array: SkipValues(Enter(bytesEach: 1)); break;
        }
    }

    /// <summary>Writes the next value elsewhere as it is read.</summary>
    public void DecodeTo(IQevWriter writer)
    {
        // No tree is built: each value goes to the writer before the next one is read, so a fault
        // further on leaves the writer with a part of the message.
        var type = DecodeQevType();
        switch (type)
        {
            case QevTypes.Int: writer.Encode(ReadInt32()); break;
            // Both are passed on as a plain number, so a date loses its type here.
            case QevTypes.Long or QevTypes.DateTime: writer.Encode(ReadInt64()); break;
            case QevTypes.Float: writer.Encode(ReadSingle()); break;
            case QevTypes.Double: writer.Encode(ReadDouble()); break;
            case QevTypes.String: writer.Encode(DecodeString()); break;
            // The full text is handed over, since an index is only valid in the table of this
            // message.
            case QevTypes.StringRef: writer.Encode(DecodeStringRef()); break;
            case QevTypes.Boolean: writer.Encode(ReadBoolean()); break;
            case QevTypes.Binary: writer.Encode(DecodeBinary()); break;
            case QevTypes.Document:
                int names = Enter(bytesEach: 2);
                writer.OpenDocument(names);
                for (int i = 0; i < names; i++)
                {
                    writer.Name(DecodeAsString());
                    DecodeTo(writer);
                }
                // The first call ends the container in the output, the second leaves the level
                // that Enter went down here.
                writer.Close();
                Close();
                break;
            case QevTypes.Array:
                int items = Enter(bytesEach: 1);
                writer.OpenArray(items);
                for (int i = 0; i < items; i++)
                {
                    writer.Item();
                    DecodeTo(writer);
                }
                writer.Close();
                Close();
                break;
            default: writer.EncodeNull(); break;
        }
    }

    private void SkipValues(int count)
    {
        for (int i = 0; i < count; i++) DecodeSkip();
        // Leaves the level that the caller entered while working out the count.
        Close();
    }

    /// <summary>Goes one level down and gives the number of values there, which the remaining bytes must be able to hold.</summary>
    private int Enter(int bytesEach)
    {
        int count = Read7BitEncodedInt();
        // With 9 bytes left and 2 for each pair, 4 pairs pass and 5 throw. A negative count
        // becomes huge through the cast and throws as well.
        if ((uint)count > (uint)(Left / bytesEach)) throw new FormatException("A count is beyond the end of the message");
        // The hundredth level is still allowed, the next one throws.
        if (++depth > DEEPEST_NESTING) throw new FormatException("The message is nested too deep");
        return count;
    }
}
