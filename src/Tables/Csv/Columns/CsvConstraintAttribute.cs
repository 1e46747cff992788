namespace Fair.Tables.Csv;

/// <summary>Bounds for a whole number, both included.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvConstraintAttribute(long minValue = long.MinValue, long maxValue = long.MaxValue) : Attribute
{
    /// <summary>None if there is no such bound.</summary>
    public long? MinValue => minValue == long.MinValue ? null : minValue;

    /// <inheritdoc cref="MinValue"/>
    public long? MaxValue => maxValue == long.MaxValue ? null : maxValue;

    public bool Allows(long inValue) => inValue >= minValue && inValue <= maxValue;
}
