using System.Reflection;

namespace Fair.Tables.Csv;

/// <summary>A read-only list: it starts empty and is filled after the load.</summary>
internal sealed class ListColumn : Column
{
    private readonly Type listType;

    public ListColumn(PropertyInfo inMember, Column? inParent, Type inElementType) : base(inMember, inParent)
    {
        listType = typeof(List<>).MakeGenericType(inElementType);
        Children = [ColumnFactory.Create(inElementType, inMember, this)];
    }

    public override bool IsArray => true;

    public override IReadOnlyList<Column> Children { get; }

    public override void Fill(object inRow, string inCell, DiagnosticReporter inReporter)
        => Member.SetValue(inRow, Activator.CreateInstance(listType));
}
