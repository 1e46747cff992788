namespace Fair.Tables.Csv;

/// <summary>For those who will not go on with a bad cell; the game reports it and does.</summary>
public sealed class CsvInvalidValuesException(string inMessage) : CsvConvertException(inMessage);
