/*
 * Builds the exception and returns it; the caller must throw it.
 */
namespace Fair.Tables.Csv;

public static class ThrowHelper
{
    public static CsvInvalidValuesException InvalidValues(string message) => new(message);
}
