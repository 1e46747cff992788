namespace Fair.Tables;

/// <summary>Every text of the game, by its id.</summary>
public sealed class LocalizationData(IReadOnlyDictionary<string, LocalizationDto> inTexts)
{
    public const int InvalidValue = -1;

    public static IReadOnlyList<string> LanguagesIsoCode { get; } =
        [Languages.Korean, Languages.English, Languages.Japanese, Languages.ChineseSimplified, Languages.ChineseTraditional];

    public IReadOnlyDictionary<string, LocalizationDto> Texts => inTexts;

    /// <summary>Reads all text files of a folder. What is wrong with them is reported; the rest can be used.</summary>
    public static LocalizationData Load(string inFolder, DiagnasticReporter inReporter)
    {
        var texts = new Dictionary<string, LocalizationDto>();
        foreach (string path in Directory.GetFiles(inFolder, "*.json").Order(StringComparer.Ordinal))
            new TextFile(Path.GetFileName(path), File.ReadAllBytes(path), inReporter).ReadInto(texts);
        return new LocalizationData(texts);
    }

    /// <summary>The position of a language, or <see cref="InvalidValue"/>.</summary>
    public static int ValidLanguage(string isoCode)
    {
        for (int i = 0; i < LanguagesIsoCode.Count; i++)
            if (LanguagesIsoCode[i] == isoCode) return i;
        return InvalidValue;
    }

    public static bool IsValidLanguage(string isoCode) => ValidLanguage(isoCode) != InvalidValue;

    /// <summary>The kind of Chinese for a device set to a Chinese culture.</summary>
    public static string GetChinese(string cultureName)
        => ((string[])["-CN", "-Hans"]).Any(part => cultureName.Contains(part, StringComparison.OrdinalIgnoreCase))
            ? Languages.ChineseSimplified : Languages.ChineseTraditional;

    /// <summary>The text of an id. An id without a text shows itself, so that players see something and we see what is missing.</summary>
    public string GetText(string? stringId, int inLanguage)
        => string.IsNullOrEmpty(stringId) ? "" : inTexts.TryGetValue(stringId, out var text) ? text.Locales[inLanguage] : stringId;
}
