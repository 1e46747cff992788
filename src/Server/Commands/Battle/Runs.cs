using System.Security.Cryptography;
using Fair.Protocol;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>The run a player is in, from the start that is paid to the one result that pays.</summary>
internal static class Runs
{
    private const string RUNNING = "run", TOLD = "run_told", VIDEO_LEFT = "run_video";

    /// <exception cref="Refusal">There is no such mode.</exception>
    public static GDBattleMode ModeOf(GDRole inRole, int inMode) => (eBattleMode)inMode switch
    {
        eBattleMode.NORMAL => inRole.battle.normalData,
        eBattleMode.HARD => inRole.battle.hardData,
        _ => throw new Refusal(BATTLE_WRONG_WAVE),
    };

    public static void Begin(GDRole inRole, eBattleMode inMode, int inStaminaLevel)
    {
        inRole.statistics[RUNNING] = (int)inMode * 10 + inStaminaLevel;
        inRole.statistics.Remove(TOLD);
        inRole.statistics.Remove(VIDEO_LEFT);
    }

    public static bool IsBegun(GDRole inRole, int inMode, int inStaminaLevel) =>
        inRole.statistics.TryGetValue(RUNNING, out long run) && run == inMode * 10 + inStaminaLevel;

    /// <summary>The run that was begun last, if its end was not told yet. The very first one is a newcomer's lesson, which nobody begins.</summary>
    public static (eBattleMode Mode, int StaminaLevel)? End(GDRole inRole)
    {
        if (inRole.statistics.Remove(RUNNING, out long run)) return ((eBattleMode)(run / 10), (int)(run % 10));
        return inRole.battle is { normalData.playCount: 0, hardData.playCount: 0 } ? (eBattleMode.NORMAL, 1) : null;
    }

    public static void Remember(GDRole inRole, Battle_SetBattleResult inResult, int inStaminaLevel)
    {
        inRole.statistics[TOLD] = PrintOf(inResult);
        if (!inResult.hasWatchedAd) inRole.statistics[VIDEO_LEFT] = inStaminaLevel;
    }

    /// <summary>The stamina level of the run told last, once, if it was told before its player had watched the video.</summary>
    public static int? TakeVideo(GDRole inRole) => inRole.statistics.Remove(VIDEO_LEFT, out long level) ? (int)level : null;

    public static bool IsTold(GDRole inRole, Battle_SetBattleResult inResult) =>
        inRole.statistics.TryGetValue(TOLD, out long told) && told == PrintOf(inResult);

    /// <summary>A run is the same whether its player watched the video afterwards or not.</summary>
    private static long PrintOf(Battle_SetBattleResult inResult)
    {
        var run = QevUtils.D2O<Battle_SetBattleResult>(QevUtils.O2D(inResult))!;
        (run.hasWatchedAd, run.resultData, run.order) = (false, null, null);
        return BitConverter.ToInt64(SHA256.HashData(QevUtils.O2D(run)));
    }
}
