namespace Fair.Server;

/// <summary>The players as the database keeps them.</summary>
internal sealed class PlayerRows(Database inDatabase)
{
    private readonly Statement find = inDatabase.Prepare("SELECT id FROM players WHERE user = $1");
    private readonly Statement add = inDatabase.Prepare("INSERT INTO players (user) VALUES ($1) RETURNING id");
    private readonly Statement role = inDatabase.Prepare("SELECT role FROM players WHERE id = $1");
    private readonly Statement saveRole = inDatabase.Prepare("UPDATE players SET role = $2 WHERE id = $1");
    private readonly Statement session = inDatabase.Prepare("SELECT data FROM sessions WHERE player = $1");
    private readonly Statement saveSession = inDatabase.Prepare("REPLACE INTO sessions (player, data) VALUES ($1, $2)");
    private readonly Statement nickname = inDatabase.Prepare("SELECT player FROM nicknames WHERE name = $1");
    private readonly Statement nicknameOf = inDatabase.Prepare("SELECT name FROM nicknames WHERE player = $1");
    private readonly Statement saveNickname = inDatabase.Prepare("REPLACE INTO nicknames (name, player) VALUES ($1, $2)");

    private readonly Statement[] delete =
    [
        inDatabase.Prepare("DELETE FROM players WHERE id = $1"),
        inDatabase.Prepare("DELETE FROM sessions WHERE player = $1"),
        inDatabase.Prepare("DELETE FROM nicknames WHERE player = $1"),
        inDatabase.Prepare("DELETE FROM answers WHERE player = $1"),
        inDatabase.Prepare("DELETE FROM scores WHERE player = $1"),
        inDatabase.Prepare("DELETE FROM mails WHERE player = $1"),
        inDatabase.Prepare("DELETE FROM messages WHERE player = $1 OR (player = 0 AND opponent = $1)"),
    ];

    public long? Find(string inUser) => find.One<long?>(inUser);

    public long Add(string inUser) => add.One<long>(inUser);

    public byte[]? Role(long inPlayer) => role.One<byte[]>(inPlayer);

    public void SaveRole(long inPlayer, byte[] inRole) => saveRole.Run(inPlayer, inRole);

    public byte[]? Session(long inPlayer) => session.One<byte[]>(inPlayer);

    public void SaveSession(long inPlayer, byte[] inSession) => saveSession.Run(inPlayer, inSession);

    public void Delete(long inPlayer)
    {
        foreach (var rows in delete) rows.Run(inPlayer);
    }

    public string Nickname(long inPlayer) => nicknameOf.One<string>(inPlayer) ?? "";

    /// <summary>Gives the player a name unless somebody else has it. Names that differ by case only count as one.</summary>
    public bool TakeNickname(long inPlayer, string inName)
    {
        if (nickname.One<long?>(inName) is { } owner && owner != inPlayer) return false;
        saveNickname.Run(inName, inPlayer);
        return true;
    }
}
