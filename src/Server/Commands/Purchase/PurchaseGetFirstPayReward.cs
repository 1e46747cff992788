using Fair.Protocol;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>A myth unit for whoever bought something in the store for the first time.</summary>
public sealed class PurchaseGetFirstPayReward : Rule<Purchase_GetFirstPayReward, Purchase_GetFirstPayRewardR>
{
    /// <summary>Stands among the purchases once the gift is taken.</summary>
    private const int FIRST_PAY = -10000;

    protected override void Answer(Purchase_GetFirstPayReward inAsked, Purchase_GetFirstPayRewardR outAnswer, Turn inTurn)
    {
        var records = inTurn.Role.purchase.purchaseRecords;
        if (records.Exists(record => record.purchaseId == FIRST_PAY)) throw new Refusal(PURCHASE_FIRST_PAY_ALREADY_REWARDED);
        if (records.Count == 0) throw new Refusal(SHOP_NOT_PURCHASE);
        records.Add(new GDUserPurchaseRecord { purchaseId = FIRST_PAY, purchaseCount = 1 });
        var basket = new Basket(inTurn);
        basket.Give(eGoodsType.UNIT, MythVisitor.Draw(inTurn), 1);
        basket.Changes.changedTrigger = Offers.Open(inTurn);
        outAnswer.changeContainer = basket.Changes;
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }
}
