namespace Fair.Tables.Csv;

/// <summary>A sheet that cannot be read at all. Single bad cells are reported instead.</summary>
public sealed class CsvConvertException(string inMessage) : Exception(inMessage);
