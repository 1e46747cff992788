/*
 * Carries a sheet's name, version and optional note, fixed at construction.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>A sheet as the backend offers it.</summary>
public sealed class TableSetting(string settingName, string version, string? additionalInfo)
{
    /// <summary>
    /// Null is refused here and for the version; an empty string passes.
    /// </summary>
    public string SettingName { get; } = settingName ?? throw new ArgumentNullException(nameof(settingName));

    public string Version { get; } = version ?? throw new ArgumentNullException(nameof(version));

    public string? AdditionalInfo { get; } = additionalInfo;

    public override string ToString() => $"TableSetting(Name: {SettingName}, Version: {Version}, Additional Info: {AdditionalInfo})";
}
