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

    private string Copy => SavedFile.CopyOf(inFile);

    public void RenewNowAndThen()
    {
        if (inTime.GetElapsedTime(made) > often + SHARE * took) Renew();
    }

    public void Renew()
    {
        long start = inTime.GetTimestamp();
        try
        {
            Replace(Copy);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or SqliteException)
        {
            inLog($"There is no new copy of the saved game: {exception.Message}");
        }
        (made, took) = (inTime.GetTimestamp(), inTime.GetElapsedTime(start));
    }

    /// <summary>What the copy has of a player who can no longer be read.</summary>
    public byte[]? RoleOf(long inPlayer) => File.Exists(Copy) ? ReadableOf([inPlayer], Copy).Select(static one => one.Role).FirstOrDefault() : null;

    /// <summary>
    /// Deletes a player for good, here and in all that was put aside; a file that then holds nobody goes. It is done before
    /// the saved game itself forgets him: whatever happens in between, nothing is left behind.
    /// </summary>
    public void Forget(string inUser)
    {
        foreach (string file in SavedFile.AllBeside(inFile))
        {
            try
            {
                if (!IsAnybodyLeft(file, inUser)) File.Delete(file);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or SqliteException)
            {
                inLog($"{Path.GetFileName(file)} cannot be read, and keeps whoever was deleted: {exception.Message}");
            }
        }
    }

    private static bool IsAnybodyLeft(string inFile, string inGone)
    {
        using var connection = Open(inFile);
        PlayerRows.DeleteFrom(connection, inGone);
        using var anybody = new Statement(connection, "SELECT 1 FROM players LIMIT 1");
        return anybody.One<long>() == 1;
    }

    private void Replace(string inCopy)
    {
        string beside = inCopy + ".new";
        File.Delete(beside);
        if (!inDatabase.HasPlayers)
        {
            if (File.Exists(inCopy)) SavedFile.PutAside(inCopy, "old"); // whoever is in it was lost and not deleted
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
        using var connection = Open(inNew);
        using var all = new Statement(connection, "SELECT id FROM players");
        using var now = new Statement(connection, "SELECT role FROM players WHERE id = $1");
        using var save = new Statement(connection, "UPDATE players SET role = $2 WHERE id = $1");
        foreach (var (id, role) in ReadableOf(all.All<long>().FindAll(id => !Player.CanRead(now.One<byte[]>(id))), inBefore)) save.Run(id, role);
    }

    /// <summary>Those of them whom the copy before still has. If it is spoilt itself, the new one comes all the same.</summary>
    private List<(long Id, byte[] Role)> ReadableOf(List<long> inLost, string inBefore)
    {
        var readable = new List<(long, byte[])>();
        if (inLost.Count == 0) return readable;
        try
        {
            using var connection = Open(inBefore);
            using var before = new Statement(connection, "SELECT role FROM players WHERE id = $1");
            foreach (long id in inLost)
                if (before.One<byte[]>(id) is { } role && Player.CanRead(role)) readable.Add((id, role));
        }
        catch (SqliteException exception)
        {
            inLog($"The copy before cannot be read: {exception.Message}");
        }
        return readable;
    }

    private static SqliteConnection Open(string inFile)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = inFile, Pooling = false }.ToString());
        connection.Open();
        return connection;
    }
}
