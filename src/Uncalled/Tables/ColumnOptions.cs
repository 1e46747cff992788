/*
 * Holds whether a column is required, set at construction and false otherwise.
 */
namespace Fair.Tables.Csv;

/// <inheritdoc cref="CsvRequiredAttribute"/>
public sealed record ColumnOptions
{
    public bool Required { get; init; }
}
