namespace Fair.Protocol;

public sealed class Trigger_ActivateTriggerProduct : ReqBase<Trigger_ActivateTriggerProductR>
{
    public List<string>? triggerStringId;
    public List<bool>? needToRefreshArray; // In the order of triggerStringId
}

public sealed class Trigger_ActivateTriggerProductR : RespBase
{
    public GDRole? role;
    public List<string>? refreshTargetStringIds;
    public List<long>? refreshTargetTicks; // In the order of refreshTargetStringIds, Unix seconds
}
