namespace Fair.Tables.Csv;

/// <summary>Bounds for a whole number, both included.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvConstraintAttribute(long minValue = long.MinValue, long maxValue = long.MaxValue) : Attribute
{
    public long MinValue => minValue;
    public long MaxValue => maxValue;

    public bool Allows(long inValue) => inValue >= minValue && inValue <= maxValue;
}
