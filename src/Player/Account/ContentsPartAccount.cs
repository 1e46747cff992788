namespace Fair.Game.Player;

public sealed class ContentsPartAccount(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartAccount, IContentsPartAccount.IData
{
    private DbAccount account = new(TimeStandard.Utc);

    public IContentsPartAccount.IData Data => this;

    public IAccountData AccountData => account;

    public Action? UpdateUserExpCallback { get; set; }

    public override void Reset() => UpdateUserExpCallback = null;

    public void ConvertFromServer(DbAccount inAccount) => account = inAccount;

    public void SetNickname(string inNewNickname) => account.userNickname = inNewNickname;

    public void AddExp()
    {
        account.userExp = Store.Role?.account?.userExp ?? account.userExp;
        UpdateUserExpCallback?.Invoke();
    }
}
