namespace Fair.Game.Common;

/// <summary>The languages of the game, as settings and mails name them.</summary>
public enum LanguageCode
{
    Ko = 1,
    Kr = 1,
    En = 2,
    Ja = 3,
    Jp = 3,
    Zh_Cn = 4,
    Zh_Tw = 5,
}

public static class LanguageCodes
{
    /// <summary>The code by which texts are kept; empty for a language that the game does not speak.</summary>
    public static string ToSystemLanguage(this LanguageCode languageCode) => languageCode switch
    {
        LanguageCode.Ko => Languages.Korean,
        LanguageCode.En => Languages.English,
        LanguageCode.Ja => Languages.Japanese,
        LanguageCode.Zh_Cn => Languages.ChineseSimplified,
        LanguageCode.Zh_Tw => Languages.ChineseTraditional,
        _ => "",
    };
}
