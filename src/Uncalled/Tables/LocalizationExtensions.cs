namespace Fair.Tables;

public static class LocalizationExtensions
{
    public static string ToLocalize(this string stringId) => NLocalization.GetCurrentLanguageString(stringId);

    public static bool IsValidLanguage(this string isoCode) => LocalizationData.IsValidLanguage(isoCode);

    public static bool IsCurrentLanguage(this string isoCode) => NLocalization.IsCurrentLanguage(isoCode);

    public static IReadOnlyDictionary<string, string>? ToAllLanguagesData(this string stringId) => NLocalization.GetLanguageDataToDictionary(stringId);

    /// <summary>The text with values put in. A first value that is the code of a language chooses that language instead.</summary>
    public static string? ToLocalize(this string stringId, params string[] args)
    {
        if (!LocalizationData.IsValidLanguage(args[0])) return NLocalization.GetCurrentLanguageStringFormat(stringId, args);
        return args.Length == 1
            ? NLocalization.GetLanguageString(stringId, args[0])
            : NLocalization.GetLanguageStringFormat(stringId, args[0], args[1..]);
    }
}
