using Microsoft.Data.Sqlite;

namespace Fair.Server;

/// <summary>
/// The file that keeps everything. Only the desk uses it, inside a transaction.
/// A second server is not let in: both would have the same roles in memory.
/// </summary>
internal sealed class Database : IDisposable
{
    private const string TABLES = """
        PRAGMA locking_mode = EXCLUSIVE;
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = FULL;
        CREATE TABLE IF NOT EXISTS settings (name TEXT PRIMARY KEY, value BLOB NOT NULL) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS players (id INTEGER PRIMARY KEY AUTOINCREMENT, user TEXT NOT NULL UNIQUE, role BLOB);
        CREATE TABLE IF NOT EXISTS nicknames (name TEXT PRIMARY KEY COLLATE NOCASE, player INTEGER NOT NULL UNIQUE);
        CREATE TABLE IF NOT EXISTS sessions (player INTEGER PRIMARY KEY, data BLOB NOT NULL);
        CREATE TABLE IF NOT EXISTS mails (id INTEGER PRIMARY KEY AUTOINCREMENT, player INTEGER NOT NULL, data BLOB NOT NULL);
        CREATE INDEX IF NOT EXISTS mails_of_player ON mails (player);
        CREATE TABLE IF NOT EXISTS messages (id INTEGER PRIMARY KEY AUTOINCREMENT, player INTEGER NOT NULL, opponent INTEGER NOT NULL, data BLOB NOT NULL);
        CREATE TABLE IF NOT EXISTS answers (id INTEGER PRIMARY KEY AUTOINCREMENT, player INTEGER NOT NULL, name TEXT NOT NULL, answer BLOB NOT NULL, UNIQUE (player, name));
        CREATE TABLE IF NOT EXISTS scores (board INTEGER, week INTEGER, player INTEGER, score INTEGER NOT NULL, time INTEGER NOT NULL, data BLOB NOT NULL,
            PRIMARY KEY (board, week, player)) WITHOUT ROWID;
        CREATE INDEX IF NOT EXISTS messages_of_player ON messages (player, opponent);
        INSERT INTO sqlite_sequence (name, seq) SELECT 'players', 100000
            WHERE NOT EXISTS (SELECT 1 FROM sqlite_sequence WHERE name = 'players');
        """;

    private const int BUSY = 5, LOCKED = 6, CORRUPT = 11, NO_DATABASE = 26;
    private const UnixFileMode OWNER_ONLY = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    private readonly SqliteConnection connection;
    private readonly List<Statement> statements = [];
    private readonly Statement begin, commit, rollBack, mark, undo, forgetMark;

    public Database(string? inFile)
    {
        var place = new SqliteConnectionStringBuilder { DataSource = inFile ?? ":memory:", Pooling = false, DefaultTimeout = 3 };
        connection = new SqliteConnection(place.ToString());
        try
        {
            if (inFile != null) MakeFile(inFile);
            connection.Open();
            foreach (var text in TABLES.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            {
                using var table = new Statement(connection, text); // One by one: a pragma's answer would hide what fails after it
                table.Run();
            }
            using var check = new Statement(connection, "PRAGMA quick_check(1)");
            if (check.One<string>() != "ok") throw new SavedGameException(eSavedGameTrouble.Damaged);
        }
        catch (Exception exception)
        {
            connection.Dispose();
            throw exception switch
            {
                SqliteException { SqliteErrorCode: BUSY or LOCKED } => new SavedGameException(eSavedGameTrouble.InUse, exception),
                SqliteException { SqliteErrorCode: CORRUPT or NO_DATABASE } => new SavedGameException(eSavedGameTrouble.Damaged, exception),
                SavedGameException => exception,
                _ => new SavedGameException(eSavedGameTrouble.NotWritable, exception),
            };
        }
        begin = Prepare("BEGIN IMMEDIATE");
        commit = Prepare("COMMIT");
        rollBack = Prepare("ROLLBACK");
        mark = Prepare("SAVEPOINT rule");
        undo = Prepare("ROLLBACK TO rule");
        forgetMark = Prepare("RELEASE rule");
    }

    /// <summary>Takes a damaged file out of the way, with the pages that belong to it. It is never deleted: someone may still mend it.</summary>
    /// <returns>Where it is now.</returns>
    public static string PutAside(string inFile)
    {
        var number = 1;
        while (File.Exists($"{inFile}.damaged{number}")) number++;
        var aside = $"{inFile}.damaged{number}";
        File.Move(inFile, aside);
        foreach (var pages in (string[])["-wal", "-shm"])
            if (File.Exists(inFile + pages)) File.Move(inFile + pages, aside + pages);
        return aside;
    }

    public Statement Prepare(string inText)
    {
        var statement = new Statement(connection, inText);
        statements.Add(statement);
        return statement;
    }

    public void Begin() => begin.Run();

    public void Commit() => commit.Run();

    public void RollBack() => rollBack.Run();

    /// <summary>Runs one rule; what it wrote is taken back if it throws.</summary>
    public void Try(Action inRule)
    {
        mark.Run();
        try
        {
            inRule();
        }
        catch
        {
            undo.Run();
            throw;
        }
        finally
        {
            forgetMark.Run();
        }
    }

    /// <summary>The keys to all players are in it, so nobody else on the machine reads it. The files beside it are made like it.</summary>
    private static void MakeFile(string inFile)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(inFile))!);
        if (OperatingSystem.IsWindows()) return; // A user's folder is closed to others there
        using (File.Open(inFile, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.ReadWrite, Share = FileShare.ReadWrite, UnixCreateMode = OWNER_ONLY })) { }
        File.SetUnixFileMode(inFile, OWNER_ONLY);
    }

    public void Dispose()
    {
        foreach (var statement in statements) statement.Dispose();
        connection.Dispose();
    }
}
