/*
 * Shows the player's own letters by giving MailBoxPopup its title, its list, its news event and
 * the words for an empty box. The base does the sorting, the rebuilding and the sliding out; here
 * two buttons are added at the foot, to delete all and to claim all, which are enabled by what
 * MailManager reports.
 */
namespace Fair.Game.Popups;

public sealed record ShowMails : PopupWish;

/// <summary>Letters to the player, many with gifts.</summary>
[Popup(ePopupType.LOBBY_COMMON_MAIL_BOX)]
public sealed class LobbyMailPopUp : MailBoxPopup<ShowMails>
{
    public LobbyMailPopUp() : base(Texts.MailTitle, eMood.Sky,
        PaperPage.Friend("105204", 540, 212, 1.75f, isOurs: true).ShowWhile(static () => MailManager.MailList.Count > 0), Texts.MailEmpty, eEventName.REFRESH_MAIL_REDDOT)
    {
        // The mark counts letters whose gifts are still to be taken, by the same test that gives a
        // slot its claim button. Of one without gifts, one claimed and one waiting, it counts 1.
        Page.Add(
            new FairButton(eButtonKind.Cream, Texts.CommonDeleteAll, Icons.Delete, Lettering.Name, 64) { OnClick = () => DeleteAll(eMailType.Mail) }
                .Follow(static () => MailManager.HasAnyMailDelete, static (button, canDelete) => button.IsEnabled = canDelete).At(70, 1668, 440, 130),
            new FairButton(eButtonKind.Mint, Texts.CommonClaimAll, Icons.Gift, Lettering.Name, 64) { OnClick = GetAllReward }
                .Follow(static () => MailManager.HasAnyMailReward, static (button, hasReward) => button.IsEnabled = hasReward)
                .Marked(Mark.Counting(static () => MailManager.MailList.Count(static mail => mail is { haveAttachments: true, state: < UMailState.attachmentGot }))).At(534, 1668, 476, 130));
    }

    protected override IReadOnlyList<UMailUserMail> Mails => MailManager.MailList;

    protected override void OnAwake()
    {
        base.OnAwake();
        Log.Info("[LobbyMailPopUp] 注册REFRESH_MAIL_REDDOT事件");
    }

    /// <summary>
    /// The two lines only log. The base call does the work, and without it an open list would go
    /// stale.
    /// </summary>
    protected override void OnNews()
    {
        Log.Info($"[LobbyMailPopUp] DoOpenPopup被触发，当前对象激活状态: {IsActive}");
        Log.Info(IsActive ? "[LobbyMailPopUp] 执行OnOpenPopup" : "[LobbyMailPopUp] 执行CheckRedDot");
        base.OnNews();
    }

    protected override void CheckRedDot() => Log.Info($"hasAnyRewarded mail: {MailManager.HasAnyMailReward}");

    private async Task GetAllReward()
    {
        // With no gift waiting, && stops before anything is asked of the mailbox, and nothing is
        // said. The toast is for a claim that was tried and returned false.
        if (MailManager.HasAnyMailReward && !await MailManager.ReceiveAll(eMailType.Mail, ShowAnimation: true)) Scene.ToastSystem.Say(MailManager.Excuse(Texts.MailReceiveFailed));
    }
}
