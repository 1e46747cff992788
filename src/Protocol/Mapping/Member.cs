/*
 * Reads and writes one member of a record through the codec of the member's type. FieldMember
 * reaches its value by the field's distance within the object, PropertyMember through getter and
 * setter delegates. Callers look at CanRead before IsMissing or Encode, and at CanWrite before
 * Decode, because a property may lack either accessor.
 */
namespace Fair.Protocol;

/// <summary>One member of a record type as it travels.</summary>
internal abstract class Member(WireName name)
{
    public WireName Name { get; } = name;

    public virtual bool CanRead => true;
    public virtual bool CanWrite => true;

    /// <summary>Written only when it is there, as texts, lists and records are.</summary>
    public abstract bool CanBeMissing { get; }

    public abstract bool IsMissing(object record);

    public abstract void Encode(IQevWriter writer, object record, O2QContext context);

    /// <param name="inMerge">Fill the list, map or record that the member holds already.</param>
    public abstract void Decode(IQevReader reader, object record, bool inMerge);
}

/// <summary>
/// The place must have been measured for this field on the record's own type, since FieldPlaces.At
/// checks neither the object nor T.
/// </summary>
internal sealed class FieldMember<T>(WireName name, nint place) : Member(name)
{
    private readonly Codec<T> codec = Codecs.Of<T>();

    /// <summary>
    /// True for reference types, whose default is null; false for int, bool or an enumeration,
    /// which therefore cannot be missing.
    /// </summary>
    public override bool CanBeMissing => default(T) is null;

    public override bool IsMissing(object record) => FieldPlaces.At<T>(record, place) is null;

    public override void Encode(IQevWriter writer, object record, O2QContext context)
    {
        var value = FieldPlaces.At<T>(record, place);
        if (value is null) writer.EncodeNull();
        else codec.Encode(writer, value, context);
    }

    /// <summary>
    /// The result is stored even when the codec filled the old object, as it may be a new object or
    /// null. Outside a merge the codec starts from nothing, so an old list is replaced and left
    /// untouched.
    /// </summary>
    public override void Decode(IQevReader reader, object record, bool inMerge) =>
        FieldPlaces.At<T>(record, place) = codec.Decode(reader, inMerge ? FieldPlaces.At<T>(record, place) : default, false)!;
}

internal sealed class PropertyMember<TRecord, T>(WireName name, Func<TRecord, T>? get, Action<TRecord, T?>? set) : Member(name)
{
    private readonly Codec<T> codec = Codecs.Of<T>();

    public override bool CanRead => get != null;
    public override bool CanWrite => set != null;
    public override bool CanBeMissing => default(T) is null;

    public override bool IsMissing(object record) => get!((TRecord)record) is null;

    public override void Encode(IQevWriter writer, object record, O2QContext context)
    {
        if (get!((TRecord)record) is { } value) codec.Encode(writer, value, context);
        else writer.EncodeNull();
    }

    /// <summary>
    /// Without a getter there is no old value to hand over, so even a merge starts from nothing.
    /// </summary>
    public override void Decode(IQevReader reader, object record, bool inMerge) =>
        set!((TRecord)record, codec.Decode(reader, inMerge && get != null ? get((TRecord)record) : default, false));
}
