namespace Fair.Protocol;

/// <summary>One call to the server. Its name is the name of its request record in lower case.</summary>
/// <param name="Request">The record that travels to the server.</param>
/// <param name="Reply">The record that comes back; none for a command that is never answered.</param>
/// <param name="Http">Goes as an HTTP call unless the caller says otherwise.</param>
public sealed record Command(Type Request, Type? Reply, bool Http)
{
    public string Name { get; } = NameOf(Request);

    /// <summary>The part of the server that answers, such as "BattlePass".</summary>
    public string Module => Request.Name[..Request.Name.IndexOf('_')];

    /// <summary>What is asked of the module, such as "ConfirmReward".</summary>
    public string Action => Request.Name[(Request.Name.IndexOf('_') + 1)..];

    public bool OneWay => Reply == null;

    internal static string NameOf(Type record) => record.Name.ToLowerInvariant();
}
