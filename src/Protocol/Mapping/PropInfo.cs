/*
 * Describes one field or property of a record type and moves its value to and from messages. The
 * two Of methods close a generic subclass over the member's type, so that Encode and Decode work
 * without boxing the value: fields by their distance within the object, properties through
 * delegates. GetValue and SetValue use plain reflection instead. The public canRead and canWrite
 * tell whether a property has the accessor that Encode, IsMissing or Decode will call.
 */
using System.Reflection;

namespace Fair.Protocol;

/// <summary>One member of a record type as it travels.</summary>
public abstract class PropInfo
{
    private readonly MemberInfo member;

    /// <summary>
    /// The member's name must be set before the wire name, which falls back to it when there is no
    /// attribute or its alias is null or empty.
    /// </summary>
    private protected PropInfo(TypeInfo ti, MemberInfo member)
    {
        this.ti = ti;
        this.member = member;
        name = NameOf(member);
        string? alias = GetCustomAttribute<QevPropAttribute>()?.alias;
        WireName = WireName.Of(string.IsNullOrEmpty(alias) ? name : alias);
    }

    /// <summary>The type that has it.</summary>
    public TypeInfo ti { get; }

    /// <summary>
    /// Exactly one of fi and pi is set for a member made by the Of methods; the other is null.
    /// </summary>
    public FieldInfo? fi => member as FieldInfo;

    public PropertyInfo? pi => member as PropertyInfo;

    /// <summary>The member's name, its first letter in lower case.</summary>
    public string name { get; }

    public abstract Type type { get; }

    /// <summary>
    /// For a field pi is null, which does not match the pattern, so a field counts as readable;
    /// canWrite works the same way.
    /// </summary>
    public bool canRead => pi is not { CanRead: false };

    public bool canWrite => pi is not { CanWrite: false };

    /// <summary>The name in messages.</summary>
    internal WireName WireName { get; }

    /// <summary>Written only when it is there, as texts, lists and records are.</summary>
    internal abstract bool CanBeMissing { get; }

    /// <summary>
    /// A field that holds null falls through to pi, which is null for fields, so the result is
    /// still null.
    /// </summary>
    public object? GetValue(object target) => canRead ? fi?.GetValue(target) ?? pi?.GetValue(target) : null;

    public void SetValue(object target, object? value)
    {
        // A property without a setter is passed over silently.
        if (!canWrite) return;
        fi?.SetValue(target, value);
        pi?.SetValue(target, value);
    }

    public T? GetCustomAttribute<T>() where T : Attribute => member.GetCustomAttribute<T>();

    /// <summary>
    /// PlayerName becomes playerName. The invariant rule keeps the names in messages the same under
    /// every system language.
    /// </summary>
    internal static string NameOf(MemberInfo member) => char.ToLowerInvariant(member.Name[0]) + member.Name[1..];

    internal static PropInfo Of(TypeInfo ti, PropertyInfo property)
    {
        // An inherited property is bound to the class that declares it, and the cast to TRecord
        // accepts records of derived classes.
        var of = new[] { property.DeclaringType!, property.PropertyType };
        return (PropInfo)Activator.CreateInstance(typeof(PropertyMember<,>).MakeGenericType(of), ti, property)!;
    }

    /// <summary>
    /// The place must be this field's entry from FieldPlaces.Of, measured on the record type that
    /// will be passed in later.
    /// </summary>
    internal static PropInfo Of(TypeInfo ti, FieldInfo field, nint place) =>
        (PropInfo)Activator.CreateInstance(typeof(FieldMember<>).MakeGenericType(field.FieldType), ti, field, place)!;

    internal abstract bool IsMissing(object record);

    internal abstract void Encode(IQevWriter writer, object record, O2QContext context);

    /// <param name="inMerge">Fill the list, map or record that the member holds already.</param>
    internal abstract void Decode(IQevReader reader, object record, bool inMerge);
}

internal sealed class FieldMember<T>(TypeInfo ti, FieldInfo field, nint place) : PropInfo(ti, field)
{
    /// <summary>
    /// Looked up on construction, so a member type without a codec fails when the record type is
    /// described, not in the middle of a message.
    /// </summary>
    private readonly Codec<T> codec = Codecs.Of<T>();

    public override Type type => typeof(T);

    internal override bool CanBeMissing => default(T) is null;

    internal override bool IsMissing(object record) => FieldPlaces.At<T>(record, place) is null;

    internal override void Encode(IQevWriter writer, object record, O2QContext context)
    {
        var value = FieldPlaces.At<T>(record, place);
        if (value is null) writer.EncodeNull();
        else codec.Encode(writer, value, context);
    }

    /// <summary>
    /// The codec's result is always written back, since it may be the old object filled further, a
    /// new one or null. Passing false for inOverride means that a merge keeps the entries of a map
    /// which the message does not mention.
    /// </summary>
    internal override void Decode(IQevReader reader, object record, bool inMerge) =>
        FieldPlaces.At<T>(record, place) = codec.Decode(reader, inMerge ? FieldPlaces.At<T>(record, place) : default, false)!;
}

internal sealed class PropertyMember<TRecord, T>(TypeInfo ti, PropertyInfo property) : PropInfo(ti, property)
{
    private readonly Codec<T> codec = Codecs.Of<T>();
    /// <summary>
    /// No target is bound, so the record becomes the delegate's first argument and one delegate
    /// serves all records. It stays null where the property lacks that accessor.
    /// </summary>
    private readonly Func<TRecord, T>? get = property.GetMethod?.CreateDelegate<Func<TRecord, T>>();
    private readonly Action<TRecord, T?>? set = property.SetMethod?.CreateDelegate<Action<TRecord, T?>>();

    public override Type type => typeof(T);

    internal override bool CanBeMissing => default(T) is null;

    internal override bool IsMissing(object record) => get!((TRecord)record) is null;

    internal override void Encode(IQevWriter writer, object record, O2QContext context)
    {
        if (get!((TRecord)record) is { } value) codec.Encode(writer, value, context);
        else writer.EncodeNull();
    }

    /// <summary>
    /// Merging needs the old value, so a property that can only be set starts from nothing.
    /// </summary>
    internal override void Decode(IQevReader reader, object record, bool inMerge) =>
        set!((TRecord)record, codec.Decode(reader, inMerge && get != null ? get((TRecord)record) : default, false));
}
