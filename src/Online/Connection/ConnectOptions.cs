namespace Fair.Game.Online;

/// <summary>What a new connection says about itself.</summary>
public sealed record ConnectOptions
{
    /// <summary>Another websocket address than the one that belongs to the server's.</summary>
    public string? url { get; init; }

    /// <summary>The scrambler of all messages.</summary>
    public string encoding { get; init; } = "";

    public string token { get; init; } = "";

    public string? sid2 { get; init; }

    /// <summary>The client's; the connection carries it along without telling the server.</summary>
    public string? version { get; init; }

    public string? lang { get; init; }

    /// <summary>For the first attempt; later ones go over a websocket.</summary>
    public string? protocol { get; init; }

    /// <summary>With "2" the client speaks first.</summary>
    public string? connVer { get; init; }

    /// <summary>Never the token: options may end up in a log.</summary>
    public override string ToString() => $"{nameof(ConnectOptions)} {encoding} {lang}";
}
