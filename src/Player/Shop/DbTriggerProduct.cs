/*
 * Holds the trigger offers and the rule for when one can be bought. Each record carries its own
 * end time, flags and remaining count, which ContentsPartTriggerProduct changes and others read
 * through IUserTriggerData.
 */
namespace Fair.Game.Player;

public sealed class DbTriggerProduct
{
    public List<UserTriggerData> triggerProducts { get; set; } = [];
}

public sealed class UserTriggerData : IUserTriggerData
{
    public string tableStringId { get; set; } = "";
    public long targetTimeTick { get; set; }
    public bool isShowing { get; set; }
    public bool isPurchased { get; set; }
    public int ablePurchaseCount { get; set; }

    public UserTriggerData() { }

    public UserTriggerData(string stringId, long targetTimeTicks)
    {
        tableStringId = stringId;
        Reset(targetTimeTicks);
    }

    /// <summary>
    /// The first purchase depends on isPurchased alone, later ones on the count. The end is
    /// inclusive: an offer whose targetTimeTick equals curTicks can still be bought.
    /// </summary>
    public bool IsAbleToBuy(long curTicks) => isShowing && (!isPurchased || ablePurchaseCount > 0) && targetTimeTick >= curTicks;

    /// <summary>
    /// Leaves the offer hidden whatever end is given, so IsAbleToBuy stays false until isShowing is
    /// set.
    /// </summary>
    public void Reset(long targetTimeTicks)
    {
        targetTimeTick = targetTimeTicks;
        isShowing = false;
        isPurchased = false;
        ablePurchaseCount = 1;
    }

    string IUserTriggerData.TableStringId => tableStringId;
    long IUserTriggerData.TargetTimeTick => targetTimeTick;
    bool IUserTriggerData.IsPurchased => isPurchased;
    bool IUserTriggerData.IsShowing => isShowing;
    int IUserTriggerData.AblePurchaseCount => ablePurchaseCount;
}

/// <summary>An offer, to read.</summary>
public interface IUserTriggerData
{
    string TableStringId { get; }
    long TargetTimeTick { get; }
    bool IsPurchased { get; }
    bool IsShowing { get; }
    int AblePurchaseCount { get; }
}
