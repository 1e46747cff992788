namespace Fair.Tables;

/// <summary>One text in all languages, in the order of <see cref="LocalizationData.LanguagesIsoCode"/>, and where it was written. Code may call it by a chosen name.</summary>
public sealed record LocalizationDto(IReadOnlyList<string> Locales, string File, int Line, string? Name = null)
{
    public string GetData(string isoCode) => LocalizationData.ValidLanguage(isoCode) is >= 0 and var index ? Locales[index] : "";

    public IReadOnlyDictionary<string, string> GetDictionary()
        => LocalizationData.LanguagesIsoCode.Zip(Locales).ToDictionary(pair => pair.First, pair => pair.Second);
}
