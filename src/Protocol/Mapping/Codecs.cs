/*
 * Picks the codec for a type once and keeps it. Find tries the fixed table first, then
 * enumerations, value trees, arrays, lists, maps and finally classes. Callers that know the type
 * only at run time go through the byType dictionary, while generic callers read a static field
 * that was filled from it. List, array and map codecs ask for the codecs of their parts while they
 * are constructed, so one request can lead to several more.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Fair.Protocol;

/// <summary>Finds the codec of a type.</summary>
internal static class Codecs
{
    /// <summary>
    /// GetOrAdd runs Find outside its locks, which lets Find come back here for the types of items.
    /// Two threads may both build a codec for one type, but only one is kept.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Codec> byType = [];

    /// <summary>
    /// Small integers travel as int and are cast back. Unsigned ones keep their bits in an
    /// unchecked build: the uint 4000000000 is written as -294967296 and read back as 4000000000.
    /// </summary>
    private static readonly Codec[] plain =
    [
        new PlainCodec<int>((w, v) => w.Encode(v), r => r.DecodeAsInt32()),
        new PlainCodec<long>((w, v) => w.Encode(v), r => r.DecodeAsInt64()),
        new PlainCodec<bool>((w, v) => w.Encode(v), r => r.DecodeAsBoolean()),
        new PlainCodec<string>((w, v) => w.Encode(v), r => r.DecodeAsString()),
        new PlainCodec<float>((w, v) => w.Encode(v), r => r.DecodeAsFloat32()),
        new PlainCodec<double>((w, v) => w.Encode(v), r => r.DecodeAsFloat64()),
        new PlainCodec<byte>((w, v) => w.Encode(v), r => (byte)r.DecodeAsInt32()),
        new PlainCodec<sbyte>((w, v) => w.Encode(v), r => (sbyte)r.DecodeAsInt32()),
        new PlainCodec<short>((w, v) => w.Encode(v), r => (short)r.DecodeAsInt32()),
        new PlainCodec<ushort>((w, v) => w.Encode(v), r => (ushort)r.DecodeAsInt32()),
        new PlainCodec<uint>((w, v) => w.Encode((int)v), r => (uint)r.DecodeAsInt32()),
        new PlainCodec<ulong>((w, v) => w.Encode((long)v), r => (ulong)r.DecodeAsInt64()),
        new PlainCodec<byte[]>((w, v) => w.Encode(v), r => r.DecodeAsBinary()),
        new PlainCodec<DateTime>((w, v) => w.Encode(v), r => r.DecodeAsDateTime()),
        new ObjectCodec(),
    ];

    public static Codec<T> Of<T>() => Kept<T>.Codec;

    public static Codec Of(Type type) => byType.GetOrAdd(type, Find);

    private static Codec Find(Type type)
    {
        // Matches on the T of the Codec<T> directly above each table entry, so an entry must
        // derive from Codec<T> without a class between them.
        if (Array.Find(plain, codec => codec.GetType().BaseType!.GenericTypeArguments[0] == type) is { } known) return known;
        if (type.IsEnum) return Make(typeof(EnumCodec<>), type);
        // Value trees, arrays, lists and maps are classes too, so they must be tested before
        // IsClass. A byte[] was already taken from the table and does not become an ArrayCodec.
        if (type.IsAssignableTo(typeof(QevValue))) return Make(typeof(NodeCodec<>), type);
        if (type.IsArray) return Make(typeof(ArrayCodec<>), type.GetElementType()!);
        var shape = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        if (shape == typeof(List<>)) return Make(typeof(ListCodec<>), type.GenericTypeArguments);
        if (shape == typeof(Dictionary<,>)) return Make(typeof(MapCodec<,>), type.GenericTypeArguments);
        if (type.IsClass) return Make(typeof(RecordCodec<>), type);
        // Reached by structs outside the table, such as int?, and by interfaces.
        throw new NotSupportedException($"{type} does not travel: a record is a class");
    }

    private static Codec Make(Type codec, params Type[] of) =>
        (Codec)Activator.CreateInstance(codec.MakeGenericType(of), BindingFlags.Instance | BindingFlags.Public, null, null, null)!;

    /// <summary>
    /// The runtime fills a static field of a generic class once for each T, which spares generic
    /// callers the dictionary lookup.
    /// </summary>
    private static class Kept<T>
    {
        public static readonly Codec<T> Codec = (Codec<T>)Of(typeof(T));
    }
}
