/*
 * Gives the daily goods of a running subscription, if CanClaim allows it after looking at the
 * earlier claims. Each claim is recorded in the role before the goods are given.
 */
using Fair.Protocol;
using Fair.Rules;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

public sealed class SubscribeGetDailyReward : Rule<Subscribe_GetDailyReward, Subscribe_GetDailyRewardR>
{
    protected override void Answer(Subscribe_GetDailyReward inAsked, Subscribe_GetDailyRewardR outAnswer, Turn inTurn)
    {
        if (inTurn.Tables.SubscribeProductInfo.GetData(inAsked.tableStringId) is not { DailyGoodsIds.Length: > 0 } product)
            throw new Refusal(COMMON_TABLE_ERROR);
        if (Subscriptions.FindRunning(inTurn, product.Id) is not { } record) throw new Refusal(SHOP_NOT_PURCHASE);
        // Claims are kept as Unix seconds, but CanClaim is given the fair's UTC+8 time, so they
        // are converted to ticks of that same clock.
        List<long> claims = [.. record.getRewardTickList.Select(FairClock.TicksOf)];
        if (!Subscription.CanClaim(claims, product.SubscribeDay, inTurn.Clock.Standard)) throw new Refusal(PURCHASE_ALREADY_REWARDED);
        record.getRewardTickList.Add(inTurn.Clock.Seconds);
        // The count includes the claim just added: with 30 days bought, the thirtieth claim brings
        // the end forward to tomorrow at the latest.
        if (record.getRewardTickList.Count == product.SubscribeDay) // bought while the clock was ahead, it would last on
            record.subscriptionExpireTick = Math.Min(record.subscriptionExpireTick, inTurn.Clock.Tomorrow);
        new Basket(inTurn).Give(product.DailyGoodsType, product.DailyGoodsIds, product.DailyGoodsValues);
    }
}
