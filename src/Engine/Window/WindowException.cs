namespace Fair.Engine;

/// <summary>There is no way to show the game here; the message is meant for the player.</summary>
internal sealed class WindowException(string inMessage) : Exception(inMessage);
