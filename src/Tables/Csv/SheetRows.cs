namespace Fair.Tables.Csv;

/// <summary>The rows of a sheet, and the line on which each begins.</summary>
public sealed record SheetRows<T>(T[] Rows, int[] Lines);
