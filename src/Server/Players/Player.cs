using Fair.Protocol;

namespace Fair.Server;

/// <summary>A player who is here, with role and session as they were last kept.</summary>
internal sealed class Player(long inId, byte[] inSavedRole, Session inSession)
{
    public long Id => inId;

    public GDRole Role { get; private set; } = QevUtils.D2O<GDRole>(inSavedRole)!;

    public byte[] SavedRole { get; private set; } = inSavedRole;

    public Session Session { get; set; } = inSession;

    /// <summary>The connection that speaks for the player.</summary>
    public Connection? Connection { get; set; }

    /// <summary>Once the command is answered, the connection ends.</summary>
    public bool IsLeaving { get; set; }

    /// <summary>There is no such player any more.</summary>
    public bool IsDeleted { get; set; }

    /// <summary>Takes back what a refused command did to the role.</summary>
    public void RestoreRole() => Role = QevUtils.D2O<GDRole>(SavedRole)!;

    /// <summary>Gives the bytes to keep if the role has changed.</summary>
    public byte[]? ChangedRole()
    {
        var now = QevUtils.O2D(Role);
        if (now.AsSpan().SequenceEqual(SavedRole)) return null;
        return SavedRole = now;
    }
}
