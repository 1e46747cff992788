namespace Fair.Tables;

/// <summary>The places from which sheets can come. A sheet goes by the name of its file, without the extension.</summary>
public static class DataLoaderFactory
{
    public static InMemoryDataLoader CreateFromFolder(string inPath, string inSearchPattern, Func<string, string> inConverter)
        => new(Directory.GetFiles(inPath, inSearchPattern).ToDictionary(file => Path.GetFileNameWithoutExtension(file), inConverter));
}
