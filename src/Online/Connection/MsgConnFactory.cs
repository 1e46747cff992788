using System.Collections.Immutable;

namespace Fair.Game.Online;

/// <summary>Makes lines by the name of their protocol.</summary>
public static class MsgConnFactory
{
    public const string WEB_SOCKET = "ws";

    private static readonly Preset<ImmutableDictionary<string, Func<IMsgConn>>> impls =
        new(ImmutableDictionary<string, Func<IMsgConn>>.Empty.Add(WEB_SOCKET, static () => new WSMsgConn()));

    public static void Register(string name, Func<IMsgConn> factory) => impls.Value = impls.Value.SetItem(name, factory);

    /// <summary>A new line; none if nobody knows the protocol.</summary>
    public static IMsgConn? Create(string name) => impls.Value.GetValueOrDefault(name)?.Invoke();
}
