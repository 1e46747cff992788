namespace Fair.Game.Player;

/// <summary>One feature of the player's state. It changes by what the server answers, and is built anew whenever the whole state is read.</summary>
public abstract class ContentsPartBase(ContentsPartSystem inHub)
{
    protected ContentsPartSystem Hub { get; } = inHub;

    public virtual bool isContentsOpen => true;

    /// <summary>The player's progress has opened the feature.</summary>
    public virtual bool UpdateContentsOpen() => true;

    /// <summary>Forgets who listens, and what belongs to one start of the game. What the player has stays.</summary>
    public virtual void Reset() { }
}
