using System.Reflection;

namespace Fair.Tables.Csv;

/// <summary>A record within a row: it starts fresh and is filled after the load.</summary>
internal sealed class ClassColumn : Column
{
    private readonly Allocator allocator;

    public ClassColumn(PropertyInfo inMember, Column? inParent, Type inType) : base(inMember, inParent)
    {
        allocator = new Allocator(inType);
        Children = ColumnFactory.CreateAll(inType, this);
    }

    public override IReadOnlyList<Column> Children { get; }

    public override void Setter(object inRow, string inCell, DiagnasticReporter inReporter)
        => Member.SetValue(inRow, allocator.Create());
}
