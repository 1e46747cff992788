/*
 * Gives each row a new, empty list for a list property, and describes the items through a single
 * child column.
 */
using System.Reflection;

namespace Fair.Tables.Csv;

/// <summary>A read-only list: it starts empty and is filled after the load.</summary>
internal sealed class ListColumn : Column
{
    private readonly Allocator allocator;

    public ListColumn(PropertyInfo inMember, Column? inParent, Type inElementType) : base(inMember, inParent)
    {
        allocator = new Allocator(inElementType);
        Children = [ColumnFactory.Create(inElementType, inMember, this)];
    }

    public override bool IsArray => true;

    public override IReadOnlyList<Column> Children { get; }

    /// <summary>
    /// The cell's text is ignored; a new list for each row keeps rows from sharing one.
    /// </summary>
    public override void Setter(object inRow, string inCell, DiagnasticReporter inReporter)
        => Member.SetValue(inRow, allocator.CreateList());
}
