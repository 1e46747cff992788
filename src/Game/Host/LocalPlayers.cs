using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Fair.Game.Host;

/// <summary>Somebody who plays on this machine.</summary>
/// <param name="Key">Opens the saved game; whoever has it is this player.</param>
public sealed record LocalPlayer(string Key, string Name);

/// <summary>The players of this machine, and who of them plays.</summary>
public static class LocalPlayers
{
    private const string ALL = "desktop_players", CURRENT = "desktop_player";

    /// <summary>Beside the saved games, which are out of reach without the keys: the preferences may be damaged one day.</summary>
    private static string Copy => UserFiles.PathOf("players.json");

    /// <summary>The one who played last stands first.</summary>
    public static IReadOnlyList<LocalPlayer> All
    {
        get => Read(static () => SPlayerPrefs.GetString(ALL)) ?? BesideSavedGame;
        private set
        {
            string text = JsonSerializer.Serialize(value);
            SPlayerPrefs.SetString(ALL, text);
            try
            {
                UserFiles.Write(Copy, Encoding.UTF8.GetBytes(text));
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                Log.Error($"The players of this machine are kept only once: {fault.Message}");
            }
        }
    }

    /// <summary>Whether somebody has played here, as either of the two files tells before the game has a window.</summary>
    public static bool IsAnybodyKnown => BesideSavedGame.Count > 0 || Read(static () => SPlayerPrefs.Open().GetText(ALL)) is { Count: > 0 };

    private static IReadOnlyList<LocalPlayer> BesideSavedGame => Read(static () => File.Exists(Copy) ? File.ReadAllText(Copy) : "") ?? [];

    public static LocalPlayer? Current =>
        SPlayerPrefs.GetString(CURRENT) is { Length: > 0 } key ? All.FirstOrDefault(player => player.Key == key) : null;

    public static LocalPlayer Add(string inName) => Choose(new LocalPlayer(RandomNumberGenerator.GetHexString(32), inName));

    public static LocalPlayer Choose(LocalPlayer inPlayer)
    {
        All = [inPlayer, .. All.Where(player => player.Key != inPlayer.Key)];
        SPlayerPrefs.SetString(CURRENT, inPlayer.Key);
        return inPlayer;
    }

    private static IReadOnlyList<LocalPlayer>? Read(Func<string> inText)
    {
        try
        {
            return inText() is { Length: > 0 } text ? JsonSerializer.Deserialize<LocalPlayer[]>(text) : null;
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The players of this machine cannot be read: {fault.Message}");
            return null;
        }
    }

    /// <summary>Next time somebody else may play.</summary>
    /// <param name="inName">What the player is called by now.</param>
    public static void Leave(string inName)
    {
        if (Current is { } player && inName != "") Choose(player with { Name = inName });
        SPlayerPrefs.DeleteKey(CURRENT);
    }

    /// <summary>Takes the current player off this machine. Without the key nobody opens the saved game again.</summary>
    public static void Forget()
    {
        All = [.. All.Where(static player => player.Key != SPlayerPrefs.GetString(CURRENT))];
        SPlayerPrefs.DeleteKey(CURRENT);
    }
}
