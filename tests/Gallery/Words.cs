using Fair.Engine;

namespace Fair.Gallery;

/// <summary>The gallery's own words, in two languages, so that both can be judged.</summary>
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
}
