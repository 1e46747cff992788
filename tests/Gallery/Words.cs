namespace Fair.Gallery;

/// <summary>The gallery's own words. Its pages speak two languages, so that both can be judged; the arena speaks all of them.</summary>
public static class Words
{
    [ThreadStatic]
    private static eTextLanguage language;

    public static eTextLanguage Language
    {
        get => language;
        set => language = value;
    }

    public static string Say(string inEnglish, string inKorean) => Language == eTextLanguage.Korean ? inKorean : inEnglish;

    public static string Say(string inEnglish, string inKorean, string inJapanese, string inSimplified, string inTraditional) => Language switch
    {
        eTextLanguage.Japanese => inJapanese,
        eTextLanguage.ChineseSimplified => inSimplified,
        eTextLanguage.ChineseTraditional => inTraditional,
        _ => Say(inEnglish, inKorean),
    };
}
