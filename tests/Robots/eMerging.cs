namespace Fair.Robots;

/// <summary>When a good player makes one unit of three.</summary>
public enum eMerging
{
    /// <summary>While it is getting narrow on the board.</summary>
    ForRoom,

    AtOnce,
    Never,
}
