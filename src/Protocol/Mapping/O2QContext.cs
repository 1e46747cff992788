namespace Fair.Protocol;

/// <summary>What a record that turns itself into a value may want to know, and what one encoding carries from record to record.</summary>
public sealed record O2QContext(O2QConfig config)
{
    internal static readonly O2QContext Default = new(O2QConfig.Default);

    private HashSet<object>? dup;

    /// <summary>The record to be turned.</summary>
    public object? obj { get; init; }

    /// <summary>The type under which a reader will expect it; none for the whole message.</summary>
    public Type? declareType { get; init; }

    /// <summary>Where repeated records are reported; the game puts its log here.</summary>
    public static Action<string> Report { get; set; } = _ => { };

    /// <summary>False for a record that stands in the message already. A record in a list is no repetition of one beside it.</summary>
    internal bool Enter(object record, out bool isFirst)
    {
        isFirst = dup == null;
        dup ??= new(ReferenceEqualityComparer.Instance);
        if (dup.Add(record)) return true;
        Report($"recursion detected: {record}");
        return false;
    }

    internal void LeaveFirst() => dup = null;
}
