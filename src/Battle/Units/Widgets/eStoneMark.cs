namespace Fair.Game.Battle.Units;

/// <summary>What there is to say of a stone just now.</summary>
public enum eStoneMark
{
    None,

    /// <summary>A myth stands there: a crown tells it from all the others.</summary>
    Myth,

    /// <summary>Three that can become one.</summary>
    Merge,

    /// <summary>Its units were tapped, or are being carried away.</summary>
    Chosen,

    /// <summary>Whoever is carried would land here.</summary>
    Free,

    /// <summary>Or change places with those who are here.</summary>
    Exchange,
}
