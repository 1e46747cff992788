using Fair.Protocol;

namespace Fair.Server;

/// <summary>A player who is here, with role and session as they were last kept.</summary>
internal sealed class Player
{
    public Player(long inId, byte[] inSavedRole, Session inSession)
    {
        (Id, Session, Role) = (inId, inSession, Read(inSavedRole));
        WrittenRole = Write(Role);
    }

    public long Id { get; }

    public GDRole Role { get; private set; }

    /// <summary>The role as it is kept, and as answers begin with it.</summary>
    public FirstMember WrittenRole { get; private set; }

    public Session Session { get; set; }

    /// <summary>The connection that speaks for the player.</summary>
    public Connection? Connection { get; set; }

    /// <summary>Once the command is answered, the connection ends.</summary>
    public bool IsLeaving { get; set; }

    /// <summary>There is no such player any more.</summary>
    public bool IsDeleted { get; set; }

    public static FirstMember Write(GDRole inRole) => new("role", inRole);

    public static bool CanRead(byte[]? inSavedRole)
    {
        try
        {
            return inSavedRole != null && Read(inSavedRole) != null;
        }
        catch (Exception) // whatever is wrong with it
        {
            return false;
        }
    }

    /// <summary>Takes back what a refused command did to the role.</summary>
    public void RestoreRole() => Role = Read(WrittenRole.Bytes);

    /// <summary>Writes the role anew. False if it is what it was.</summary>
    public bool RoleChanged()
    {
        var now = Write(Role);
        if (now.Bytes.AsSpan().SequenceEqual(WrittenRole.Bytes)) return false;
        WrittenRole = now;
        return true;
    }

    /// <summary>Older saved games hold the role alone, not as a member.</summary>
    private static GDRole Read(byte[] inRole) => QevUtils.D2O<Role_RefreshUserR>(inRole)!.role ?? QevUtils.D2O<GDRole>(inRole)!;
}
