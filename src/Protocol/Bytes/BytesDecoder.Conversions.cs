/*
 * Lets a reader ask for the type it wants while the message decides what is stored: each DecodeAs
 * method takes the type byte, then reads and converts the payload that belongs to it. A value of
 * an unsuitable type is passed over and gives a default, so the next read begins at the right
 * byte. Containers are read by opening them, reading the promised number of values and calling
 * Close. The lengths of converted texts are added up across the whole message, and too large a sum
 * ends the reading.
 */
using System.Globalization;
using System.Text;

namespace Fair.Protocol;

/// <summary>Values read as the type that the reader wants.</summary>
public sealed partial class BytesDecoder : IQevReader
{
    // A long text costs two bytes each time it is referred to, but its length each time it is converted.
    private const long MOST_CONVERTED = 1 << 24;
    /// <summary>
    /// Characters converted so far in this message. Dispose puts it back to zero, so a pooled
    /// decoder starts with the full allowance.
    /// </summary>
    private long converted;

    /// <summary>
    /// Only peeks, so the value is still there to be read. Any type byte outside the listed ones
    /// counts as null, not just the null type.
    /// </summary>
    public bool NextIsNull => PeekQevType() is not (QevTypes.StringRef or >= QevTypes.Int and <= QevTypes.DateTime);

    public string? NextRecordType => null;

    public int DecodeAsInt32()
    {
        // The type byte is gone after this, so each arm must consume its payload and no more, or
        // the values after it would be misread.
        var type = DecodeQevType();
        return type switch
        {
            QevTypes.Int => ReadInt32(),
            QevTypes.Long or QevTypes.DateTime => (int)ReadInt64(),
            QevTypes.Float => (int)ReadSingle(),
            QevTypes.Double => (int)ReadDouble(),
            QevTypes.String or QevTypes.StringRef => TextToConvert(type).AsInt(),
            QevTypes.Boolean => ReadBoolean() ? 1 : 0,
            _ => Nothing<int>(type),
        };
    }

    public long DecodeAsInt64()
    {
        var type = DecodeQevType();
        return type switch
        {
            QevTypes.Int => ReadInt32(),
            QevTypes.Long or QevTypes.DateTime => ReadInt64(),
            QevTypes.Float => (long)ReadSingle(),
            QevTypes.Double => (long)ReadDouble(),
            QevTypes.String or QevTypes.StringRef => TextToConvert(type).AsLong(),
            QevTypes.Boolean => ReadBoolean() ? 1 : 0,
            _ => Nothing<long>(type),
        };
    }

    public float DecodeAsFloat32()
    {
        var type = DecodeQevType();
        return type switch
        {
            QevTypes.Int => ReadInt32(),
            QevTypes.Long or QevTypes.DateTime => ReadInt64(),
            QevTypes.Float => ReadSingle(),
            QevTypes.Double => (float)ReadDouble(),
            QevTypes.String or QevTypes.StringRef => TextToConvert(type).AsFloat(),
            QevTypes.Boolean => ReadBoolean() ? 1 : 0,
            _ => Nothing<float>(type),
        };
    }

    public double DecodeAsFloat64()
    {
        var type = DecodeQevType();
        return type switch
        {
            QevTypes.Int => ReadInt32(),
            QevTypes.Long or QevTypes.DateTime => ReadInt64(),
            QevTypes.Float => ReadSingle(),
            QevTypes.Double => ReadDouble(),
            QevTypes.String or QevTypes.StringRef => TextToConvert(type).AsDouble(),
            QevTypes.Boolean => ReadBoolean() ? 1 : 0,
            _ => Nothing<double>(type),
        };
    }

    /// <summary>
    /// A number is true unless it equals zero, which makes NaN true. Texts are tested without going
    /// through TextToConvert, so they do not use up the allowance.
    /// </summary>
    public bool DecodeAsBoolean()
    {
        var type = DecodeQevType();
        return type switch
        {
            QevTypes.Boolean => ReadBoolean(),
            QevTypes.Int => ReadInt32() != 0,
            QevTypes.Long or QevTypes.DateTime => ReadInt64() != 0,
            QevTypes.Float => ReadSingle() != 0,
            QevTypes.Double => ReadDouble() != 0,
            QevTypes.String => DecodeString().AsBoolean(),
            QevTypes.StringRef => DecodeStringRef().AsBoolean(),
            _ => Nothing<bool>(type),
        };
    }

    /// <summary>
    /// A container is first built as a tree, and its text counts against the allowance. A date
    /// gives its milliseconds as digits, and null gives an empty text rather than a null one.
    /// </summary>
    public string DecodeAsString()
    {
        var type = DecodeQevType();
        return type switch
        {
            QevTypes.String => DecodeString(),
            QevTypes.StringRef => DecodeStringRef(),
            QevTypes.Int => ReadInt32().ToString(CultureInfo.InvariantCulture),
            QevTypes.Long or QevTypes.DateTime => ReadInt64().ToString(CultureInfo.InvariantCulture),
            QevTypes.Float => ReadSingle().ToString(CultureInfo.InvariantCulture),
            QevTypes.Double => ReadDouble().ToString(CultureInfo.InvariantCulture),
            QevTypes.Boolean => ReadBoolean() ? "true" : "false",
            QevTypes.Binary => Convert.ToBase64String(DecodeBinary()),
            QevTypes.Document or QevTypes.Array => Converting(Decode(type).AsString),
            _ => "",
        };
    }

    public byte[]? DecodeAsBinary()
    {
        var type = DecodeQevType();
        return type switch
        {
            QevTypes.Binary => DecodeBinary(),
            QevTypes.String or QevTypes.StringRef => TextToConvert(type).AsBinary(),
            _ => Nothing<byte[]>(type),
        };
    }

    public DateTime DecodeAsDateTime()
    {
        // Goes through the number conversion, so a null or a container is read as 0 milliseconds,
        // and a text holding a number is accepted too.
        long milliseconds = DecodeAsInt64();
        return UnixTime.Fits(milliseconds) ? UnixTime.FromMilliseconds(milliseconds) : throw new FormatException("A time is outside the years 1 to 9999");
    }

    /// <summary>
    /// A name and its value take at least one byte each, hence two bytes for each pair.
    /// </summary>
    public bool OpenDocument(out int count) => Open(QevTypes.Document, bytesEach: 2, out count);

    public bool OpenArray(out int count) => Open(QevTypes.Array, bytesEach: 1, out count);

    public string ReadName(string expected)
    {
        // A name that came earlier arrives as a reference, which is looked up without making a new
        // string.
        if (PeekQevType() != QevTypes.String) return DecodeAsString();
        DecodeQevType();
        var bytes = Take(Read7BitEncodedInt());
        // When the bytes match, the caller's own string is returned and nothing is allocated.
        // Bytes beyond ASCII never match here and are decoded as usual.
        string name = Ascii.Equals(bytes, expected) ? expected : Encoding.UTF8.GetString(bytes);
        // The name takes its place in the table just as in DecodeString; without this, every later
        // reference would point one text too far.
        strArr.Add(name);
        return name;
    }

    /// <summary>
    /// Call it once for each container that was opened with success. After a false result there is
    /// no level to leave.
    /// </summary>
    public void Close() => depth--;

    private bool Open(QevTypes wanted, int bytesEach, out int count)
    {
        var type = DecodeQevType();
        count = 0;
        // Only the wanted type goes a level down. Anything else is skipped whole, so the caller
        // gets false and a count of 0 and can go straight on to the next value.
        if (type == wanted) count = Enter(bytesEach);
        else DecodeSkip(type);
        return type == wanted;
    }

    /// <summary>
    /// For a number or a Boolean the default is 0 or false, since T? without a constraint is not
    /// Nullable; for a byte array it is null.
    /// </summary>
    private T? Nothing<T>(QevTypes type)
    {
        DecodeSkip(type);
        return default;
    }

    private string TextToConvert(QevTypes type) => Converting(type == QevTypes.String ? DecodeString() : DecodeStringRef());

    private string Converting(string text)
    {
        // Summed over the message, not checked text by text: a text of 1,000,000 characters passes
        // 16 times, and the 17th use goes beyond 16,777,216 and throws.
        converted += text.Length;
        return converted <= MOST_CONVERTED ? text : throw new FormatException("The message repeats itself too often");
    }
}
