using Fair.Protocol;

namespace Fair.Server;

/// <summary>The pass has been renewed by now, if it was time.</summary>
public sealed class BattlePassCheckDailyUpdate : Rule<BattlePass_CheckDailyUpdate, BattlePass_CheckDailyUpdateR>
{
    protected override void Answer(BattlePass_CheckDailyUpdate inAsked, BattlePass_CheckDailyUpdateR outAnswer, Turn inTurn) =>
        outAnswer.targetUpdatedTime = inTurn.Role.battlePass.updateTimeTicks;
}
