/*
 * Writes each value as a type byte followed by its payload, into the buffer inherited from
 * DataWriter. Each text goes through a table kept for the message: the first use is written out
 * and takes the next place, later ones only give that place. The places must come out as the
 * reader counts them, one for each text written in full. Take an encoder with Get, write, fetch
 * the Result and then dispose it, which clears the tables and returns it to the pool.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Fair.Protocol;

/// <summary>Writes one message. A text that the message held before, name or value, is written as a short reference.</summary>
public sealed class BytesEncoder : DataWriter, IQevWriter
{
    /// <summary>
    /// Each text written in full here, with its place in the message's table.
    /// </summary>
    private readonly Dictionary<string, int> strMap = [];
    /// <summary>
    /// Zero means that the name has not been written yet, so place 0 is kept as 1. It spares known
    /// names the hashing of their text.
    /// </summary>
    private int[] nameIndexes = []; // By the name's number: its place in the string table, plus one
    private int textsBefore;

    public static BytesEncoder Get() => IdlePool<BytesEncoder>.Get();

    /// <summary>Goes on after the beginning of a message that was written elsewhere.</summary>
    /// <param name="texts">How many places of the string table are taken.</param>
    internal static BytesEncoder GetAfter(int texts)
    {
        var encoder = Get();
        // With 3 places taken, the first new text gets place 3. Texts of the earlier part are not
        // known here, so they are written in full again under a new place.
        encoder.textsBefore = texts;
        return encoder;
    }

    /// <summary>How many places of the string table are taken.</summary>
    internal int Texts => textsBefore + strMap.Count;

    public override void Dispose()
    {
        Reset();
        strMap.Clear();
        textsBefore = 0;
        // The places hold for one message only; a leftover would refer to a text that the next
        // message lacks. The array itself is kept.
        Array.Clear(nameIndexes);
        IdlePool<BytesEncoder>.Return(this);
    }

    /// <summary>
    /// A copy, so it stays valid after the encoder is disposed and used again.
    /// </summary>
    public byte[] Result() => ToArray();

    public void EncodeQevType(QevTypes type) => Write((byte)type);

    public void EncodeNull() => EncodeQevType(QevTypes.Null);

    public void Encode(int value)
    {
        // One claim for the type byte and the four bytes of the number, so room is checked once.
        ref byte at = ref Claim(5);
        at = (byte)QevTypes.Int;
        Put(ref Unsafe.Add(ref at, 1), value);
    }

    public void Encode(long value) => Encode(QevTypes.Long, value);

    public void Encode(float value)
    {
        EncodeQevType(QevTypes.Float);
        Write(value);
    }

    public void Encode(double value)
    {
        EncodeQevType(QevTypes.Double);
        Write(value);
    }

    public void Encode(bool value)
    {
        EncodeQevType(QevTypes.Boolean);
        Write(value);
    }

    /// <summary>
    /// Unlike the overloads for bytes and containers, a missing text is an error here and not
    /// written as null.
    /// </summary>
    public void Encode(string? value) => EncodeText(value ?? throw new ArgumentNullException(nameof(value)));

    public void Encode(byte[]? value)
    {
        if (value == null)
        {
            EncodeNull();
            return;
        }
        EncodeQevType(QevTypes.Binary);
        Write7BitEncodedInt(value.Length);
        Write(value);
    }

    public void Encode(DateTime value) => Encode(QevTypes.DateTime, UnixTime.ToMilliseconds(value));

    public void Encode(QevDocument? value)
    {
        if (value == null)
        {
            EncodeNull();
            return;
        }
        // The count goes first and nothing marks the end, so exactly that many pairs must follow.
        OpenDocument(value.Count);
        for (int i = 0; i < value.Count; i++)
        {
            EncodeText(value[i].name);
            Encode(value[i].value);
        }
    }

    public void Encode(QevArray? value)
    {
        if (value == null)
        {
            EncodeNull();
            return;
        }
        OpenArray(value.Count);
        for (int i = 0; i < value.Count; i++) Encode(value[i]);
    }

    public void Encode(QevValue? value)
    {
        // A missing value has no type either and falls to the default, which writes null.
        switch (value?.Type)
        {
            case QevTypes.Int: Encode(value.AsInt); break;
            // A date held in a tree goes out with the type Long; only the DateTime overload writes
            // the date type.
            case QevTypes.Long or QevTypes.DateTime: Encode(value.AsLong); break;
            case QevTypes.Float: Encode(value.AsFloat); break;
            case QevTypes.Double: Encode(value.AsDouble); break;
            case QevTypes.String: EncodeText(value.AsString); break;
            case QevTypes.Boolean: Encode(value.AsBoolean); break;
            case QevTypes.Binary: Encode(value.AsBinary); break;
            case QevTypes.Document: Encode(value.AsDocument); break;
            case QevTypes.Array: Encode(value.AsArray); break;
            default: EncodeNull(); break;
        }
    }

    public void OpenDocument(int count)
    {
        EncodeQevType(QevTypes.Document);
        Write7BitEncodedInt(count);
    }

    public void OpenArray(int count)
    {
        EncodeQevType(QevTypes.Array);
        Write7BitEncodedInt(count);
    }

    public void Name(WireName name)
    {
        // Grows with 256 places to spare: number 300 gives a length of 556. This must come before
        // the reference below is taken, because resizing replaces the array.
        if (name.Number >= nameIndexes.Length) Array.Resize(ref nameIndexes, name.Number + 256);
        ref int index = ref nameIndexes[name.Number];
        // A name not seen by its number may still be known as a text, for instance from an earlier
        // value; EncodeText then writes a reference and gives the existing place.
        if (index > 0) EncodeRef(index - 1);
        else index = EncodeText(name.Text) + 1;
    }

    public void Name(string name) => EncodeText(name);

    /// <summary>
    /// Nothing stands between items, since the count and the type bytes already divide them.
    /// </summary>
    void IQevWriter.Item() { }

    void IQevWriter.Close() { }

    /// <summary>Writes the text or the reference to it, and gives its place in the table.</summary>
    private int EncodeText(string text)
    {
        // One lookup both finds and adds. The reference is good only until the table changes, so
        // the index is stored before anything else is added.
        ref int index = ref CollectionsMarshal.GetValueRefOrAddDefault(strMap, text, out bool known);
        if (known)
        {
            EncodeRef(index);
            return index;
        }
        // The new entry is already counted in Texts, hence the minus one: with 3 places before and
        // an empty table, Texts is now 4 and the index 3.
        index = Texts - 1;
        EncodeQevType(QevTypes.String);
        // Bytes and not characters: "é" is one character but counts as 2.
        Write7BitEncodedInt(Encoding.UTF8.GetByteCount(text));
        WriteUTF(text);
        return index;
    }

    private void EncodeRef(int index)
    {
        EncodeQevType(QevTypes.StringRef);
        Write7BitEncodedInt(index);
    }

    /// <summary>
    /// The type byte and eight more; dates and long numbers differ only in the type.
    /// </summary>
    private void Encode(QevTypes type, long value)
    {
        ref byte at = ref Claim(9);
        at = (byte)type;
        Put(ref Unsafe.Add(ref at, 1), value);
    }
}
