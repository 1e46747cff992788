using System.Reflection;

namespace Fair.Tables.Csv;

/// <summary>A number, flag, text, date or enumeration. A cell that does not parse, and an enumeration's empty one, leaves the property as it was.</summary>
internal sealed class ScalarColumn(PropertyInfo inMember, Column? inParent, Type inType) : Column(inMember, inParent)
{
    private readonly CellParser parse = CellParsers.ForCell(inType)!;
    private readonly CsvConstraintAttribute? constraint = inMember.GetCustomAttribute<CsvConstraintAttribute>();

    public override void Setter(object inRow, string inCell, DiagnasticReporter inReporter)
    {
        if (inType.IsEnum && inCell == "") return;
        object? value = parse(inCell);
        if (value is null)
            inReporter.Report(string.Format(
                inType.IsEnum ? StringResources.EnumTryParseFailed : StringResources.TryParseFailed, FullPath, inType.Name, inCell));
        else if (value is int or long && constraint?.Allows(Convert.ToInt64(value)) == false)
            inReporter.Report(string.Format(StringResources.ValueOutOfRange, FullPath, value, constraint.MinValue, constraint.MaxValue));
        else
            Member.SetValue(inRow, value);
    }
}
