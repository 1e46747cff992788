using System.Text.Json;

namespace Fair.Server;

/// <summary>The game's tunable numbers, as far as the server counts with them.</summary>
public sealed record Settings(int StaminaRemainTimeSec, int StaminaChargeValue, int MaxStamina, int GamePerStamina, int UnitBuyCost)
{
    internal static Settings Read(string inContent)
    {
        string file = Path.Combine(inContent, "settings", "GameSettings.json");
        return JsonSerializer.Deserialize<Settings>(File.ReadAllText(file), JsonSerializerOptions.Web)!;
    }
}
