using Microsoft.Data.Sqlite;

namespace Fair.Server;

/// <summary>
/// The copy beside a saved game. It is made anew when the saved game has opened well, when it is closed, and now and then in between.
/// A full disk keeps nobody from playing.
/// </summary>
internal sealed class SavedCopy(string inFile, Database inDatabase, TimeProvider inTime, Action<string> inLog)
{
    /// <summary>Copying takes no more than a hundredth of the server's time, however many players there are.</summary>
    private const int SHARE = 100;

    private static readonly TimeSpan often = TimeSpan.FromMinutes(10);

    private long made;
    private TimeSpan took;

    public void RenewNowAndThen()
    {
        if (inTime.GetElapsedTime(made) > often + SHARE * took) Renew();
    }

    public void Renew()
    {
        long start = inTime.GetTimestamp();
        try
        {
            Replace(SavedFile.CopyOf(inFile));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or SqliteException)
        {
            inLog($"There is no new copy of the saved game: {exception.Message}");
        }
        (made, took) = (inTime.GetTimestamp(), inTime.GetElapsedTime(start));
    }

    private void Replace(string inCopy)
    {
        string beside = inCopy + ".new";
        File.Delete(beside);
        if (!inDatabase.HasPlayers)
        {
            File.Delete(inCopy); // whoever was in it has been deleted for good
            return;
        }
        SavedFile.Make(beside);
        inDatabase.CopyTo(beside);
        if (File.Exists(inCopy)) KeepReadable(beside, inCopy);
        using (var file = File.Open(beside, FileMode.Open, FileAccess.ReadWrite)) file.Flush(flushToDisk: true);
        File.Move(beside, inCopy, overwrite: true);
    }

    /// <summary>A player who can no longer be read stays in the copy as he was when he could.</summary>
    private void KeepReadable(string inNew, string inBefore)
    {
        try
        {
            using var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = inNew, Pooling = false }.ToString());
            connection.Open();
            using (var attach = new Statement(connection, "ATTACH $1 AS before")) attach.Run(inBefore);
            using var all = new Statement(connection, "SELECT id FROM main.players");
            using var now = new Statement(connection, "SELECT role FROM main.players WHERE id = $1");
            using var before = new Statement(connection, "SELECT role FROM before.players WHERE id = $1");
            using var save = new Statement(connection, "UPDATE main.players SET role = $2 WHERE id = $1");
            foreach (long id in all.All<long>())
                if (!Player.CanRead(now.One<byte[]>(id)) && before.One<byte[]>(id) is { } role && Player.CanRead(role)) save.Run(id, role);
        }
        catch (SqliteException exception)
        {
            inLog($"The copy before cannot be read: {exception.Message}");
        }
    }
}
