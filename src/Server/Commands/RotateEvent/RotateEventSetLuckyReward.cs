/*
 * Pays the race prize for the player's confirmed rank, once per race. FindRace first brings the
 * race up to now, so the rank is current.
 */
using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Fetches the prize for a place in the race.</summary>
public sealed class RotateEventSetLuckyReward : Rule<RotateEvent_SetLuckyReward, RotateEvent_SetLuckyRewardR>
{
    protected override void Answer(RotateEvent_SetLuckyReward inAsked, RotateEvent_SetLuckyRewardR outAnswer, Turn inTurn)
    {
        if (FairEvents.FindRace(inTurn) is not { MyData: { } me } race) throw new Refusal(ROTATE_EVENT_INVALID_TYPE);
        if (me.IsRewarded) throw new Refusal(PURCHASE_ALREADY_REWARDED);
        if (inTurn.Tables.LuckyRunReward.GetData(me.ConfirmRank) is not { } prize) throw new Refusal(ROTATE_EVENT_RUN_NOT_ENOUGH_RANK);
        me.IsRewarded = true;
        // The race was read out of the role's document, so the mark lasts only if it is written
        // back.
        FairEvents.Keep(inTurn.Role, race);
        foreach (var (asset, amount) in prize.RewardTypes.Zip(prize.RewardValues)) Goods.GiveAsset(inTurn.Role, asset, amount);
    }
}
