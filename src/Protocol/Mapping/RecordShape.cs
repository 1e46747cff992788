using System.Reflection;

namespace Fair.Protocol;

/// <summary>The members of a record type: properties, then public fields, its own before its base's, their first letter in lower case.</summary>
internal sealed class RecordShape
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;

    private readonly Dictionary<string, Member> byName = [];

    public RecordShape(Type record)
    {
        var taken = new HashSet<string>();
        var line = new List<Type>();
        for (var type = record; type != null && type != typeof(object); type = type.BaseType) line.Add(type);

        var properties = line.SelectMany(type => type.GetProperties(Own | BindingFlags.NonPublic))
            .Where(property => property.GetIndexParameters().Length == 0 && property.GetAccessors().Length > 0 && taken.Add(Lowered(property.Name)));
        var found = properties.Select(property => (Info: (MemberInfo)property, Member: MemberOf(property))).ToList();

        var fields = line.SelectMany(type => type.GetFields(Own)).Where(field => taken.Add(Lowered(field.Name))).ToArray();
        var places = FieldPlaces.Of(record, fields);
        found.AddRange(fields.Select((field, i) => ((MemberInfo)field, MemberOf(field, places[i]))));

        foreach (var (_, member) in found) byName[member.Name.Text] = member;
        Written = [.. found.Where(one => one.Member.CanRead && one.Info.GetCustomAttribute<QevPropAttribute>() is not { ignore: true }).Select(one => one.Member)];
        MaybeMissing = Array.FindAll(Written, member => member.CanBeMissing);
    }

    public Member[] Written { get; }

    public Member[] MaybeMissing { get; }

    public Member? Find(string name) => byName.GetValueOrDefault(name);

    private static Member MemberOf(PropertyInfo property)
    {
        var of = new[] { property.DeclaringType!, property.PropertyType };
        var get = property.GetMethod?.CreateDelegate(typeof(Func<,>).MakeGenericType(of));
        var set = property.SetMethod?.CreateDelegate(typeof(Action<,>).MakeGenericType(of));
        return (Member)Activator.CreateInstance(typeof(PropertyMember<,>).MakeGenericType(of), NameOf(property), get, set)!;
    }

    private static Member MemberOf(FieldInfo field, nint place) =>
        (Member)Activator.CreateInstance(typeof(FieldMember<>).MakeGenericType(field.FieldType), NameOf(field), place)!;

    private static WireName NameOf(MemberInfo member)
    {
        var alias = member.GetCustomAttribute<QevPropAttribute>()?.alias;
        return WireName.Of(string.IsNullOrEmpty(alias) ? Lowered(member.Name) : alias);
    }

    private static string Lowered(string name) => char.ToLowerInvariant(name[0]) + name[1..];
}
