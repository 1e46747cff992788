/*
 * Plain account data: ContentsPartAccount holds a DbAccount, whose times start at the given
 * moment, and shows it through IAccountData, where UserExp leaves out unseen experience.
 */
namespace Fair.Game.Player;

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

/// <summary>Who the player is, to read.</summary>
public interface IAccountData
{
    long UserExp { get; }
    string UserNickname { get; }
    DateTime CreateTime { get; }
    DateTime LastLoginTime { get; }
}
