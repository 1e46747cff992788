using System.IO.Compression;
using System.Text;

namespace Fair.Tables;

/// <summary>The places from which sheets can come. A sheet goes by the name of its file, without the extension.</summary>
public static class DataLoaderFactory
{
    public static InMemoryDataLoader CreateFromFolder(string inPath, string inSearchPattern, Func<string, string> inConverter)
        => new(Directory.GetFiles(inPath, inSearchPattern).ToDictionary(file => Path.GetFileNameWithoutExtension(file), inConverter));

    public static InMemoryDataLoader CreateFromZipFile(string inZipFilePath)
    {
        using var stream = File.OpenRead(inZipFilePath);
        return CreateFromZipStream(stream);
    }

    public static InMemoryDataLoader CreateFromZipStream(Stream inStream)
    {
        using var archive = new ZipArchive(inStream);
        return new InMemoryDataLoader(archive.Entries.Where(entry => entry.Name != "")
            .ToDictionary(entry => Path.GetFileNameWithoutExtension(entry.Name), entry =>
            {
                using var reader = new StreamReader(entry.Open());
                return reader.ReadToEnd();
            }));
    }

    public static InMemoryDataLoader CreateDataLoaderFromDecryptedFiles(IEnumerable<(string Name, byte[] Bytes)> inFiles)
        => new(inFiles.ToDictionary(file => file.Name, file => Encoding.UTF8.GetString(file.Bytes)));
}
