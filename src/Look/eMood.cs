namespace Fair.Game.Look;

/// <summary>What a ribbon tells before a word is read.</summary>
public enum eMood
{
    /// <summary>A question, or a reward.</summary>
    Coral,

    Victory,

    Neutral,

    /// <summary>Something has grown.</summary>
    Growth,

    /// <summary>Something to know.</summary>
    Sky,
}
