namespace Fair.Game.Bridge;

/// <summary>The platform could not do what it was asked.</summary>
public sealed class PlatformException(string message) : Exception(message);
