namespace Fair.Engine;

/// <summary>The player's own files: settings and whatever the game keeps on this machine.</summary>
public static class UserFiles
{
    private static readonly Preset<string?> folder = new(null);

    /// <summary>Tests and a second player on one machine choose another one.</summary>
    public static string Folder
    {
        get => folder.Value ??= Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "MoonlitFair");
        set => folder.Value = value;
    }

    public static string PathOf(string inName) => Path.Combine(Folder, inName);

    /// <summary>Writes beside the file, down to the disk, and then takes its place: whatever happens, the old or the new content stands there.</summary>
    public static void Write(string inPath, ReadOnlySpan<byte> inContent)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(inPath)!);
        string beside = inPath + ".new";
        var how = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) how.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite; // there are keys to saved games among them
        using (var file = File.Open(beside, how))
        {
            file.Write(inContent);
            file.Flush(flushToDisk: true);
        }
        File.Move(beside, inPath, overwrite: true);
    }
}
