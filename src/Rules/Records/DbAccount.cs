/*
 * Holds account data and a count of completed ads; a new account takes one given moment for both
 * times.
 */
namespace Fair.Rules.Records;

public sealed class DbAccount(DateTime inUtcNow)
{
    public string userNickname { get; set; } = "";
    public DateTime createTime { get; set; } = inUtcNow;
    public DateTime lastLoginTime { get; set; } = inUtcNow;
    public long userExp { get; set; }
}

public sealed class DbAd
{
    public int adCompletedCount { get; set; }
}
