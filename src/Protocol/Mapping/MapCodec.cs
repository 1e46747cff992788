/*
 * Writes a dictionary as a document with one named value for each entry, and reads such a document
 * into a new or present dictionary. Key turns each name back into a key, and a Null value deletes
 * its entry. Merging {2: Null, 3: c} into {1: a, 2: b} therefore leaves {1: a, 3: c}.
 */
namespace Fair.Protocol;

/// <summary>Maps travel as documents, their keys as text. Read into a map they change its entries one by one.</summary>
internal sealed class MapCodec<TKey, TValue> : Codec<Dictionary<TKey, TValue>> where TKey : notnull
{
    /// <summary>
    /// Enough for the longest long, -9223372036854775808, which has 20 characters with its sign.
    /// </summary>
    private const int LONGEST_NUMBER = 20;

    private readonly Codec<TValue> values = Codecs.Of<TValue>();

    public override void Encode(IQevWriter writer, Dictionary<TKey, TValue> value, O2QContext context)
    {
        writer.OpenDocument(value.Count);
        foreach (var (key, item) in value)
        {
            // ToString would give an enumeration member's name, but Key reads such keys through a
            // codec that expects a number.
            writer.Name(key is Enum number ? new QevInt(number).AsString : key.ToString()!);
            if (item is null) writer.EncodeNull();
            else values.Encode(writer, item, context);
        }
        writer.Close();
    }

    public override Dictionary<TKey, TValue>? Decode(IQevReader reader, Dictionary<TKey, TValue>? existing, bool inOverride)
    {
        if (!reader.OpenDocument(out int count)) return null;
        var map = existing ?? new(Math.Min(count, BytesDecoder.MOST_PROMISED));
        // Emptying first drops entries that the message does not mention and leaves no old values
        // to merge into.
        if (inOverride) map.Clear();
        for (int i = 0; i < count; i++)
        {
            // The value already held for this key is handed to its codec, which may fill it
            // further; a null result removes the entry just as Null does.
            var key = Key(reader.ReadName(""));
            if (reader.NextIsNull)
            {
                reader.DecodeSkip();
                map.Remove(key);
            }
            else if (values.Decode(reader, map.GetValueOrDefault(key), false) is { } value) map[key] = value;
            else map.Remove(key);
        }
        reader.Close();
        return map;
    }

    private static TKey Key(string name)
    {
        if (typeof(TKey) == typeof(string)) return (TKey)(object)name;
        if (name.Length > LONGEST_NUMBER) name = "";
        if (typeof(TKey) == typeof(int)) return (TKey)(object)name.AsInt();
        if (typeof(TKey) == typeof(long)) return (TKey)(object)name.AsLong();
        // Other key types, such as enumerations, read the name through their own codec, as if it
        // were a text value in a message.
        return Codecs.Of<TKey>().Decode(new TreeReader(new QevString(name)), default, false)!;
    }
}
