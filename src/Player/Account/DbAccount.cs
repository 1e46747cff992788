namespace Fair.Game.Player;

public sealed class DbAccount(DateTime inUtcNow) : IAccountData
{
    public string userNickname { get; set; } = "";
    public DateTime createTime { get; set; } = inUtcNow;
    public DateTime lastLoginTime { get; set; } = inUtcNow;
    public long userExp { get; set; }

    long IAccountData.UserExp => userExp;
    string IAccountData.UserNickname => userNickname;
    DateTime IAccountData.CreateTime => createTime;
    DateTime IAccountData.LastLoginTime => lastLoginTime;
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
