namespace Fair.Tables.Csv;

/// <summary>The property has no column.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvIgnoreAttribute : Attribute;
