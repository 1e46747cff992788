using Fair.Protocol;

namespace Fair.Server;

/// <summary>Finds players and keeps them. A player with a connection stays in memory.</summary>
internal sealed class Players(Game inGame, Database inDatabase, SavedCopy? inCopy)
{
    private readonly Dictionary<long, Player> present = [];
    private readonly Tokens tokens = Tokens.Load(inDatabase);

    public PlayerRows Rows { get; } = new(inDatabase);

    public OrderRows Orders { get; } = new(inDatabase);

    public ScoreRows Scores { get; } = new(inDatabase);

    public IEnumerable<Player> Present => present.Values;

    /// <summary>Opens a user's role, and makes one for a user who comes for the first time.</summary>
    /// <param name="inWishedName">What a new player would like to be called. Without one, or if it is taken, a name is made up.</param>
    public (long Role, string Token) Admit(string inUser, string inWishedName)
    {
        if (Rows.Find(inUser) is not { } id)
        {
            id = Rows.Add(inUser);
            Rows.SaveRole(id, Player.Write(NewRole.Make(id, inWishedName, inGame, Rows)).Bytes);
        }
        return (id, tokens.Make(id));
    }

    public Player? Find(string? inToken) => tokens.Read(inToken) is { } id ? Find(id) : null;

    public Player? Find(long inId)
    {
        if (present.TryGetValue(inId, out var player)) return player;
        return Rows.Role(inId) is { } role ? new Player(inId, role, QevUtils.D2O<Session>(Rows.Session(inId)) ?? new Session()) : null;
    }

    /// <summary>An earlier state of a player whose role cannot be read; none if it can, or if no copy has one.</summary>
    public GDRole? FindEarlier(long inId) =>
        !Player.CanRead(Rows.Role(inId)) && inCopy?.RoleOf(inId) is { } role ? new Player(inId, role, new Session()).Role : null;

    /// <summary>Lets the player go on from there. His name is the one that others know by now.</summary>
    public void TakeEarlier(long inId)
    {
        if (FindEarlier(inId) is not { } role) return;
        role.account.userNickname = Rows.Nickname(inId);
        Rows.ReplaceRole(inId, Player.Write(role).Bytes);
    }

    /// <summary>Deletes whatever is kept of a player, and nothing else.</summary>
    public void Delete(Player inPlayer)
    {
        inCopy?.Forget(Rows.User(inPlayer.Id));
        Rows.Delete(inPlayer.Id);
        inPlayer.IsDeleted = inPlayer.IsLeaving = true;
    }

    public void SaveRole(Player inPlayer)
    {
        if (inPlayer.RoleChanged()) Rows.SaveRole(inPlayer.Id, inPlayer.WrittenRole.Bytes);
    }

    public void SaveSession(Player inPlayer)
    {
        if (!inPlayer.IsDeleted && inPlayer.Session.id != 0) Rows.SaveSession(inPlayer.Id, QevUtils.O2D(inPlayer.Session));
    }

    public void Join(Player inPlayer, Connection inConnection)
    {
        present[inPlayer.Id] = inPlayer;
        inPlayer.Connection = inConnection;
        inConnection.Player = inPlayer;
    }

    /// <summary>Parts with a player, unless another connection speaks for the player by now.</summary>
    public void Leave(Connection inConnection)
    {
        if (inConnection.Player is not { } player || player.Connection != inConnection) return;
        player.Connection = null;
        present.Remove(player.Id);
    }
}
