/*
 * Holds build settings read from JSON; an absent member takes its default.
 */
using System.Text.Json;

namespace Fair.Game.Common.Setting;

/// <summary>How the game was built, from content/settings.</summary>
public sealed record GameConfig(int ManualBuildVersion = 1, bool DebugMode = false)
{
    /// <summary>
    /// The JSON text null yields no object and becomes a JsonException.
    /// </summary>
    public static GameConfig Read(string inJson) =>
        JsonSerializer.Deserialize<GameConfig>(inJson, JsonSerializerOptions.Web) ?? throw new JsonException("The file holds nothing.");
}
