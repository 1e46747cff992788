using System.Net.NetworkInformation;
using SDL;

namespace Fair.Engine;

/// <summary>What the game asks of the machine it runs on.</summary>
public static class Device
{
    private static readonly Preset<Func<bool>> isNetworkReachable = new(NetworkInterface.GetIsNetworkAvailable);

    /// <summary>The language the player set for the machine; English if the game does not speak it.</summary>
    public static eTextLanguage Language => LanguageOf(FirstLocale());

    /// <summary>Some network is there. A game whose server runs on the same machine needs none and sets its own answer.</summary>
    public static Func<bool> IsNetworkReachable { get => isNetworkReachable.Value; set => isNetworkReachable.Value = value; }

    public static string AppVersion { get; } = typeof(Device).Assembly.GetName().Version!.ToString(3);

    /// <param name="inLocale">Like "ko", "zh-TW" or "zh-Hans-CN".</param>
    public static eTextLanguage LanguageOf(string inLocale) => inLocale.Split('-', '_') switch
    {
        ["ko", ..] => eTextLanguage.Korean,
        ["ja", ..] => eTextLanguage.Japanese,
        ["zh", "Hans" or "CN" or "SG", ..] => eTextLanguage.ChineseSimplified,
        ["zh", "Hant" or "TW" or "HK" or "MO", ..] => eTextLanguage.ChineseTraditional,
        _ => eTextLanguage.English,
    };

    private static unsafe string FirstLocale()
    {
        int count;
        var locales = SDL3.SDL_GetPreferredLocales(&count);
        if (locales == null) return "";
        string locale = count > 0 ? $"{SDL3.PtrToStringUTF8(locales[0]->language)}-{SDL3.PtrToStringUTF8(locales[0]->country)}" : "";
        SDL3.SDL_free(locales);
        return locale;
    }
}
