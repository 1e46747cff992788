/*
 * Reads and writes straight through SPlayerPrefs and keeps no copy in fields, so a getter returns
 * what the store holds at that moment. Switches pass through IsOn and Switch as 1 or 0, the battle
 * values as plain numbers, the language as the name of its enum member. Setting the language also
 * changes the texts on show.
 */
namespace Fair.Game.Common;

public sealed class LocalServer : ILocalServer
{
    /// <summary>
    /// The key is the member's own name, the text LANGUAGE, so renaming that member would lose the
    /// stored choice.
    /// </summary>
    private const string LANGUAGE = nameof(PlayerPrefDefines.LANGUAGE);
    private const string setMusicKey = "set_music", setSfxKey = "set_sfx", setAlertKey = "set_alert", setVibrationKey = "set_vibration";
    private const string setDmgKey = "set_dmg", setVfxKey = "set_vfx", setBattleMode = "set_battle_mode", setBattleSpdLevel = "set_battle_speed";

    /// <summary>At the first start it is the machine's.</summary>
    public LanguageCode LocalLanguage
    {
        get
        {
            // Written down at the first read, so a later change of the machine's language leaves
            // the game's alone.
            if (!SPlayerPrefs.HasKey(LANGUAGE)) SPlayerPrefs.SetString(LANGUAGE, OfDevice().ToString());
            // TryParse also accepts digits: a stored "9" would pass as a language, so IsDefined
            // turns it down and English is used.
            return Enum.TryParse(SPlayerPrefs.GetString(LANGUAGE), out LanguageCode language) && Enum.IsDefined(language) ? language : LanguageCode.En;
        }
        set
        {
            string code = value.ToSystemLanguage();
            if (code == "" || NLocalization.IsCurrentLanguage(code)) return;
            // Stored before the change is announced, because what is rebuilt by it may read this
            // property.
            SPlayerPrefs.SetString(LANGUAGE, value.ToString());
            NLocalization.ChangeLanguage(code); // whoever shows the choice is built anew by this
        }
    }

    public bool SettingMusic
    {
        get => IsOn(setMusicKey);
        set => Switch(setMusicKey, value);
    }

    public bool SettingSFX
    {
        get => IsOn(setSfxKey);
        set => Switch(setSfxKey, value);
    }

    public bool SettingAlert
    {
        get => IsOn(setAlertKey);
        set => Switch(setAlertKey, value);
    }

    public bool SettingVibration
    {
        get => IsOn(setVibrationKey);
        set => Switch(setVibrationKey, value);
    }

    public bool SettingDMG
    {
        get => IsOn(setDmgKey);
        set => Switch(setDmgKey, value);
    }

    public bool SettingVFX
    {
        get => IsOn(setVfxKey);
        set => Switch(setVfxKey, value);
    }

    public int SettingBattleMode
    {
        get => SPlayerPrefs.GetInt(setBattleMode, 1);
        set => SPlayerPrefs.SetInt(setBattleMode, value);
    }

    public int SettingBattleSpdLevel
    {
        get => SPlayerPrefs.GetInt(setBattleSpdLevel, 1);
        set => SPlayerPrefs.SetInt(setBattleSpdLevel, value);
    }

    /// <summary>
    /// A key that was never written counts as 1, so these switches start on.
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
