using System.Reflection;

namespace Fair.Tables.Csv;

/// <summary>A record within a row: it starts fresh and is filled after the load.</summary>
internal sealed class ClassColumn : Column
{
    private readonly Type type;

    public ClassColumn(PropertyInfo inMember, Column? inParent, Type inType) : base(inMember, inParent)
    {
        type = inType;
        Children = ColumnFactory.CreateAll(inType, this);
    }

    public override IReadOnlyList<Column> Children { get; }

    public override void Fill(object inRow, string inCell, DiagnosticReporter inReporter)
        => Member.SetValue(inRow, Activator.CreateInstance(type));
}
