/*
 * Finds by reflection which members of a class take part in messages, and in which order. The
 * constructor does all the work: it walks from the class up to its last base before object,
 * gathers properties and then fields, and derives the lookups and filtered lists from them.
 * RecordCodec writes by Written and reads by ByWireName.
 */
using System.Reflection;

namespace Fair.Protocol;

/// <summary>The members of a record type: properties, then public fields, its own before its base's, their first letter in lower case.</summary>
internal sealed class RecordShape
{
    private const BindingFlags OWN = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;

    public RecordShape(TypeInfo record)
    {
        var line = new List<Type>();
        for (var type = record.type; type != null && type != typeof(object); type = type.BaseType) line.Add(type);

        var taken = new HashSet<string>();
        // The query marks names as taken while it runs, so it must run once, and before the fields
        // are gathered. The first holder of a name wins: a class before its base, a property
        // before a field.
        var properties = line.SelectMany(type => type.GetProperties(OWN | BindingFlags.NonPublic))
            .Where(property => property.GetIndexParameters().Length == 0 && property.GetAccessors().Length > 0 && taken.Add(PropInfo.NameOf(property)));
        var members = properties.Select(property => PropInfo.Of(record, property)).ToList();
        var fields = line.SelectMany(type => type.GetFields(OWN)).Where(field => taken.Add(PropInfo.NameOf(field))).ToArray();
        // An array, as places[i] belongs to fields[i].
        nint[] places = FieldPlaces.Of(record.type, fields);
        members.AddRange(fields.Select((field, i) => PropInfo.Of(record, field, places[i])));

        Members = [.. members];
        ByName = members.ToDictionary(member => member.name);
        foreach (var member in Members) ByWireName[member.WireName.Text] = member;
        // Ignored and write-only members are left out here but stay in ByWireName, so a document
        // can still set them if they are writable.
        Written = Array.FindAll(Members, member => member.canRead && member.GetCustomAttribute<QevPropAttribute>() is not { ignore: true });
        MaybeMissing = Array.FindAll(Written, member => member.CanBeMissing);
    }

    public PropInfo[] Members { get; }

    public Dictionary<string, PropInfo> ByName { get; }

    public Dictionary<string, PropInfo> ByWireName { get; } = [];

    public PropInfo[] Written { get; }

    public PropInfo[] MaybeMissing { get; }
}
