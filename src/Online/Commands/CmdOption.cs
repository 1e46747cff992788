namespace Fair.Game.Online;

/// <summary>How a command travels, where the usual way does not do.</summary>
public readonly record struct CmdOption
{
    /// <summary>A note of the caller's own; it does not travel.</summary>
    public string? hint { get; init; }

    /// <summary>Over HTTP or over the connection; not set, the command decides.</summary>
    public bool? useHttp { get; init; }

    /// <summary>Milliseconds; over HTTP only.</summary>
    public int httpTimeout { get; init; }

    /// <summary>Over HTTP only.</summary>
    public IReadOnlyDictionary<string, string>? httpHeaders { get; init; }
}
