namespace Fair.Tables;

/// <summary>The texts of the game in the language the player chose.</summary>
public static class NLocalization
{
    public const string CurrentLanguageKey = "nollvik.table.extension.localization.value";

    private static readonly State shared = new();

    /// <summary>Whose texts they are: the process has some, and a game may bring its own.</summary>
    public static Func<State> Owner { get; set; } = static () => shared;

    /// <summary>Everything that shows a text writes it anew.</summary>
    public static event Action? LanguageChanged
    {
        add => Owner().LanguageChanged += value;
        remove => Owner().LanguageChanged -= value;
    }

    /// <summary>The code of the language; English until one was chosen, or if the kept one is unknown.</summary>
    public static string CurrentLanguage
    {
        get
        {
            string kept = Owner().Preferences?.GetString(CurrentLanguageKey, "") ?? "";
            return LocalizationData.IsValidLanguage(kept) ? kept : Languages.English;
        }
    }

    public static void Init(LocalizationData inData, ITextPreferences inPreferences, Action<string> inLog)
    {
        var own = Owner();
        (own.Data, own.Preferences, own.Log) = (inData, inPreferences, inLog);
    }

    public static bool IsCurrentLanguage(string isoCode) => CurrentLanguage == isoCode;

    public static void ChangeLanguage(string isoCode)
    {
        if (!LocalizationData.IsValidLanguage(isoCode))
        {
            Owner().Log($"[{isoCode}] 코드는 현재 테이블에 존재하지 않습니다.");
            return;
        }
        Owner().Preferences?.SetString(CurrentLanguageKey, isoCode);
        Owner().TellLanguage();
    }

    public static LocalizationDto? GetLanguageData(string stringId) => Owner().Data.Texts.GetValueOrDefault(stringId);

    public static IReadOnlyDictionary<string, string>? GetLanguageDataToDictionary(string stringId)
        => GetLanguageData(stringId)?.GetDictionary();

    public static string GetCurrentLanguageString(string? stringId)
        => Owner().Data.GetText(stringId, LocalizationData.ValidLanguage(CurrentLanguage));

    /// <summary>The text with values put in; null if the text is empty.</summary>
    public static string? GetCurrentLanguageStringFormat(string stringId, params object?[] args)
        => GetCurrentLanguageString(stringId) is { Length: > 0 } text ? Format(stringId, text, args) : null;

    public static string GetLanguageString(string stringId, string isoCode)
    {
        if (!LocalizationData.IsValidLanguage(isoCode))
        {
            Owner().Log($"[{isoCode}] 국가 코드는 Localization 칼럼에 존재하지 않습니다.");
            return stringId;
        }
        if (string.IsNullOrEmpty(stringId)) Owner().Log("stringId의 값이 null인 컴포넌트가 존재합니다. 빈 값을 반환합니다.");
        return Owner().Data.GetText(stringId, LocalizationData.ValidLanguage(isoCode));
    }

    /// <summary>The text with values put in; the id if the text is empty.</summary>
    public static string GetLanguageStringFormat(string stringId, string isoCode, params object?[] args)
        => LocalizationData.IsValidLanguage(isoCode) && GetLanguageString(stringId, isoCode) is { Length: > 0 } text
            ? Format(stringId, text, args) : stringId;

    /// <summary>Writers mark a line break by "\n" or "#n".</summary>
    public static string ReplaceSpecialCharacter(string text) => text.Replace("\\n", "\n").Replace("#n", "\n");

    private static string Format(string stringId, string inText, object?[] args)
    {
        if (args.Length > 0) return ReplaceSpecialCharacter(inText).SafeFormat(args);
        Owner().Log("string.Format으로 전달받을 인자가 없습니다. stringId를 반환합니다.");
        return stringId;
    }

    public sealed class State
    {
        internal event Action? LanguageChanged;

        internal LocalizationData Data { get; set; } = new(new Dictionary<string, LocalizationDto>());

        internal ITextPreferences? Preferences { get; set; }

        internal Action<string> Log { get; set; } = static _ => { };

        internal void TellLanguage() => LanguageChanged?.Invoke();
    }
}
