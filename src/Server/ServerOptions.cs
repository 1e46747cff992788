using System.Net;
using Fair.Protocol;

namespace Fair.Server;

/// <summary>How a game server is to run. Left as it is, it serves this machine only and forgets everything at its end.</summary>
public sealed record ServerOptions
{
    /// <summary>The folder with the game's sheets and texts; by default the one beside or above the program.</summary>
    public string? Content { get; init; }

    /// <summary>The file that keeps all players.</summary>
    public string? Database { get; init; }

    /// <summary>Somebody has played here before, so there must be players in that file.</summary>
    public bool IsPlayed { get; init; }

    public IPAddress Address { get; init; } = IPAddress.Loopback;

    /// <summary>0 takes any free port.</summary>
    public int Port { get; init; }

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>How far the fair's clock is ahead, to try another day.</summary>
    public TimeSpan ClockOffset { get; init; }

    /// <summary>Repeats all draws of an earlier run.</summary>
    public int? Seed { get; init; }

    /// <summary>Hears of what went wrong inside. No message, token or address of a player is ever told.</summary>
    public Action<string> Log { get; init; } = _ => { };

    /// <summary>Lets a tester refuse commands, by name, before their rule is asked.</summary>
    public Func<string, GameServerError> Refuse { get; init; } = _ => GameServerError.SUCCESS;
}
