/*
 * Takes spin points, draws slices and adds their value to the gauge, then pays the tiers that the
 * gauge has newly covered. The wheel is read out of the role as an object of its own, so its
 * changes count only once FairEvents.Keep has written it back; goods and offers go to the role
 * directly.
 */
using Fair.Protocol;
using Fair.Rules;
using Fair.Rules.Records;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Turns the wheel, and pays each tier that its gauge now covers.</summary>
public sealed class RotateEventSpinWheel : Rule<RotateEvent_SpinWheel, RotateEvent_SpinWheelR>
{
    /// <summary>
    /// Ends a chain of extra turns: a fifth slice is the last, even if it would bring one more.
    /// </summary>
    private const int MOST_LANDINGS = 5;

    private static readonly Dictionary<int, eTriggerType> offers = new()
    {
        [5] = eTriggerType.TAVORA_1,
        [10] = eTriggerType.TAVORA_2,
        [15] = eTriggerType.TAVORA_3,
    };

    protected override void Answer(RotateEvent_SpinWheel inAsked, RotateEvent_SpinWheelR outAnswer, Turn inTurn)
    {
        var (role, tables) = (inTurn.Role, inTurn.Tables);
        if (FairEvents.Find<SpinWheelData>(role) is not { } wheel) throw new Refusal(ROTATE_EVENT_NONE_SPIN_WHEEL);
        var tiers = tables.SpinWheelReward.Values;
        if (wheel.lastRewardedId >= tiers.Max(row => row.Id)) throw new Refusal(ROTATE_EVENT_SPIN_ALREADY_REWARDED_MAX);
        if (tables.SpinWheelCost.Values.All(row => row.RatioValue != inAsked.spinRatio)) throw new Refusal(COMMON_TABLE_ERROR);
        // The price is the lowest Cost in the table times the ratio: with a lowest cost of 10 and
        // a ratio of 3, 30 points are due.
        int cost = tables.SpinWheelCost.Values.Min(row => row.Cost) * inAsked.spinRatio;
        if (wheel.spinPoint < cost) throw new Refusal(ROTATE_EVENT_SPIN_NOT_ENOUGH_COST);

        wheel.spinPoint -= cost;
        outAnswer.selectedIndices = Draw(inTurn);
        // The ratio multiplies the gain as it did the price, so slices worth 2 and 5 at ratio 3
        // add 21.
        wheel.gaugePoint += outAnswer.selectedIndices.Sum(i => tables.SpinWheelRoulette.Values[i].RewardValue) * inAsked.spinRatio;
        var covered = SpinWheel.Covered(tiers, wheel.lastRewardedId, wheel.gaugePoint);
        if (covered.Count > 0)
        {
            // GaugeAfter needs the tier that was rewarded before this spin, so lastRewardedId may
            // move on only afterwards.
            wheel.gaugePoint = SpinWheel.GaugeAfter(tiers, wheel.lastRewardedId, covered[^1].Id, wheel.gaugePoint);
            wheel.lastRewardedId = covered[^1].Id;
        }
        FairEvents.Keep(role, wheel);
        foreach (var tier in covered)
        {
            foreach (var (asset, amount) in tier.RewardTypes.Zip(tier.RewardValues)) Goods.GiveAsset(role, asset, amount);
            if (offers.TryGetValue(tier.Id, out var offer)) Offers.Owe(role, offer);
        }
    }

    /// <summary>Some slices bring one more turn.</summary>
    private static List<int> Draw(Turn inTurn)
    {
        var slices = inTurn.Tables.SpinWheelRoulette.Values;
        var landed = new List<int>();
        do landed.Add(Lottery.DrawPlace(slices, slice => slice.Probability, inTurn.Luck.Below));
        while (slices[landed[^1]].IsOneMore && landed.Count < MOST_LANDINGS);
        return landed;
    }
}
