namespace Fair.Engine;

/// <summary>What the player can turn down or off by itself.</summary>
public enum eSoundKind
{
    Effect,
    Music,
}
