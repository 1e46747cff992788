/*
 * Counts purchases by id, as a list and not a map.
 */
namespace Fair.Protocol;

public sealed class GDPurchase : DataBase
{
    public List<GDUserPurchaseRecord> purchaseRecords = [];
}

public sealed class GDUserPurchaseRecord : DataBase
{
    public int purchaseId;
    public int purchaseCount;
}
