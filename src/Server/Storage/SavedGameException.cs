namespace Fair.Server;

/// <summary>What can be wrong with the file that keeps everything.</summary>
public enum eSavedGameTrouble
{
    /// <summary>Another server has it.</summary>
    InUse,

    /// <summary>The folder is closed to the game, or the disk is full.</summary>
    NotWritable,

    /// <summary>It holds something else than it should.</summary>
    Damaged,

    /// <summary>It is gone or empty, though somebody has played. There is a copy.</summary>
    Lost,
}

/// <summary>The saved game cannot be opened.</summary>
public sealed class SavedGameException(eSavedGameTrouble inTrouble, Exception? inCause = null)
    : IOException($"The saved game: {inTrouble}", inCause)
{
    public eSavedGameTrouble Trouble => inTrouble;
}
