/*
 * Runs a recruit from payment to reward: the tokens are paid first, RecruitBoard plays the boards,
 * and the won things go through a Basket that collects the changes for the answer. The quest and
 * deed tallies are raised before the achievements are read, so these take the recruit into
 * account.
 */
using Fair.Protocol;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Recruits once, or ten times at once: that costs and brings ten times as much.</summary>
public sealed class PickUpPickUpAssets : Rule<PickUp_PickUpAssets, PickUp_PickUpAssetsR>
{
    private const int TENFOLD = 10;
    private const string HAD_TENFOLD = "recruit_tenfold";

    protected override void Answer(PickUp_PickUpAssets inAsked, PickUp_PickUpAssetsR outAnswer, Turn inTurn)
    {
        if (inAsked.pickUpCount is not (1 or TENFOLD)) throw new Refusal(COMMON_TABLE_ERROR);
        int times = inAsked.pickUpCount;
        Goods.Pay(inTurn.Role, eAssetType.PICKUP_TOKEN, inTurn.Sheets.Pickup.PickupCost * times, PICKUP_NOT_ENOUGH_TOKEN);

        var basket = new Basket(inTurn);
        outAnswer.resultsList = RecruitBoard.Play(inTurn, times);
        foreach (var won in outAnswer.resultsList.SelectMany(board => board.successResult)) RecruitBoard.Give(won, basket);
        outAnswer.changedContainer = basket.Changes;

        // The count is tested first, so a single recruit does not set the mark. TryAdd succeeds
        // only while the mark is absent, so later tenfold recruits owe no further offer.
        if (times == TENFOLD && inTurn.Role.statistics.TryAdd(HAD_TENFOLD, 1)) Offers.Owe(inTurn.Role, eTriggerType.RECRUIT_HEROES);
        inTurn.Tally.Quest(eDailyQuestType.PICKUP_UNIT, times);
        inTurn.Tally.Add(eDeed.RECRUIT, times);
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }
}
