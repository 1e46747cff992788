namespace Fair.Tables;

/// <summary>
/// The folder on the player's machine from which the sheets are read. Each start writes the sheets that came with the game
/// into it and removes every other file.
/// </summary>
public sealed class DataServiceLoader(string inPath)
{
    private const string EXTENSION = ".csv";

    public string Path => inPath;

    /// <summary>The line of each file with which its sheet begins. What stands before it is not read.</summary>
    public int ColumnStartLine { get; init; }

    /// <summary>Copies the game's own sheets from <paramref name="inBuiltInFolder"/> to <paramref name="inPath"/>.</summary>
    public static DataServiceLoader Create(string inBuiltInFolder, string inPath)
    {
        Directory.CreateDirectory(inPath);
        string[] builtIn = Directory.GetFiles(inBuiltInFolder, "*" + EXTENSION);
        if (builtIn.Length > 0)
        {
            var wanted = builtIn.Select(System.IO.Path.GetFileName).ToHashSet(StringComparer.Ordinal);
            foreach (string file in Directory.GetFiles(inPath))
                if (!wanted.Contains(System.IO.Path.GetFileName(file))) File.Delete(file);
        }
        // Copying the file itself would take along that it may be read only, and the next start could not replace it.
        foreach (string file in builtIn)
            File.WriteAllBytes(System.IO.Path.Combine(inPath, System.IO.Path.GetFileName(file)), File.ReadAllBytes(file));
        return new DataServiceLoader(inPath);
    }

    /// <summary>Reads the folder away from the main thread.</summary>
    public Task<InMemoryDataLoader> GetLoaderPathAsync() => Task.Run(GetLoaderPath);

    public InMemoryDataLoader GetLoaderPath() => DataLoaderFactory.CreateFromFolder(inPath, "*" + EXTENSION, Read);

    private string Read(string inFile)
    {
        using var reader = new StreamReader(inFile);
        for (int line = 1; line < ColumnStartLine; line++) reader.ReadLine();
        return reader.ReadToEnd();
    }
}
