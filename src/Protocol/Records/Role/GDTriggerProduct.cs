/*
 * Lists offers keyed by a string id, each with its target time, flags and a purchase count.
 */
namespace Fair.Protocol;

public sealed class GDTriggerProduct : DataBase
{
    public List<GDUserTriggerData> triggerProducts = [];
}

public sealed class GDUserTriggerData : DataBase
{
    public string tableStringId = "";
    public long targetTimeTick; // Unix seconds
    public bool isShowing;
    public bool isPurchased;
    public int ablePurchaseCount;
}
