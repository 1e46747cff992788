/*
 * Holds store purchases as a list of id and count records; IUserPurchaseData hands out that same
 * list under a read-only type, so later changes show through without a copy.
 */
namespace Fair.Game.Player;

public sealed class DbPurchase : IUserPurchaseData
{
    public List<UserPurchaseRecord> purchaseRecords { get; set; } = [];

    IReadOnlyList<UserPurchaseRecord> IUserPurchaseData.PurchaseRecords => purchaseRecords;
}

public sealed class UserPurchaseRecord(int inId = 0, int inCount = 0)
{
    public int PurchaseId { get; set; } = inId;
    public int PurchaseCount { get; set; } = inCount;
}

/// <summary>What was bought in the store, to read.</summary>
public interface IUserPurchaseData
{
    IReadOnlyList<UserPurchaseRecord> PurchaseRecords { get; }
}
