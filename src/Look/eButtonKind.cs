namespace Fair.Game.Look;

public enum eButtonKind
{
    /// <summary>The main thing of the screen.</summary>
    Sun,

    /// <summary>Go, confirm, collect.</summary>
    Mint,

    /// <summary>Everything of second rank.</summary>
    Lilac,

    /// <summary>Information, settings of a run.</summary>
    Sky,

    /// <summary>Leave, delete, danger, limited offers.</summary>
    Coral,

    /// <summary>Back, no, side buttons.</summary>
    Cream,

    /// <summary>Disabled; a button takes it by itself.</summary>
    Off,
}
