/*
 * Turns JSON text into a tree by recursive descent over Utf8JsonReader. Advance moves to the next
 * token and J2Q builds the value that begins there, calling itself through Read for each member or
 * item. Each method leaves the reader on the last token of its value, so the caller can simply
 * advance. A number that does not fit a 64-bit integer becomes a double. Faults in the text come
 * out as JsonException with one of three messages.
 */
using System.Text;
using System.Text.Json;

namespace Fair.Protocol;

/// <summary>Reads JSON into a tree of values. Whole numbers become Long, whatever their size.</summary>
public readonly struct JsonDecoder
{
    private const string BAD_VALUE = "Decode json error";
    private const string BAD_OBJECT = "Decode json object error";
    private const string BAD_ARRAY = "Decode json array error";

    public QevValue Decode(string json)
    {
        // The depth limit also bounds the recursion here.
        var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(json), new JsonReaderOptions { MaxDepth = 100 });
        // A new reader stands before the first token, while J2Q expects to be on one. An empty
        // text fails here.
        Advance(ref reader, BAD_VALUE);
        return J2Q(ref reader);
    }

    /// <summary>The value that begins where the reader stands.</summary>
    public QevValue J2Q(ref Utf8JsonReader reader) => reader.TokenType switch
    {
        JsonTokenType.StartObject => ReadObject(ref reader),
        JsonTokenType.StartArray => ReadArray(ref reader),
        JsonTokenType.Number => reader.TryGetInt64(out long whole) ? new QevLong(whole) : new QevDouble(reader.GetDouble()),
        JsonTokenType.String => new QevString(TextOf(ref reader, BAD_VALUE)),
        JsonTokenType.True => new QevBoolean(true),
        JsonTokenType.False => new QevBoolean(false),
        JsonTokenType.Null => QevNull.Null,
        _ => throw NewException(ref reader, BAD_VALUE),
    };

    private QevDocument ReadObject(ref Utf8JsonReader reader)
    {
        var document = new QevDocument();
        while (Advance(ref reader, BAD_OBJECT) != JsonTokenType.EndObject)
        {
            // The name must be taken before moving on, as the reader only gives the text of its
            // present token.
            string name = TextOf(ref reader, BAD_OBJECT);
            Advance(ref reader, BAD_OBJECT);
            // As a FormattableString the place is turned into text only when there is a fault.
            document[name] = Read(ref reader, $".{name}");
        }
        return document;
    }

    private QevArray ReadArray(ref Utf8JsonReader reader)
    {
        var array = new QevArray();
        while (Advance(ref reader, BAD_ARRAY) != JsonTokenType.EndArray) array.Add(Read(ref reader, $"[{array.Count}]"));
        return array;
    }

    /// <summary>A fault says where in the text it lies, one container after the other.</summary>
    private QevValue Read(ref Utf8JsonReader reader, FormattableString place)
    {
        try
        {
            return J2Q(ref reader);
        }
        catch (JsonException fault)
        {
            // Each level puts its own place in front: a bad text as third item of "a" starts with
            // an empty path, becomes [2] and then .a[2].
            throw new JsonException(fault.Message, place + fault.Path, fault.LineNumber, fault.BytePositionInLine, fault.InnerException);
        }
    }

    private static string TextOf(ref Utf8JsonReader reader, string failure)
    {
        try
        {
            // Not null, because it is only called on names and text values.
            return reader.GetString()!;
        }
        catch (InvalidOperationException) // Half of a surrogate pair
        {
            throw NewException(ref reader, failure);
        }
    }

    private static JsonTokenType Advance(ref Utf8JsonReader reader, string failure)
    {
        try
        {
            // False means that the text ended where another token was needed.
            return reader.Read() ? reader.TokenType : throw NewException(ref reader, failure);
        }
        catch (JsonException error) when (error.Message != failure)
        {
            throw new JsonException(failure, "", error.LineNumber, error.BytePositionInLine, error);
        }
    }

    /// <summary>
    /// There is no line number here, and the position counts bytes from the start of the whole
    /// text.
    /// </summary>
    private static JsonException NewException(ref Utf8JsonReader reader, string message) =>
        new(message, "", null, reader.TokenStartIndex);
}
