using System.Text;

namespace Fair.Engine;

/// <summary>The player's own files: settings and whatever the game keeps on this machine.</summary>
public static class UserFiles
{
    private static readonly Preset<string?> folder = new(null);

    /// <summary>Tests and a second player on one machine choose another one.</summary>
    public static string Folder
    {
        get => folder.Value ??= Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "MoonlitFair");
        set => folder.Value = value;
    }

    public static string PathOf(string inName) => Path.Combine(Folder, inName);

    /// <summary>Writes beside the file, down to the disk, and then takes its place: whatever happens, the old or the new content stands there.</summary>
    public static void Write(string inPath, ReadOnlySpan<byte> inContent)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(inPath)!);
        string beside = inPath + ".new";
        using (var file = Open(beside, FileMode.Create))
        {
            file.Write(inContent);
            file.Flush(flushToDisk: true);
        }
        File.Move(beside, inPath, overwrite: true);
    }

    /// <summary>Adds a line. A file that has grown too long makes room for a new one, and the one before it is dropped.</summary>
    public static void Append(string inPath, string inLine, long inLongest)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(inPath)!);
        if (File.Exists(inPath) && new FileInfo(inPath).Length > inLongest) File.Move(inPath, inPath + ".old", overwrite: true);
        using var file = Open(inPath, FileMode.Append);
        file.Write(Encoding.UTF8.GetBytes(inLine + "\n"));
    }

    /// <summary>There are keys to saved games among them, so nobody else reads them.</summary>
    private static FileStream Open(string inPath, FileMode inMode)
    {
        var how = new FileStreamOptions { Mode = inMode, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) how.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return File.Open(inPath, how);
    }
}
