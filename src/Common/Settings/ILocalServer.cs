namespace Fair.Game.Common;

/// <summary>What the player set on this machine; every change is kept at once.</summary>
public interface ILocalServer
{
    LanguageCode LocalLanguage { get; set; }

    bool SettingMusic { get; set; }

    bool SettingSFX { get; set; }

    bool SettingAlert { get; set; }

    bool SettingVibration { get; set; }

    /// <summary>Damage numbers.</summary>
    bool SettingDMG { get; set; }

    /// <summary>Effects on units and field.</summary>
    bool SettingVFX { get; set; }

    /// <summary>An eBattleMode: the one chosen last.</summary>
    int SettingBattleMode { get; set; }

    int SettingBattleSpdLevel { get; set; }
}
