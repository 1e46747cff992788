using Fair.Protocol;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Opens offers for myth units that have grown, as far as they have.</summary>
public sealed class TriggerActivateTriggerProduct : Rule<Trigger_ActivateTriggerProduct, Trigger_ActivateTriggerProductR>
{
    protected override void Answer(Trigger_ActivateTriggerProduct inAsked, Trigger_ActivateTriggerProductR outAnswer, Turn inTurn)
    {
        var opened = Offers.Open(inTurn);
        foreach (var asked in (inAsked.triggerStringId ?? []).GroupBy(id => id))
            if (inTurn.Tables.PackageProductInfo.GetData(asked.Key) is { TriggerType: not eTriggerType.NONE } row && Offers.OpenArrival(inTurn, row, asked.Count()) is { } end)
                opened.TryAdd((int)row.TriggerType, end);
        if (opened.Count == 0) throw new Refusal(TRIGGER_ALREADY_ACTIVATED);
        outAnswer.refreshTargetStringIds = [.. opened.Keys.Select(type => inTurn.Tables.PackageProductInfo.Values.First(row => (int)row.TriggerType == type).StringId)];
        outAnswer.refreshTargetTicks = [.. opened.Values];
    }
}
