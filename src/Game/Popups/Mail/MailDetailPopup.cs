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

    protected override async Task OnOpenPopup()
    {
        desk.Clear();
        desk.Add(new LetterPage(Mail, this));
        if (Mail.haveAttachments) Log.Info($"mail.attachments.Count => {Mail.attachments.Count}");
        if (Mail.state <= UMailState.newMail) await MailManager.ChangeState(Mail.id);
    }

    /// <summary>It unfolds.</summary>
    protected override void Appear()
    {
        desk.FadeIn(Motion.Quick);
        desk.Scale = new Vector2(1, 0.05f);
        desk.ScaleTo(1, Motion.Normal, Ease.Back);
    }

    /// <summary>The letter stays open until its gifts are the player's.</summary>
    internal async Task OnReceiveBtn()
    {
        if (MailManager.FindMailById(Wish.Mail.id) is not { haveAttachments: true, state: < UMailState.attachmentGot }) return;
        if (await MailManager.Receive(Wish.Mail.id, ShowAnimation: true)) Close();
        else Scene.ToastSystem.Say(MailManager.Excuse(Texts.MailReceiveFailed));
    }

    internal async Task OnDeleteBtn()
    {
        if (MailManager.FindMailById(Wish.Mail.id) is not { } mail) return;
        if (mail.state < (mail.haveAttachments ? UMailState.attachmentGot : UMailState.read)) Scene.ToastSystem.Say(Texts.MailCollectFirst);
        else if (!await MailManager.DeleteById(mail.id)) Scene.ToastSystem.Say(MailManager.Excuse(Texts.MailDeleteFailed));
        else
        {
            Scene.ToastSystem.Say(Texts.MailDeleted);
            Close();
        }
    }
}
