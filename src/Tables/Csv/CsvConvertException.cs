namespace Fair.Tables.Csv;

/// <summary>A sheet that cannot be read at all. Single bad cells are reported instead.</summary>
public abstract class CsvConvertException(string inMessage) : Exception(inMessage);

public sealed class CsvNotFoundHeaderRowException(string inMessage) : CsvConvertException(inMessage);

/// <summary>No cell can hold what the row class asks for.</summary>
public sealed class UnexpectedColumnTypeException(string inMessage) : CsvConvertException(inMessage);

/// <summary>Header and row class do not match.</summary>
public sealed class CsvMissingMemberException(string inMessage) : CsvConvertException(inMessage);
