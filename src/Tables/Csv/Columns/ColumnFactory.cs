/*
 * Builds the tree of columns for a row class. CreateAll makes one column per writable property,
 * and Create picks its kind by type; the class, list and array columns call back into this factory
 * for their children, so nested types are resolved down to single cells.
 */
using System.Reflection;

namespace Fair.Tables.Csv;

/// <summary>Finds the column for each property of a row class.</summary>
internal static class ColumnFactory
{
    /// <summary>
    /// Reflection promises no order of properties, so sorting by metadata token keeps it stable.
    /// </summary>
    public static IReadOnlyList<Column> CreateAll(Type inType, Column? inParent)
        => [.. inType.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(property => property.CanWrite && !property.IsDefined(typeof(CsvIgnoreAttribute)))
            .OrderBy(property => property.MetadataToken)
            .Select(property => Create(property.PropertyType, property, inParent))];

    public static Column Create(Type inType, PropertyInfo inMember, Column? inParent)
    {
        // The order matters: string and arrays are classes too, so they must be caught before the
        // IsClass test.
        if (CellParsers.ForCell(inType) is not null) return new ScalarColumn(inMember, inParent, inType);
        if (inType.IsGenericType && inType.GetGenericTypeDefinition() == typeof(IReadOnlyList<>))
            return new ListColumn(inMember, inParent, inType.GenericTypeArguments[0]);
        if (inType.IsArray) return new ArrayColumn(inMember, inParent, inType.GetElementType()!);
        if (inType.IsClass) return new ClassColumn(inMember, inParent, inType);

        string path = inParent is null ? inMember.Name : inParent.FullPath + "." + inMember.Name;
        throw new UnexpectedColumnTypeException(string.Format(StringResources.UnexpectedColumnType, path, inMember.PropertyType.Name));
    }
}
