/*
 * Claims one battle pass level on one track. PassTracks supplies the steps, what was taken and
 * what is due, records the claim and then checks whether the first pass is over.
 */
using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Each track is taken level by level.</summary>
public sealed class BattlePassConfirmReward : Rule<BattlePass_ConfirmReward, BattlePass_ConfirmRewardR>
{
    protected override void Answer(BattlePass_ConfirmReward inAsked, BattlePass_ConfirmRewardR outAnswer, Turn inTurn)
    {
        outAnswer.targetUpdatedTime = inTurn.Role.battlePass.updateTimeTicks;
        var pass = new PassTracks(inTurn);
        var taken = pass.Taken(inAsked.isUpgrade);
        if (pass.Steps.FirstOrDefault(step => step.Level == inAsked.level) is { } asked && taken.Contains(asked.Id))
            throw new Refusal(BATTLEPASS_ALREADY_REWARDED_LEVEL);
        // Just the first due step can be claimed: if Due lists levels 3 and 4, asking for 4 is
        // refused until 3 is taken.
        if (pass.Due(inAsked.isUpgrade).FirstOrDefault() is not { } step || step.Level != inAsked.level)
            throw new Refusal(BATTLEPASS_NONE_REWARD);
        pass.Claim(step, inAsked.isUpgrade);
        pass.GoOn();
    }
}
