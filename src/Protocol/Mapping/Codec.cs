namespace Fair.Protocol;

/// <summary>How values of one type are written and read. Found once for each type, then kept.</summary>
internal abstract class Codec
{
    /// <param name="declared">The type under which a reader will expect the value; none for the whole message.</param>
    public abstract void EncodeObject(IQevWriter writer, object value, O2QContext context, Type? declared);

    public abstract object? DecodeObject(IQevReader reader, object? existing, bool inOverride);
}

internal abstract class Codec<T> : Codec
{
    public abstract void Encode(IQevWriter writer, T value, O2QContext context);

    /// <param name="existing">Filled further where the type allows it.</param>
    /// <param name="inOverride">Fill the existing object with new values in place of merging into its old ones.</param>
    public abstract T? Decode(IQevReader reader, T? existing, bool inOverride);

    public override void EncodeObject(IQevWriter writer, object value, O2QContext context, Type? declared) => Encode(writer, (T)value, context);

    public override object? DecodeObject(IQevReader reader, object? existing, bool inOverride) =>
        Decode(reader, existing is T same ? same : default, inOverride);
}
