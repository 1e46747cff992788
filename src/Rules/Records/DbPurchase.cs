/*
 * Lists purchase ids with their counts; a record made without arguments holds two zeros.
 */
namespace Fair.Rules.Records;

public sealed class DbPurchase
{
    public List<UserPurchaseRecord> purchaseRecords { get; set; } = [];
}

public sealed class UserPurchaseRecord(int inId = 0, int inCount = 0)
{
    public int PurchaseId { get; set; } = inId;
    public int PurchaseCount { get; set; } = inCount;
}
