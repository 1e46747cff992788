namespace Fair.Engine;

/// <summary>Finds the files the game ships: beside the program, or above it in a working copy.</summary>
public static class ContentFiles
{
    private static readonly Preset<string> folder = new(FindFolder());

    /// <summary>Tests choose another one to see what the game does without some of them.</summary>
    public static string Folder { get => folder.Value; set => folder.Value = value; }

    public static string PathOf(string inName) => Path.Combine(Folder, inName);

    private static string FindFolder()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            string content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(Path.Combine(content, "figures"))) return content;
        }
        throw new DirectoryNotFoundException($"The folder \"content\" was found neither in {AppContext.BaseDirectory} nor above it.");
    }
}
