/*
 * Joins records to their two forms, value trees and message bytes. Writing goes through the
 * private Write, which picks the codec by the object's run-time type and lets it drive a
 * TreeWriter or BytesEncoder. Reading picks the codec by the given type, by T or by the present
 * object, and drives it with a TreeReader or BytesDecoder. Callers must keep the returned or ref
 * value, because a codec may fill the present object or make a new one.
 */
namespace Fair.Protocol;

/// <summary>Turns records into messages and back. Reading into a present record merges.</summary>
public static partial class QevUtils
{
    /// <summary>A record as a tree of values.</summary>
    public static QevValue O2Q(object? obj, O2QConfig? cfg = null)
    {
        var writer = new TreeWriter();
        Write(writer, obj, cfg);
        return writer.Result;
    }

    /// <summary>The same for a record within another, with what its owner was told.</summary>
    public static QevValue O2Q(object? obj, O2QContext context)
    {
        var writer = new TreeWriter();
        Write(writer, obj, context);
        return writer.Result;
    }

    /// <summary>A plain value as it is.</summary>
    public static QevValue O2Q(QevValue? value) => value ?? QevNull.Null;

    /// <summary>A record as the bytes of a message.</summary>
    public static byte[] O2D(object? obj, O2QConfig? cfg = null)
    {
        using var encoder = BytesEncoder.Get();
        Write(encoder, obj, cfg);
        return encoder.Result();
    }

    /// <summary>
    /// A missing value gives null and leaves obj untouched; it does not mean that there is nothing
    /// to merge.
    /// </summary>
    public static object? Q2O(QevValue? value, object? obj, Type type, bool inOverride = false) =>
        value == null ? null : Codecs.Of(type).DecodeObject(new TreeReader(value), obj, inOverride);

    /// <summary>
    /// With a null obj the type is plain object, so the result is a tree of values and not a
    /// record.
    /// </summary>
    public static void Q2O(QevValue? value, ref object? obj, bool inOverride = false) =>
        obj = Q2O(value, obj, TypeOf(obj), inOverride);

    /// <summary>
    /// Here T picks the codec, not the object's own type. A null value resets obj to its default,
    /// which is 0 for an int.
    /// </summary>
    public static void Q2O<T>(QevValue? value, ref T? obj, bool inOverride = false) =>
        obj = value == null ? default : Codecs.Of<T>().Decode(new TreeReader(value), obj, inOverride);

    public static T? Q2O<T>(QevValue? value, bool inOverride = false)
    {
        T? obj = default;
        Q2O(value, ref obj, inOverride);
        return obj;
    }

    public static object? D2O(byte[]? bytes, object? obj, Type type, bool inOverride = false)
    {
        // Null bytes end the call before a decoder is taken; the object that was passed in keeps
        // its content.
        if (bytes == null) return null;
        using var decoder = BytesDecoder.Get(bytes);
        return Codecs.Of(type).DecodeObject(decoder, obj, inOverride);
    }

    public static void D2O(byte[]? bytes, ref object? obj, bool inOverride = false) =>
        obj = D2O(bytes, obj, TypeOf(obj), inOverride);

    public static void D2O<T>(byte[]? bytes, ref T? obj, bool inOverride = false)
    {
        if (bytes == null)
        {
            obj = default;
            return;
        }
        using var decoder = BytesDecoder.Get(bytes);
        // The assignment comes before the decoder is disposed at the end of the method, so
        // decoding has finished by then.
        obj = Codecs.Of<T>().Decode(decoder, obj, inOverride);
    }

    /// <summary>
    /// Starts from the default of T, so there is nothing old to merge with.
    /// </summary>
    public static T? D2O<T>(byte[]? bytes, bool inOverride = false)
    {
        T? obj = default;
        D2O(bytes, ref obj, inOverride);
        return obj;
    }

    /// <summary>The members of a record type by their names in messages.</summary>
    public static IReadOnlyDictionary<string, PropInfo> GetAliasMap(TypeInfo typeInfo) => typeInfo.Shape.ByWireName;

    /// <summary>
    /// Without a cfg the shared default context is used: debug off, missing members left out, no
    /// type names. A given cfg gets a context of its own.
    /// </summary>
    internal static void Write(IQevWriter writer, object? obj, O2QConfig? cfg = null) =>
        Write(writer, obj, cfg is { } config ? new(config) : O2QContext.Default);

    /// <summary>
    /// The declared type goes along so that a codec can compare it with the real one; it is null
    /// unless the caller's context carries one.
    /// </summary>
    private static void Write(IQevWriter writer, object? obj, O2QContext context)
    {
        if (obj == null) writer.EncodeNull();
        else Codecs.Of(obj.GetType()).EncodeObject(writer, obj, context, context.declareType);
    }

    private static Type TypeOf(object? obj) => obj?.GetType() ?? typeof(object);
}
