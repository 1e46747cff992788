/*
 * Answers who the player is from one DbAccount, which ConvertFromServer swaps as a whole; the same
 * object serves as Data and AccountData.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartAccount(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartAccount, IContentsPartAccount.IData, IAccountData
{
    private DbAccount account = new(TimeStandard.Utc);

    public IContentsPartAccount.IData Data => this;

    public IAccountData AccountData => this;

    public string UserNickname => account.userNickname;
    public DateTime CreateTime => account.createTime;
    public DateTime LastLoginTime => account.lastLoginTime;
    /// <summary>
    /// Experience still to be shown is held back: 500 with 120 unseen reads 380.
    /// </summary>
    public long UserExp => Math.Max(0, account.userExp - Hub.Reward.Unseen(eAssetType.USER_EXP));

    public Action? UpdateUserExpCallback { get; set; }

    /// <summary>
    /// Drops the listener only; the account stays.
    /// </summary>
    public override void Reset() => UpdateUserExpCallback = null;

    public void ConvertFromServer(DbAccount inAccount) => account = inAccount;

    public void SetNickname(string inNewNickname) => account.userNickname = inNewNickname;

    public void AddExp() => UpdateUserExpCallback?.Invoke();
}
