using System.Runtime.CompilerServices;

namespace Fair.Protocol;

/// <summary>Numbers, texts, bytes and times.</summary>
internal sealed class PlainCodec<T>(Action<IQevWriter, T> write, Func<IQevReader, T?> read) : Codec<T>
{
    public override void Encode(IQevWriter writer, T value, O2QContext context) => write(writer, value);

    public override T? Decode(IQevReader reader, T? existing, bool inOverride) => read(reader);
}

/// <summary>Enumerations travel as their number, also one that no member has.</summary>
internal sealed class EnumCodec<T> : Codec<T> where T : struct, Enum
{
    public override void Encode(IQevWriter writer, T value, O2QContext context)
    {
        if (Enum.GetUnderlyingType(typeof(T)) != typeof(int)) throw new InvalidCastException($"{typeof(T)} does not travel: only enumerations of int do");
        writer.Encode(Unsafe.As<T, int>(ref value));
    }

    public override T Decode(IQevReader reader, T existing, bool inOverride) => (T)Enum.ToObject(typeof(T), reader.DecodeAsInt32());
}

/// <summary>Values that a record keeps as they came.</summary>
internal sealed class NodeCodec<T> : Codec<T> where T : QevValue
{
    public override void Encode(IQevWriter writer, T value, O2QContext context) => writer.Encode((QevValue)value);

    public override T? Decode(IQevReader reader, T? existing, bool inOverride) => reader.Decode() as T;
}

/// <summary>A member of no certain type is written as what it holds, and read as a tree of values.</summary>
internal sealed class ObjectCodec : Codec<object>
{
    public override void Encode(IQevWriter writer, object value, O2QContext context)
    {
        if (value.GetType() != typeof(object))
        {
            Codecs.Of(value.GetType()).EncodeObject(writer, value, context, typeof(object));
            return;
        }
        writer.OpenDocument(0);
        writer.Close();
    }

    public override object Decode(IQevReader reader, object? existing, bool inOverride) => reader.Decode();
}
