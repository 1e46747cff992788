/*
 * Holds the player's account record and works out the level from its experience on each read, so
 * the two can't drift apart.
 */
using Fair.Game.Common;
using Fair.Game.Online;
using Fair.Game.Shell;
using Fair.Rules.Records;

namespace Fair.Game.Player;

public sealed class ContentsPartAccount(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartAccount
{
    public DbAccount AccountData { get; private set; } = new(TimeStandard.Utc);

    public int UserLevel => GameControl.LocalSheet.Account.GetAccountLevel(AccountData.userExp).Level;

    public Action? UpdateUserExpCallback { get; set; }

    public override void Reset() => UpdateUserExpCallback = null;

    public void ConvertFromServer(DbAccount inAccount) => AccountData = inAccount;

    public void SetNickname(string inNewNickname) => AccountData.userNickname = inNewNickname;

    /// <summary>
    /// Copies the total from the store instead of adding a gain, so calling twice counts nothing
    /// twice; without a stored account the old total stays.
    /// </summary>
    public void AddExp()
    {
        AccountData.userExp = Store.Role?.account?.userExp ?? AccountData.userExp;
        UpdateUserExpCallback?.Invoke();
    }
}
