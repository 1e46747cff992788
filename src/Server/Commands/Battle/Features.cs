/*
 * Compares the player's progress with the table of openings and sets the flag of each part whose
 * two conditions are met. Flags are only ever set to true here, so a call may be repeated and
 * closes nothing. The result of a run must be entered in the battle record first, or its play and
 * wave are missed.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

/// <summary>Parts of the fair that open to those who come far enough.</summary>
internal static class Features
{
    public static void Open(Turn inTurn)
    {
        var role = inTurn.Role;
        // Plays of both modes count together, but the wave is that of normal mode alone.
        var (plays, wave) = (role.battle.normalData.playCount + role.battle.hardData.playCount, role.battle.normalData.bestWave);
        foreach (var row in inTurn.Tables.OutGameOpenWave.Values)
            if (plays >= row.OpenPlayCount && wave >= row.OpenNormalWave) FlagOf(role, row.OutGameType) = true;
    }

    /// <summary>
    /// Returns a reference to the flag itself, so that the assignment in Open writes into the role
    /// and not into a copy.
    /// </summary>
    private static ref bool FlagOf(GDRole inRole, eOutGameOpenWaveType inFeature)
    {
        switch (inFeature)
        {
            case eOutGameOpenWaveType.SPEED_RANKING: return ref inRole.ranking.speedRanking.isContentsOpen;
            case eOutGameOpenWaveType.CONQUEROR_RANKING: return ref inRole.ranking.conquerorRanking.isContentsOpen;
            case eOutGameOpenWaveType.LUCKY_RANKING: return ref inRole.ranking.luckyRanking.isContentsOpen;
            case eOutGameOpenWaveType.ROTATE_EVENT: return ref inRole.rotateEvent.isContentsOpen;
            case eOutGameOpenWaveType.ARTIFACT_TAB: return ref inRole.artifact.isContentsOpen;
            case eOutGameOpenWaveType.STAMINA_LEVEL: return ref inRole.staminaLevel.isContentsOpen;
            case eOutGameOpenWaveType.SPEED_RANKING_HARD: return ref inRole.ranking.speedRanking.isHardContentsOpen;
            case eOutGameOpenWaveType.CONQUEROR_RANKING_HARD: return ref inRole.ranking.conquerorRanking.isHardContentsOpen;
            case eOutGameOpenWaveType.HARD_MODE: return ref inRole.battle.hardData.isContentsOpen;
            // Reached when a row with a type not listed here has its conditions met.
            default: throw new InvalidOperationException($"Nothing opens for {inFeature}");
        }
    }
}
