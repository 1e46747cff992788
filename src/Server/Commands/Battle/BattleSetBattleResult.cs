using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>
/// Pays for a run that was paid for. The same result, sent again by a game that lost the answer, is answered again and pays nothing,
/// except for the video that was watched meanwhile.
/// </summary>
public sealed class BattleSetBattleResult : Rule<Battle_SetBattleResult, Battle_SetBattleResultR>
{
    protected override void Answer(Battle_SetBattleResult inAsked, Battle_SetBattleResultR outAnswer, Turn inTurn)
    {
        var role = inTurn.Role;
        var mode = Runs.ModeOf(role, inAsked.battleMode);
        if (!Runs.IsTold(role, inAsked))
        {
            if (Runs.End(role) is not { } run) throw new Refusal(COMMON_NONE_CHANGE);
            var waves = inTurn.Game.Waves.GetWaveData(run.Mode)!;
            if ((int)run.Mode != inAsked.battleMode || !waves.ContainsKey(inAsked.clearWave)) throw new Refusal(BATTLE_WRONG_WAVE);
            Runs.Remember(role, inAsked, run.StaminaLevel);
            RunResult.Pay(inTurn, inAsked, run.StaminaLevel, waves);
            RunResult.Count(inTurn, inAsked, waves);
            RunResult.Enter(mode, inAsked, waves.Count);
            Features.Open(inTurn);
            Leaderboards.Enter(inTurn, run.Mode, inAsked.clearWave, inAsked.timePoint > 0 ? inAsked.timePoint : SpeedScore.TimePointOf(inAsked.playTime));
            FairEvents.AddWaves(inTurn, inAsked.clearWave);
        }
        else if (inAsked.hasWatchedAd && Runs.TakeVideo(role) is { } level)
            RunResult.PayVideo(role, inAsked.clearWave, level, inTurn.Game.Waves.GetWaveData((eBattleMode)inAsked.battleMode)!);
        outAnswer.rewardAdCount = (int)role.battle.todayWatchAdCount;
        outAnswer.resultBattle = mode;
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }
}
