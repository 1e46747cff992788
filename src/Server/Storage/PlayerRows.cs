using Microsoft.Data.Sqlite;

namespace Fair.Server;

/// <summary>The players as the database keeps them.</summary>
internal sealed class PlayerRows(Database inDatabase)
{
    /// <summary>Where a role lies that nobody can read, once an earlier one has taken its place.</summary>
    private const string UNREADABLE = "'unreadable role ' || $1";

    private static readonly string[] deletion =
    [
        "DELETE FROM sessions WHERE player = $1",
        "DELETE FROM nicknames WHERE player = $1",
        "DELETE FROM answers WHERE player = $1",
        "DELETE FROM scores WHERE player = $1",
        "DELETE FROM mails WHERE player = $1",
        "DELETE FROM messages WHERE player = $1 OR (player = 0 AND opponent = $1)",
        $"DELETE FROM settings WHERE name = {UNREADABLE}",
        "DELETE FROM players WHERE id = $1",
    ];

    private readonly Statement find = inDatabase.Prepare("SELECT id FROM players WHERE user = $1");
    private readonly Statement add = inDatabase.Prepare("INSERT INTO players (user) VALUES ($1) RETURNING id");
    private readonly Statement role = inDatabase.Prepare("SELECT role FROM players WHERE id = $1");
    private readonly Statement saveRole = inDatabase.Prepare("UPDATE players SET role = $2 WHERE id = $1");
    private readonly Statement session = inDatabase.Prepare("SELECT data FROM sessions WHERE player = $1");
    private readonly Statement saveSession = inDatabase.Prepare("REPLACE INTO sessions (player, data) VALUES ($1, $2)");
    private readonly Statement nickname = inDatabase.Prepare("SELECT player FROM nicknames WHERE name = $1");
    private readonly Statement nicknameOf = inDatabase.Prepare("SELECT name FROM nicknames WHERE player = $1");
    private readonly Statement saveNickname = inDatabase.Prepare("REPLACE INTO nicknames (name, player) VALUES ($1, $2)");

    private readonly Statement user = inDatabase.Prepare("SELECT user FROM players WHERE id = $1");
    private readonly Statement keepUnreadable =
        inDatabase.Prepare($"REPLACE INTO settings (name, value) SELECT {UNREADABLE}, role FROM players WHERE id = $1");
    private readonly Statement forgetAnswers = inDatabase.Prepare("DELETE FROM answers WHERE player = $1");
    private readonly Statement[] delete = [.. deletion.Select(inDatabase.Prepare)];

    public long? Find(string inUser) => find.One<long?>(inUser);

    public string User(long inPlayer) => user.One<string>(inPlayer) ?? "";

    public long Add(string inUser) => add.One<long>(inUser);

    public byte[]? Role(long inPlayer) => role.One<byte[]>(inPlayer);

    public void SaveRole(long inPlayer, byte[] inRole) => saveRole.Run(inPlayer, inRole);

    /// <summary>
    /// Puts an earlier role in the place of one that cannot be read, which stays: someone may still mend it.
    /// What was ordered since then is not in it, so it is carried out if the game asks again.
    /// </summary>
    public void ReplaceRole(long inPlayer, byte[] inRole)
    {
        keepUnreadable.Run(inPlayer);
        forgetAnswers.Run(inPlayer);
        SaveRole(inPlayer, inRole);
    }

    public byte[]? Session(long inPlayer) => session.One<byte[]>(inPlayer);

    public void SaveSession(long inPlayer, byte[] inSession) => saveSession.Run(inPlayer, inSession);

    public void Delete(long inPlayer)
    {
        foreach (var rows in delete) rows.Run(inPlayer);
    }

    /// <summary>The same in another file, in which the player may have another number. Nothing of him stays between its pages.</summary>
    public static void DeleteFrom(SqliteConnection inFile, string inUser)
    {
        using var tidy = new Statement(inFile, "PRAGMA secure_delete = ON");
        tidy.Run();
        using var find = new Statement(inFile, "SELECT id FROM players WHERE user = $1");
        if (find.One<long?>(inUser) is not { } player) return;
        foreach (string text in deletion)
        {
            using var rows = new Statement(inFile, text);
            rows.Run(player);
        }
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
