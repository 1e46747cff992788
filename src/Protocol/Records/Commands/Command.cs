using System.Reflection;

namespace Fair.Protocol;

/// <summary>One call to the server. Its name is the name of its request record in lower case.</summary>
/// <param name="Request">The record that travels to the server.</param>
public sealed record Command(Type Request)
{
    public string Name { get; } = NameOf(Request);

    /// <summary>The record that comes back; none for a command that is never answered.</summary>
    public Type? Reply { get; } = Request.BaseType is { IsGenericType: true } asking ? asking.GetGenericArguments()[0] : null;

    /// <summary>The part of the server that answers, such as "BattlePass".</summary>
    public string Module => Request.Name[..Request.Name.IndexOf('_')];

    /// <summary>What is asked of the module, such as "ConfirmReward".</summary>
    public string Action => Request.Name[(Request.Name.IndexOf('_') + 1)..];

    public bool OneWay => Reply == null;

    /// <summary>Goes as an HTTP call unless the caller says otherwise: who logs in has no connection yet.</summary>
    public bool Http => Module == "Login";

    /// <summary>Asked for twice, it would be paid for twice. So it travels under an order.</summary>
    public bool IsPaid { get; } = Request.IsDefined(typeof(PaidAttribute));

    internal static string NameOf(Type record) => record.Name.ToLowerInvariant();
}
