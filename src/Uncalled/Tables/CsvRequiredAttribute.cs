namespace Fair.Tables.Csv;

/// <summary>Says that a sheet must have this column. It must have all of them anyway.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvRequiredAttribute(bool required) : Attribute
{
    public bool Required => required;
}
