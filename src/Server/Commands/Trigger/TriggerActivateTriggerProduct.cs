/*
 * Collects the offers that Offers.Open reports and adds those that OpenArrival opens for the ids
 * asked for. If nothing opens either way, the request is refused.
 */
using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Opens offers for myth units that have grown, as far as they have.</summary>
public sealed class TriggerActivateTriggerProduct : Rule<Trigger_ActivateTriggerProduct, Trigger_ActivateTriggerProductR>
{
    protected override void Answer(Trigger_ActivateTriggerProduct inAsked, Trigger_ActivateTriggerProductR outAnswer, Turn inTurn)
    {
        var opened = Offers.Open(inTurn);
        var packages = inTurn.Tables.PackageProductInfo;
        // An id sent twice is handled once, with a count of 2. Unknown ids are passed over, and a
        // missing list counts as empty.
        foreach (var asked in (inAsked.triggerStringId ?? []).GroupBy(id => id))
            if (packages.GetData(asked.Key) is { } package && Offers.OpenArrival(inTurn, package, asked.Count()) is { } end)
                opened.TryAdd((int)package.TriggerType, end);
        if (opened.Count == 0) throw new Refusal(TRIGGER_ALREADY_ACTIVATED);
        // Ids and end times are both read from the same collection, so equal places in the two
        // lists belong together.
        outAnswer.refreshTargetStringIds =
            [.. opened.Keys.Select(type => packages.Values.First(row => (int)row.TriggerType == type).StringId)];
        outAnswer.refreshTargetTicks = [.. opened.Values];
    }
}
