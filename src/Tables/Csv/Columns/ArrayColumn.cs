/*
 * Splits one cell into items, parses each and stores them as a typed array in the row's property.
 * The parser and the array converter are chosen once in the constructor, and Setter then uses them
 * for each row.
 */
using System.Collections;
using System.Reflection;

namespace Fair.Tables.Csv;

/// <summary>Several items in one cell.</summary>
internal sealed class ArrayColumn : Column
{
    private readonly Type elementType;
    private readonly CellParser parse;
    private readonly Func<ICollection, Array> toArray;

    public ArrayColumn(PropertyInfo inMember, Column? inParent, Type inElementType) : base(inMember, inParent)
    {
        elementType = inElementType;
        parse = CellParsers.ForItem(inElementType);
        toArray = new Allocator(inElementType).CreateArrayConverter();
        // The child is built from the same property, so it carries the array's own name when
        // header cells are matched.
        Children = [ColumnFactory.Create(inElementType, inMember, this)];
    }

    public override bool IsArray => true;

    public override IReadOnlyList<Column> Children { get; }

    public override void Setter(object inRow, string inCell, DiagnasticReporter inReporter)
    {
        var items = new List<object>();
        string cleaned = inCell.Replace("\"", "");
        if (elementType != typeof(string)) cleaned = cleaned.Replace(" ", "");
        // Splitting an empty text would give one empty item, so an empty cell is turned into an
        // empty array here.
        foreach (string item in inCell.Length == 0 ? [] : cleaned.Split(NollvikTableSetting.CustomArraySegment))
        {
            // Empty items are skipped, except in text arrays, where they count as values. An item
            // that fails to parse is reported and left out, so the array gets shorter.
            if (item.Length == 0 && elementType != typeof(string)) continue;
            if (parse(item) is { } value) items.Add(value);
            else
                inReporter.Report(string.Format(
                    StringResources.ArrayParseFailed, Member.DeclaringType!.Name, elementType.Name, Name, inCell));
        }
        Member.SetValue(inRow, toArray(items));
    }
}
