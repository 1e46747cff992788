using Fair.Tables.Csv;

namespace Fair.Tables;

/// <summary>The texts of a set of sheets, by sheet name.</summary>
public sealed class InMemoryDataLoader(IReadOnlyDictionary<string, string> fileContentMap)
{
    public string? GetContent(string name) => fileContentMap.GetValueOrDefault(name);

    /// <summary>The rows of a sheet; null, with the reason reported, if it is missing or cannot be read.</summary>
    public SheetRows<T>? Load<T>(string name, DiagnasticReporter inReporter) where T : class, new()
    {
        if (GetContent(name) is not { } text)
        {
            inReporter.Report($"존재하지 않는 데이터입니다. 이름 : \"{name}\"");
            return null;
        }
        try
        {
            return CsvConvert.DeserializeArray<T>(text, inReporter);
        }
        catch (CsvConvertException exception)
        {
            inReporter.Report(exception.Message);
            return null;
        }
    }
}
