namespace Fair.Game.Lobby;

/// <summary>What a place has to tell.</summary>
public enum eNews
{
    None,
    New,

    /// <summary>Something can be raised.</summary>
    Raise,
}
