/*
 * Reads one JSON file of texts into the caller's dictionary and reports bad JSON instead of
 * throwing. ReadInto walks the ids, ReadText turns the object of each id into a LocalizationDto,
 * and Expect checks single tokens. The fields carry the line count through these steps, so an
 * instance serves a single ReadInto call.
 */
using System.Text.Json;

namespace Fair.Tables;

/// <summary>A file of texts: an object of text ids, each with one member for every language and perhaps a name for use in code.</summary>
internal sealed class TextFile(string inName, byte[] inContent, DiagnasticReporter inReporter)
{
    private int line = 1;
    /// <summary>
    /// Bytes already searched for line breaks, so that no stretch of the file is counted twice.
    /// </summary>
    private long counted;

    public void ReadInto(Dictionary<string, LocalizationDto> inTexts)
    {
        // Utf8JsonReader rejects a byte order mark, so its three bytes are cut off.
        var content = inContent.AsSpan().StartsWith("\uFEFF"u8) ? inContent.AsSpan(3) : inContent;
        var reader = new Utf8JsonReader(content, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip });
        try
        {
            Expect(ref reader, JsonTokenType.StartObject);
            while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                CountLines(content, reader.TokenStartIndex);
                inReporter.At(inName, line);
                string id = reader.GetString()!;
                // ReadText runs before TryAdd even for a known id, which moves the reader past the
                // object; the first text stays.
                if (!inTexts.TryAdd(id, ReadText(ref reader, id)))
                    inReporter.Report($"{id} stands twice, also in {inTexts[id].File}:{inTexts[id].Line}");
            }
            // Reading on to the end makes the reader throw if another value follows the object.
            while (reader.Read()) { }
        }
        catch (JsonException exception)
        {
            inReporter.At(inName, (int)(exception.LineNumber + 1 ?? line));
            inReporter.Report(exception.Message);
        }
        catch (InvalidOperationException exception)
        {
            // A text that is not UTF-8.
            inReporter.Report(exception.Message);
        }
    }

    private LocalizationDto ReadText(ref Utf8JsonReader reader, string inId)
    {
        string[] locales = new string[LocalizationData.LanguagesIsoCode.Count];
        string? name = null;
        Expect(ref reader, JsonTokenType.StartObject);
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            string isoCode = reader.GetString()!;
            int language = LocalizationData.ValidLanguage(isoCode);
            Expect(ref reader, JsonTokenType.String);
            if (isoCode == "name") name = reader.GetString();
            else if (language < 0) inReporter.Report($"{inId}: there is no language {isoCode}");
            else locales[language] = reader.GetString()!;
        }
        for (int i = 0; i < locales.Length; i++)
        {
            // Only a missing member is null here; a text written as an empty string passes without
            // a report.
            if (locales[i] is not null) continue;
            inReporter.Report($"{inId} has no text in {LocalizationData.LanguagesIsoCode[i]}");
            locales[i] = "";
        }
        return new LocalizationDto(locales, inName, line, name);
    }

    private void Expect(ref Utf8JsonReader reader, JsonTokenType inType)
    {
        if (!reader.Read() || reader.TokenType != inType)
            throw new JsonException($"Expected {inType}, found {reader.TokenType}", null, line - 1, null);
    }

    private void CountLines(ReadOnlySpan<byte> inText, long inEnd)
    {
        line += inText[(int)counted..(int)inEnd].Count((byte)'\n');
        counted = inEnd;
    }
}
