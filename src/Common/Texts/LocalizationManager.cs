namespace Fair.Game.Common;

/// <summary>Brings the texts in, and with their language the letters to write them.</summary>
public static class LocalizationManager
{
    static LocalizationManager() => NLocalization.Owner = static () => Stage.Current.Get<NLocalization.State>();

    /// <summary>Reads all texts. What is wrong with them is in the result; the rest can be used.</summary>
    public static LoadResult Load()
    {
        var reporter = new DiagnasticReporter();
        NLocalization.Init(LocalizationData.Load(ContentFiles.PathOf("texts"), reporter), new KeptLanguage(), Log.Warning);
        ChooseLetters();
        NLocalization.LanguageChanged -= ChooseLetters;
        NLocalization.LanguageChanged += ChooseLetters;
        if (!reporter.Result) Log.Error(reporter.Result.ErrorMessage);
        return reporter.Result;
    }

    /// <summary>Whose letters a language is written in.</summary>
    public static eTextLanguage LettersOf(string isoCode) => isoCode switch
    {
        Languages.Korean => eTextLanguage.Korean,
        Languages.Japanese => eTextLanguage.Japanese,
        Languages.ChineseSimplified => eTextLanguage.ChineseSimplified,
        Languages.ChineseTraditional => eTextLanguage.ChineseTraditional,
        _ => eTextLanguage.English,
    };

    private static void ChooseLetters() => Fonts.Language = LettersOf(NLocalization.CurrentLanguage);

    private sealed class KeptLanguage : ITextPreferences
    {
        public string GetString(string inKey, string inDefault) => SPlayerPrefs.GetString(inKey, inDefault);

        public void SetString(string inKey, string inValue) => SPlayerPrefs.SetString(inKey, inValue);
    }
}
