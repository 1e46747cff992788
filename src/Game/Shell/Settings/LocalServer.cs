/*
 * Keeps the player's choices in SPlayerPrefs and holds no copy, so each getter reads the store
 * anew. The on/off settings go through IsOn and Switch, which store them as 1 and 0. The language
 * is stored by its enum name, and setting it also makes NLocalization change over.
 */
using Fair.Game.Common;
using Fair.Tables;

namespace Fair.Game.Shell;

public sealed class LocalServer : ILocalServer
{
    private const string LANGUAGE = nameof(PlayerPrefDefines.LANGUAGE);

    /// <summary>At the first start it is the machine's.</summary>
    public LanguageCode LocalLanguage
    {
        get
        {
            // Written once under the key, so a later change of the device's language no longer
            // matters.
            if (!SPlayerPrefs.HasKey(LANGUAGE)) SPlayerPrefs.SetString(LANGUAGE, OfDevice().ToString());
            // TryParse also takes a bare number such as "99", so IsDefined must turn away values
            // without a name; those become En.
            return Enum.TryParse(SPlayerPrefs.GetString(LANGUAGE), out LanguageCode language) && Enum.IsDefined(language) ? language : LanguageCode.En;
        }
        set
        {
            string code = value.ToSystemLanguage();
            // A language without a system code, or the one in use, leaves the store untouched.
            if (code == "" || NLocalization.IsCurrentLanguage(code)) return;
            NLocalization.ChangeLanguage(code);
            SPlayerPrefs.SetString(LANGUAGE, value.ToString());
        }
    }

    public bool SettingMusic
    {
        get => IsOn("set_music");
        set => Switch("set_music", value);
    }

    public bool SettingSFX
    {
        get => IsOn("set_sfx");
        set => Switch("set_sfx", value);
    }

    public bool SettingAlert
    {
        get => IsOn("set_alert");
        set => Switch("set_alert", value);
    }

    public bool SettingVibration
    {
        get => IsOn("set_vibration");
        set => Switch("set_vibration", value);
    }

    public bool SettingDMG
    {
        get => IsOn("set_dmg");
        set => Switch("set_dmg", value);
    }

    public bool SettingVFX
    {
        get => IsOn("set_vfx");
        set => Switch("set_vfx", value);
    }

    public int SettingBattleMode
    {
        // Kept as a plain number, 1 until one is stored; no range is checked.
        get => SPlayerPrefs.GetInt("set_battle_mode", 1);
        set => SPlayerPrefs.SetInt("set_battle_mode", value);
    }

    public int SettingBattleSpdLevel
    {
        get => SPlayerPrefs.GetInt("set_battle_speed", 1);
        set => SPlayerPrefs.SetInt("set_battle_speed", value);
    }

    /// <summary>
    /// A missing key counts as on; any stored number but 1 counts as off.
    /// </summary>
    private static bool IsOn(string inKey) => SPlayerPrefs.GetInt(inKey, 1) == 1;

    private static void Switch(string inKey, bool isOn) => SPlayerPrefs.SetInt(inKey, isOn ? 1 : 0);

    private static LanguageCode OfDevice() => Device.Language switch
    {
        eTextLanguage.Korean => LanguageCode.Ko,
        eTextLanguage.Japanese => LanguageCode.Ja,
        eTextLanguage.ChineseSimplified => LanguageCode.Zh_Cn,
        eTextLanguage.ChineseTraditional => LanguageCode.Zh_Tw,
        _ => LanguageCode.En,
    };
}
