/*
 * Claims the due rewards of both battle pass tracks in one request, refuses when there are none,
 * and then lets PassTracks begin the new pass if the first is over.
 */
using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

public sealed class BattlePassConfirmAllReward : Rule<BattlePass_ConfirmAllReward, BattlePass_ConfirmAllRewardR>
{
    protected override void Answer(BattlePass_ConfirmAllReward inAsked, BattlePass_ConfirmAllRewardR outAnswer, Turn inTurn)
    {
        outAnswer.targetUpdatedTime = inTurn.Role.battlePass.updateTimeTicks;
        var pass = new PassTracks(inTurn);
        var due = pass.AllDue;
        if (due.Count == 0) throw new Refusal(BATTLEPASS_ALREADY_REWARDED_ALL);
        foreach (var (step, isUpgrade) in due) pass.Claim(step, isUpgrade);
        // Comes after the claims, since it counts them.
        pass.GoOn();
    }
}
