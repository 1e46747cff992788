/*
 * Shows one letter on a desk that is cleared and filled with a new LetterPage at each opening. The
 * letter is looked up by id each time it is needed, so the checks see its current state, and the
 * copy in the wish serves when the mailbox no longer has it. The page's button leads back to
 * OnReceiveBtn or OnDeleteBtn, which close the popup on success or when the letter is gone, and
 * otherwise say why not.
 */
using System.Numerics;

namespace Fair.Game.Popups;

public sealed record ReadMail(UMailUserMail Mail) : PopupWish;

/// <summary>One letter in full. It counts as read from now on.</summary>
[Popup(ePopupType.LOBBY_COMMON_MAIL_DETAIL)]
public sealed class MailDetailPopup : PopupBase<ReadMail>
{
    private readonly Overlay desk = new Overlay().Sized(Stage.Width, Stage.Height);

    public MailDetailPopup() => Content = desk;

    /// <summary>As the mailbox has it now.</summary>
    private UMailUserMail Mail => MailManager.FindMailById(Wish.Mail.id) ?? Wish.Mail;

    private bool IsGone => MailManager.FindMailById(Wish.Mail.id) == null;

    protected override async Task OnOpenPopup()
    {
        desk.Clear();
        desk.Add(new LetterPage(Mail, this));
        if (Mail.haveAttachments) Log.Info($"mail.attachments.Count => {Mail.attachments.Count}");
        // The page is built before this, so the letter can be read while the change of state is
        // under way.
        if (Mail.state <= UMailState.newMail) await MailManager.ChangeState(Mail.id);
    }

    /// <summary>It unfolds.</summary>
    protected override void Appear()
    {
        desk.FadeIn(Motion.Quick);
        desk.Scale = new Vector2(1, 0.05f);
        desk.ScaleTo(1, Motion.Normal, Ease.Back);
    }

    /// <summary>The letter stays open until its gifts are the player's, or its time is over.</summary>
    internal async Task OnReceiveBtn()
    {
        // Ends quietly when there is nothing left to claim, as after a second press.
        if (Mail is not { haveAttachments: true, state: < UMailState.attachmentGot }) return;
        if (IsGone)
        {
            Scene.ToastSystem.Say(Texts.MailReceiveFailed);
            Close();
        }
        else if (await MailManager.Receive(Wish.Mail.id, ShowAnimation: true)) Close();
        else Scene.ToastSystem.Say(MailManager.Excuse(Texts.MailReceiveFailed));
    }

    internal async Task OnDeleteBtn()
    {
        // A letter that is gone needs no deleting, so this comes before the state check. That
        // check wants gifts claimed, or, without gifts, the letter read.
        if (IsGone) Close();
        else if (Mail.state < (Mail.haveAttachments ? UMailState.attachmentGot : UMailState.read)) Scene.ToastSystem.Say(Texts.MailCollectFirst);
        else if (!await MailManager.DeleteById(Wish.Mail.id)) Scene.ToastSystem.Say(MailManager.Excuse(Texts.MailDeleteFailed));
        else
        {
            Scene.ToastSystem.Say(Texts.MailDeleted);
            Close();
        }
    }
}
