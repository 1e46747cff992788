namespace Fair.Tables;

/// <summary>What a "PostLoad" or "Validate" method of a row or a data center answers; an empty message is a success.</summary>
public sealed record DataLoadResult(string Message)
{
    public static DataLoadResult Success { get; } = new("");

    public bool IsSuccess => Message == "";

    public static DataLoadResult Fail(string inMessage) => new(inMessage);
}
