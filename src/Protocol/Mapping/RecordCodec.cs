/*
 * Turns records of class T into documents and back, by the member lists in the RecordShape of T.
 * Writing runs from Write, which in debug mode first asks the context whether it may enter the
 * record, to WriteMembers. Reading starts in Decode, which hands a document that names another
 * fitting type to that type's codec and otherwise fills a record through Read. A T that implements
 * IQev uses no member lists and converts itself by way of a single QevValue.
 */
namespace Fair.Protocol;

/// <summary>Records travel as documents of their members. Read into a record, only the members in the document change.</summary>
internal sealed class RecordCodec<T> : Codec<T> where T : class
{
    private static readonly bool turnsItself = typeof(T).IsAssignableTo(typeof(IQev));

    private readonly TypeInfo info = TypeInfo.Of<T>();

    public override void Encode(IQevWriter writer, T value, O2QContext context)
    {
        // An instance of a subclass goes to the codec of its own class, or its additional members
        // would be lost; T goes along as the declared type, so that the type's name can be
        // written.
        if (value.GetType() == typeof(T)) Write(writer, value, context, typeof(T));
        else Codecs.Of(value.GetType()).EncodeObject(writer, value, context, typeof(T));
    }

    public override void EncodeObject(IQevWriter writer, object value, O2QContext context, Type? declared) =>
        Write(writer, (T)value, context, declared);

    public override T? Decode(IQevReader reader, T? existing, bool inOverride)
    {
        if (reader.NextRecordType is { } name && name != typeof(T).FullName)
        {
            // An unregistered name ends in an exception, while a registered type that does not fit
            // T is skipped and gives null. The codec of the named type sees the same name again,
            // finds it equal to its own and reads on.
            var named = TypeInfo.Of(name)?.type ?? throw new FormatException($"未找到类型: {name}");
            return named.IsAssignableTo(typeof(T)) ? (T?)Codecs.Of(named).DecodeObject(reader, existing, inOverride) : Skip(reader);
        }

        // Only an instance of exactly T is filled in place; for a subclass instance or null a new
        // one is made.
        var record = existing?.GetType() == typeof(T) ? existing : null;
        if (turnsItself)
        {
            record ??= Activator.CreateInstance<T>();
            ((IQev)record).FromQev(reader.Decode());
            return record;
        }
        // What is no document gives null, and Close is left out because nothing was opened.
        if (!reader.OpenDocument(out int count)) return null;
        record ??= Activator.CreateInstance<T>();
        Read(reader, record, count, !inOverride);
        reader.Close();
        return record;
    }

    private void Write(IQevWriter writer, T record, O2QContext context, Type? declared)
    {
        if (!context.config.debug)
        {
            WriteMembers(writer, record, context, declared);
            return;
        }
        // A refused record becomes null, so that its place in the output is still filled. Only the
        // call that was told isFirst ends the tracking.
        if (!context.Enter(record, out bool isFirst)) writer.EncodeNull();
        else WriteMembers(writer, record, context, declared);
        if (isFirst) context.LeaveFirst();
    }

    private void WriteMembers(IQevWriter writer, T record, O2QContext context, Type? declared)
    {
        if (turnsItself)
        {
            writer.Encode(((IQev)record).ToQev(context with { obj = record, declareType = declared }));
            return;
        }
        string? typeName = context.config.encodeTypeInfo && declared != null && declared != typeof(T) ? typeof(T).FullName : null;
        bool omit = context.config.omitempty;
        var shape = info.Shape;
        // The count goes out ahead of the members, so missing ones are taken off beforehand: 5
        // written members, a type name and 2 missing give 5 + 1 - 2 = 4.
        int count = shape.Written.Length + (typeName == null ? 0 : 1);
        if (omit)
            foreach (var member in shape.MaybeMissing)
                if (member.IsMissing(record)) count--;

        writer.OpenDocument(count);
        if (typeName != null)
        {
            writer.Name("_t_");
            writer.Encode(typeName);
        }
        foreach (var member in shape.Written)
        {
            // Has to skip exactly the members that were taken off the count above.
            if (omit && member.CanBeMissing && member.IsMissing(record)) continue;
            writer.Name(member.WireName);
            member.Encode(writer, record, context);
        }
        writer.Close();
    }

    private void Read(IQevReader reader, T record, int count, bool inMerge)
    {
        var shape = info.Shape;
        var members = shape.Written;
        int next = 0; // Members mostly come in the order in which they are written
        for (int i = 0; i < count; i++)
        {
            var expected = next < members.Length ? members[next] : null;
            // A reader that returns the very string passed in saves the lookup by name; an equal
            // string of another instance is still found in ByWireName.
            string name = reader.ReadName(expected?.WireName.Text ?? "");
            var member = expected != null && ReferenceEquals(name, expected.WireName.Text) ? expected : shape.ByWireName.GetValueOrDefault(name);
            // With members a, b, c and a document of _t_, a, c: _t_ is unknown and leaves next at
            // 0, a moves it to 1, and c is looked up and moves it to 3. A member outside Written
            // has index -1, so the guess starts again at 0.
            if (member == expected) next++;
            else if (member != null) next = Array.IndexOf(members, member) + 1;

            // The value has to be consumed even when no member takes it, or the next ReadName
            // would not stand at a name.
            if (member is { canWrite: true }) member.Decode(reader, record, inMerge);
            else reader.DecodeSkip();
        }
    }

    private static T? Skip(IQevReader reader)
    {
        reader.DecodeSkip();
        return null;
    }
}
