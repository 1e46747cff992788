namespace Fair.Game.Online;

/// <summary>The address holds the player's token: it is for the line alone, never for a screen or a log.</summary>
public class EventConnectedArgs
{
    public string url = "";

    /// <summary>The protocol.</summary>
    public string use = "";
}

/// <summary>An attempt is about to start. Whoever hears of it may still change where it goes.</summary>
public sealed class EventPreconnectArgs : EventConnectedArgs
{
    /// <summary>The number of the attempt, from 1.</summary>
    public int times;
}

/// <summary>Why a connection ended for good.</summary>
public sealed record CloseReason(int code, string error);
