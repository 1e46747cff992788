namespace Fair.Tables;

/// <summary>How all sheets are laid out.</summary>
public static class NollvikTableSetting
{
    /// <summary>The first line with data, counting only lines that hold something.</summary>
    public const int DataStartLine = 2;

    /// <summary>Stands between the items of a cell that holds several.</summary>
    public const char CustomArraySegment = '|';
}
