namespace Fair.Game.Shell;

public enum eHomeSide
{
    /// <summary>What belongs to the player: gifts, pass, quests, offers.</summary>
    Left,

    /// <summary>What is on at the fair for a while.</summary>
    Right,

    /// <summary>The strip over the lower bar, for talk.</summary>
    Below,
}
