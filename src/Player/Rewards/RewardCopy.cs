using System.Text.Json;

namespace Fair.Game.Player;

/// <summary>The copy of waiting rewards on this machine.</summary>
internal static class RewardCopy
{
    private const string OWNER = "UNPROCESSED_REWARD_OWNER";

    /// <summary>Whether the copy is this player's. From now on it is.</summary>
    public static bool IsOf(string inPlayer)
    {
        bool isHis = SPlayerPrefs.GetString(OWNER) == inPlayer;
        SPlayerPrefs.SetString(OWNER, inPlayer);
        return isHis;
    }

    public static void Save(PlayerPrefDefines inKey, object inRewards) =>
        SPlayerPrefs.SetString(inKey.ToString(), JsonSerializer.Serialize(inRewards));

    /// <summary>None if nothing was kept, or nothing that can be read.</summary>
    public static T? Load<T>(PlayerPrefDefines inKey) where T : class
    {
        string text = SPlayerPrefs.GetString(inKey.ToString());
        try
        {
            return text == "" ? null : JsonSerializer.Deserialize<T>(text);
        }
        catch (JsonException fault)
        {
            Log.Error($"{inKey} cannot be read: {fault.Message}");
            return null;
        }
    }

    public static void Clear()
    {
        foreach (var key in (PlayerPrefDefines[])[PlayerPrefDefines.UNPROCESSED_REWARD_ARTIFACT, PlayerPrefDefines.UNPROCESSED_REWARD_UNIT,
            PlayerPrefDefines.UNPROCESSED_REWARD_ASSET, PlayerPrefDefines.UNPROCESSED_REWARD_LEVEL_UP]) SPlayerPrefs.SetString(key.ToString(), "");
    }
}
