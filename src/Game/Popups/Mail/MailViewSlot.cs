/*
 * One row of a letter box, built once with all its widgets and filled by Initialize with whichever
 * letter it is to show. Initialize picks one of three buttons from the letter's state, and the
 * mark, the fading and the colours in OnDraw follow from which button is active. The buttons act
 * through MailManager by the letter's id. A successful claim or deletion does not alter the row
 * itself; its look changes at the next Initialize.
 */
namespace Fair.Game.Popups;

/// <summary>A letter in the list: what it brings, how long it stays, and the one thing to do with it. Pressed elsewhere, it opens.</summary>
public sealed class MailViewSlot : Button
{
    private const float GIFT = 92, SMALL_GIFT = 76;

    /// <summary>So many find room, and one more if they are smaller.</summary>
    private const int GIFTS = 5;

    private readonly Label titleText = new("", Lettering.Heading.In(Colors.Ink), eTextAlign.Left) { IsPlain = true };
    private readonly Label contentText = new("", Lettering.Sentence.At(26).In(Colors.Brown), eTextAlign.Left, eTextFit.Wrap) { IsPlain = true };
    private readonly ScrollView scrollObj = new(isAcross: true);
    private readonly Row gifts = new(gap: 8, padding: new Sides(4, 0));
    private readonly FairButton receiveButton, openButton, deleteButton;
    private readonly Image envelope = new(Icons.Mail, 120);
    private readonly Mark news = new();
    private readonly Overlay stay;
    /// <summary>
    /// An empty letter stands in until Initialize, so the countdown and the handlers have something
    /// to read.
    /// </summary>
    private UMailUserMail data = new();

    /// <summary>
    /// Text and gifts share one area, and the claim and open buttons one place; Initialize sees to
    /// it that just one of each pair is active.
    /// </summary>
    public MailViewSlot()
    {
        Height = 200;
        IsSilent = true;
        OnClick = OnOpenMail;
        scrollObj.Add(gifts);
        Add(
            envelope.At(30, 40),
            titleText.At(174, 18, 500, 54),
            contentText.At(174, 76, 500, 100),
            scrollObj.At(170, 78, 524, 106),
            (stay = new Overlay(align: eAlign.Start)
            {
                new Image(Icons.Clock, 34).At(0, 3),
                new Label("", Lettering.Counter.At(26).In(Colors.Brown), eTextAlign.Left)
                    .Follow(() => LeftSeconds, static (label, left) => label.Text = GameControl.CloudTime.GetLeftTimeString(left, needTotal: false)).At(41, 0, 190, 40),
            }).At(703, 20, 236, 40),
            (receiveButton = new FairButton(eButtonKind.Mint, Texts.CommonClaim, style: Lettering.Name) { OnClick = OnReceiveMail }).At(696, 78, 236, 100),
            (openButton = new FairButton(eButtonKind.Sun, Texts.MailOpen, style: Lettering.Name) { OnClick = OnOpenMail }).At(696, 78, 236, 100),
            (deleteButton = new FairButton(eButtonKind.Cream, icon: Icons.Delete, iconSize: 58) { Name = "Delete", OnClick = OnDeleteMail }).At(764, 80, 100, 96),
            news.At(923, -7));
    }

    /// <summary>
    /// Whole seconds with the fraction cut off, so 1.9 s left gives 1, and below zero once the time
    /// is well past. For an expireAt of 0 the result means nothing, and Initialize hides the clock.
    /// </summary>
    private int LeftSeconds => (int)(TimeStandard.ConvertMSToDateTime(data.expireAt) - TimeStandard.Utc).TotalSeconds;

    /// <summary>
    /// Taken from the delete button, so it holds once Initialize has set that button.
    /// </summary>
    private bool IsDone => deleteButton.IsActive;

    public void Initialize(UMailUserMail inMail)
    {
        // A slot may have shown another letter before, so each part that depends on the letter is
        // set anew, the scroll offset included.
        data = inMail;
        (titleText.Text, contentText.Text) = (LetterWords.Read(inMail.title), LetterWords.Read(inMail.content));
        (scrollObj.IsActive, contentText.IsActive, scrollObj.Offset) = (inMail.haveAttachments, !inMail.haveAttachments, 0);
        scrollObj.IsTouchable = inMail.attachments.Count > GIFTS + 1; // else a press there opens the letter too
        gifts.Clear();
        // Five cells of 92 with gaps of 8 take 492 of the 524 there is, and six of 76 take 496.
        // Seven would take 580, which is why scrolling begins there.
        if (inMail.haveAttachments) gifts.Add(inMail.Cells(inMail.attachments.Count > GIFTS ? SMALL_GIFT : GIFT));
        receiveButton.IsActive = inMail is { haveAttachments: true, state: < UMailState.attachmentGot };
        openButton.IsActive = inMail is { haveAttachments: false, state: < UMailState.read };
        // Deleting is what remains when there is nothing to claim or open. The other two ask for
        // opposite values of haveAttachments, so exactly one button is active.
        deleteButton.IsActive = !receiveButton.IsActive && !openButton.IsActive;
        (news.IsActive, stay.IsActive, Alpha) = (!IsDone, inMail.expireAt != 0, IsDone ? 0.66f : 1);
    }

    protected override void OnDraw(Painter inPainter)
    {
        // A finished letter keeps its dull colour even when the pointer is over it.
        var color = IsDone ? Colors.PaperRow : State == eButtonState.Hovered ? Colors.White : Colors.Of(0xFFFDF6);
        // The card is moved by 14 and made 28 narrower, which leaves 14 free on both sides: 940 of
        // a slot 968 wide. The Pop below has to match this Push.
        inPainter.Push(System.Numerics.Matrix3x2.CreateTranslation(14, 0), 1);
        new BoxPaint(Size - new System.Numerics.Vector2(28, 0), 30, color,
            news.IsActive && receiveButton.IsActive ? Colors.Of(0xF5A524) : Colors.Of(0xC9A878), receiveButton.IsActive ? 6 : 4, Shadow: 6, ShadowOpacity: 0.16f).DrawWith(inPainter);
        inPainter.Pop();
    }

    private void OnOpenMail() => ScenebaseSystem.CurrentScene?.ShowOver(new ReadMail(data)).Forget("a letter");

    private async Task OnReceiveMail()
    {
        // Success is not announced here; deleting, below, speaks either way.
        if (!await MailManager.Receive(data.id, ShowAnimation: true)) Say(MailManager.Excuse(Texts.MailReceiveFailed));
    }

    private async Task OnDeleteMail()
    {
        Log.Info("OnDeleteMail");
        Say(await MailManager.DeleteById(data.id) ? Texts.MailDeleted : MailManager.Excuse(Texts.MailDeleteFailed));
    }

    private static void Say(string inText) => ScenebaseSystem.CurrentScene?.ToastSystem.Say(inText);
}
