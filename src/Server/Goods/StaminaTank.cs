using Fair.Rules;
using Fair.Rules.Records;

namespace Fair.Server;

/// <summary>The player's stamina, which grows by itself.</summary>
internal static class StaminaTank
{
    /// <summary>The artifact that makes it larger.</summary>
    private const int CASK = 404;

    /// <summary>Adds what has grown since the last look. While it is full nothing grows, so ask before it is used or made larger.</summary>
    public static void Fill(Turn inTurn)
    {
        var (asset, settings) = (inTurn.Role.asset, inTurn.Game.Settings);
        Stamina.Grow(ref asset.stamina, ref asset.staminaChargeTimeTicks, inTurn.Clock.Seconds,
            settings.StaminaRemainTimeSec, settings.StaminaChargeValue, Most(inTurn));
    }

    public static bool IsFull(Turn inTurn) => inTurn.Role.asset.stamina >= Most(inTurn);

    private static int Most(Turn inTurn)
    {
        var cask = inTurn.Tables.ArtifactInfo.GetData(CASK)!;
        int level = inTurn.Role.artifact.userArtifactList.Find(artifact => artifact.id == CASK)?.level ?? 0;
        return AssetUtil.GetMaxStamina(inTurn.Game.Settings.MaxStamina, cask.DefaultValue, cask.LevelPerValue, level);
    }
}
