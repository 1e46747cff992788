/*
 * Resolves the text keys in loaded rows into references to other rows, by reflection.
 * MakeReference visits the rows, Bind walks through the records nested in them, and BindMember
 * finds the key beside each reference and sets the result. Lookups by text id and by group are
 * built from the given rows when a type is first asked for and then kept, so the set of rows and
 * their keys must be complete before the start.
 */
using System.Reflection;

namespace Fair.Tables;

/// <summary>
/// Joins rows to rows: a property "UnitRef" receives the row whose text id stands in the property "Unit" beside it.
/// Arrays are joined item by item, or, from a single key, to a whole group.
/// </summary>
internal sealed class ReferenceBinder(IReadOnlyCollection<ITableData> inRows, DiagnasticReporter inReporter)
{
    private const BindingFlags ANY_MEMBER = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>
    /// References whose declaration is at fault. The fault would come up again in each row, so it
    /// is reported only when the property is first added here.
    /// </summary>
    private readonly HashSet<PropertyInfo> faulty = [];
    private readonly Dictionary<Type, PropertyInfo[]> members = [];
    private readonly Dictionary<Type, ILookup<string, ITableData>> rowsById = [];
    private readonly Dictionary<Type, ILookup<string, ITableData>> rowsByGroup = [];

    public void MakeReference(Func<ITableData, (string File, int Line)> inPlaceOf)
    {
        foreach (var row in inRows)
        {
            if (MembersOf(row.GetType()).Length == 0) continue;
            var (file, line) = inPlaceOf(row);
            inReporter.At(file, line);
            Bind(row);
        }
    }

    private void Bind(object inRecord)
    {
        foreach (var member in MembersOf(inRecord.GetType()))
        {
            // A referenced row is set but not walked into, so two rows that refer to each other
            // cause no endless recursion. Other records are searched in turn, and those that are
            // null are passed over.
            if (IsRow(ElementOf(member.PropertyType))) BindMember(inRecord, member);
            else if (member.GetValue(inRecord) is System.Collections.IEnumerable records)
                foreach (object record in records) Bind(record);
            else if (member.GetValue(inRecord) is { } record) Bind(record);
        }
    }

    private void BindMember(object inRecord, PropertyInfo inMember)
    {
        var rowType = ElementOf(inMember.PropertyType);
        // "UnitRef" leads to "Unit". A row property without "Ref" in its name finds itself here
        // and is reported as an unknown source type.
        var source = inRecord.GetType().GetProperty(inMember.Name.Replace("Ref", ""), ANY_MEMBER);
        if (FaultOf(source, inMember) is { } fault)
        {
            if (faulty.Add(inMember)) inReporter.Report(fault);
            return;
        }
        switch (source!.GetValue(inRecord), inMember.PropertyType.IsArray)
        {
            // An empty key means no reference: the property stays as it was and nothing is
            // reported.
            case ("" or null, _):
                break;
            case (string id, false):
                inMember.SetValue(inRecord, Find(rowType, id, $"not found {rowType.Name}. id:{id}"));
                break;
            case (string group, true):
                // Rows without a group fall under the empty key, which the first case has already
                // kept from getting here.
                var rows = Index(rowsByGroup, rowType, row => (row as IGroupingData)?.GroupId ?? "")[group].ToArray();
                if (rows.Length == 0) inReporter.Report($"not found {rowType.Name} group. group:{group}");
                inMember.SetValue(inRecord, ToArray(rowType, rows));
                break;
            case (string[] ids, true):
                // An id that is not found leaves null in its place, so the items stay in step with
                // the ids: of three ids with the second unknown, the array has three items and
                // null at index 1.
                inMember.SetValue(inRecord, ToArray(
                    rowType, [.. ids.Select(id => Find(rowType, id, $"not found {rowType.Name} Array item. id:{id}"))]));
                break;
        }
    }

    /// <summary>What is wrong with a reference in every row.</summary>
    private static string? FaultOf(PropertyInfo? inSource, PropertyInfo inMember) => inSource switch
    {
        null => "not found reference source!. " + inMember.Name,
        _ when ElementOf(inSource.PropertyType) != typeof(string) =>
            $"unknown source type!. source:{inSource.Name} {inSource.PropertyType}. target:{inMember.Name} {inMember.PropertyType}",
        { PropertyType.IsArray: true } when !inMember.PropertyType.IsArray =>
            $"unknown reference pair!. source:{inSource.Name} {ElementOf(inSource.PropertyType)}, target:{inMember.Name} {ElementOf(inMember.PropertyType)}",
        _ => null,
    };

    private ITableData? Find(Type inRowType, string inId, string inComplaint)
    {
        var row = Index(rowsById, inRowType, row => row.StringId)[inId].FirstOrDefault();
        if (row is null) inReporter.Report(inComplaint);
        return row;
    }

    private ILookup<string, ITableData> Index(
        Dictionary<Type, ILookup<string, ITableData>> inIndex, Type inRowType, Func<ITableData, string> inKey)
    {
        // The key function counts only when the lookup for a type is built, so each dictionary
        // must be used with one and the same key. An abstract row type takes in the rows of its
        // derived types.
        if (!inIndex.TryGetValue(inRowType, out var rows))
            inIndex[inRowType] = rows = inRows.Where(inRowType.IsInstanceOfType).ToLookup(inKey);
        return rows;
    }

    private static Array ToArray(Type inRowType, ITableData?[] inRows)
    {
        // The property accepts only an array of its own item type, not one of ITableData, so the
        // array is created by the runtime type.
        var array = Array.CreateInstance(inRowType, inRows.Length);
        inRows.CopyTo(array, 0);
        return array;
    }

    /// <summary>The properties that are references, or records in which there may be some.</summary>
    private PropertyInfo[] MembersOf(Type inType)
    {
        // Strings are classes too and must be left out, or Bind would walk through their
        // characters.
        if (!members.TryGetValue(inType, out var found))
            members[inType] = found = [.. inType.GetProperties(ANY_MEMBER)
                .Where(member => ElementOf(member.PropertyType) is { IsClass: true } type && type != typeof(string))];
        return found;
    }

    private static Type ElementOf(Type inType)
        => inType.IsArray ? inType.GetElementType()! : inType.IsGenericType ? inType.GenericTypeArguments[0] : inType;

    private static bool IsRow(Type inType) => typeof(ITableData).IsAssignableFrom(inType);
}
