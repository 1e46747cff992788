namespace Fair.Server;

/// <summary>
/// The saved game as a file among others. Beside it lies a copy, see <see cref="SavedCopy"/>.
/// Nothing of a player is ever deleted here, unless he wishes it: someone may still mend it.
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

    /// <summary>Takes a file out of the way, with the pages that belong to it.</summary>
    /// <param name="inWhy">What it is now, as a part of its new name.</param>
    /// <returns>Where it is now.</returns>
    public static string PutAside(string inFile, string inWhy = "damaged")
    {
        int number = 1;
        while (File.Exists($"{inFile}.{inWhy}{number}")) number++;
        string aside = $"{inFile}.{inWhy}{number}";
        foreach (string end in (string[])["", "-wal", "-shm"])
            if (File.Exists(inFile + end)) File.Move(inFile + end, aside + end);
        return aside;
    }

    public static string CopyOf(string inFile) => inFile + ".copy";

    /// <summary>The copy, and whatever was put aside, without the pages that belong to them.</summary>
    public static IReadOnlyList<string> AllBeside(string inFile)
    {
        var exactly = new EnumerationOptions { MatchType = MatchType.Simple }; // else the saved game itself is among them
        string[] files = Directory.GetFiles(Path.GetDirectoryName(Path.GetFullPath(inFile))!, Path.GetFileName(inFile) + ".*", exactly);
        return [.. files.Where(static file => !Path.GetExtension(file).Contains('-'))];
    }
}
