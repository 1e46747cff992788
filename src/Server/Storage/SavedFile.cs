namespace Fair.Server;

/// <summary>
/// The saved game as a file among others. Beside it lies a copy, see <see cref="SavedCopy"/>.
/// Nothing of a player is ever deleted here: someone may still mend it.
/// </summary>
internal static class SavedFile
{
    private const UnixFileMode OWNER_ONLY = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>The keys to all players are in it, so nobody else on the machine reads it. The files beside it are made like it.</summary>
    public static void Make(string inFile)
    {
        var how = new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.ReadWrite, Share = FileShare.ReadWrite };
        if (!OperatingSystem.IsWindows()) how.UnixCreateMode = OWNER_ONLY; // a user's folder is closed to others there
        using (File.Open(inFile, how)) { }
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(inFile, OWNER_ONLY);
    }

    /// <summary>When the copy was made; none if there is none.</summary>
    public static DateTime? TimeOfCopy(string inFile) => File.Exists(CopyOf(inFile)) ? File.GetLastWriteTime(CopyOf(inFile)) : null;

    /// <summary>Puts the copy in the place of the saved game.</summary>
    public static void TakeCopy(string inFile)
    {
        PutAside(inFile);
        File.Move(CopyOf(inFile), inFile);
    }

    /// <summary>Takes a damaged file out of the way, with the pages that belong to it.</summary>
    /// <returns>Where it is now.</returns>
    public static string PutAside(string inFile)
    {
        int number = 1;
        while (File.Exists($"{inFile}.damaged{number}")) number++;
        string aside = $"{inFile}.damaged{number}";
        foreach (string end in (string[])["", "-wal", "-shm"])
            if (File.Exists(inFile + end)) File.Move(inFile + end, aside + end);
        return aside;
    }

    public static string CopyOf(string inFile) => inFile + ".copy";
}
