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

    /// <summary>A file that opens for writing and yet counts as read-only says something wrong of itself; so does one whose tables make no sense.</summary>
    private const int NO_SENSE = 1, BUSY = 5, LOCKED = 6, READ_ONLY = 8, CORRUPT = 11, NO_DATABASE = 26;

    /// <summary>A kind of read-only that says nothing of the file: nothing can be written beside it.</summary>
    private const int CLOSED_FOLDER = 1544;

    private readonly SqliteConnection connection;
    private readonly List<Statement> statements = [];
    private readonly Statement begin, commit, rollBack, mark, undo, forgetMark;

    /// <param name="isPlayed">Somebody has played here: if nobody is in the file, but in its copy, then it was lost.</param>
    public Database(string? inFile, bool isPlayed = false)
    {
        var place = new SqliteConnectionStringBuilder { DataSource = inFile ?? ":memory:", Pooling = false, DefaultTimeout = 3 };
        connection = new SqliteConnection(place.ToString());
        try
        {
            if (inFile != null)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(inFile))!);
                SavedFile.Make(inFile);
            }
            connection.Open();
            foreach (string text in TABLES.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            {
                using var table = new Statement(connection, text); // One by one: a pragma's answer would hide what fails after it
                table.Run();
            }
            if (Ask<string>("PRAGMA quick_check(1)") != "ok") throw new SavedGameException(eSavedGameTrouble.Damaged);
            if (inFile != null && isPlayed && !HasPlayers && SavedFile.TimeOfCopy(inFile) != null) throw new SavedGameException(eSavedGameTrouble.Lost);
        }
        catch (Exception exception)
        {
            connection.Dispose();
            throw exception switch
            {
                SqliteException { SqliteErrorCode: BUSY or LOCKED } => new SavedGameException(eSavedGameTrouble.InUse, exception),
                SqliteException { SqliteExtendedErrorCode: CLOSED_FOLDER } => new SavedGameException(eSavedGameTrouble.NotWritable, exception),
                SqliteException { SqliteErrorCode: NO_SENSE or READ_ONLY or CORRUPT or NO_DATABASE } => new SavedGameException(eSavedGameTrouble.Damaged, exception),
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

    public bool HasPlayers => Ask<long>("SELECT 1 FROM players LIMIT 1") == 1;

    /// <summary>Writes all that is kept into another file, which must be empty.</summary>
    public void CopyTo(string inFile)
    {
        using var copy = new Statement(connection, "VACUUM INTO $1");
        copy.Run(inFile);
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

    private T? Ask<T>(string inQuestion)
    {
        using var question = new Statement(connection, inQuestion);
        return question.One<T>();
    }

    public void Dispose()
    {
        foreach (var statement in statements) statement.Dispose();
        connection.Dispose();
    }
}
