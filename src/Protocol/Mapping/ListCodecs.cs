/*
 * Writes lists as arrays with Item called before each entry, and reads them back by replacing the
 * content, not merging it. Arrays borrow the list codec and convert at both ends.
 */
namespace Fair.Protocol;

internal sealed class ListCodec<T> : Codec<List<T>>
{
    private readonly Codec<T> items = Codecs.Of<T>();

    public override void Encode(IQevWriter writer, List<T> value, O2QContext context)
    {
        writer.OpenArray(value.Count);
        for (int i = 0; i < value.Count; i++)
        {
            writer.Item();
            if (value[i] is { } item) items.Encode(writer, item, context);
            else writer.EncodeNull();
        }
        writer.Close();
    }

    public override List<T>? Decode(IQevReader reader, List<T>? existing, bool inOverride)
    {
        if (!reader.OpenArray(out int count)) return null;
        // A present list is emptied but stays the same object, so others that hold it see the new
        // items.
        existing?.Clear();
        // The count comes from the message, so it reserves room only up to MOST_PROMISED; longer
        // lists grow as items arrive.
        var list = existing ?? new(Math.Min(count, BytesDecoder.MOST_PROMISED));
        for (int i = 0; i < count; i++) list.Add(items.Decode(reader, default, false)!);
        reader.Close();
        return list;
    }
}

internal sealed class ArrayCodec<T> : Codec<T[]>
{
    private readonly Codec<List<T>> lists = Codecs.Of<List<T>>();

    public override void Encode(IQevWriter writer, T[] value, O2QContext context) => lists.Encode(writer, [.. value], context);

    public override T[]? Decode(IQevReader reader, T[]? existing, bool inOverride) => lists.Decode(reader, null, false)?.ToArray();
}
