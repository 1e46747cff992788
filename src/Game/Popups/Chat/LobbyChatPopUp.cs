/*
 * Shows the chat in two sizes by moving one sheet: its y is 0 when large and LOWER when small,
 * while the field and the send button stand outside it and stay put. OnOpenPopup begins small and
 * joins the room; the talk and the hint for an empty room follow the room by themselves. Enter and
 * the send button both end in SendMessageToServer. The two size buttons end in SetToggleSize,
 * which slides the sheet and then lets SetSize fix the final state.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

public sealed record ShowChat : PopupWish;

/// <summary>The players' talk round the lamp. It opens over the lower half, and can be made larger.</summary>
[Popup(ePopupType.LOBBY_CHATTING)]
public sealed class LobbyChatPopUp : PopupBase<ShowChat>
{
    /// <summary>How much lower the small one begins.</summary>
    private const float LOWER = 670;

    /// <summary>
    /// PAPER and TALK are the heights at the large size; SetSize takes LOWER off both for the small
    /// one.
    /// </summary>
    private const float PAPER = 1606, TALK = 1272, SECONDS = 0.26f;

    private static readonly SKColor shadow = Colors.Of(0x24143C).At(0.9f);

    private readonly ChatRoom room = ChatRoom.Current;
    private readonly Overlay sheet;
    private readonly Panel paper, hollow;
    private readonly ChatTalk talk;
    private readonly FairButton expandButton, reduceButton;
    private readonly WideField inputField;
    private bool isToggling;

    public LobbyChatPopUp() => Content = new Overlay(align: eAlign.Start)
    {
        (sheet = new Overlay(align: eAlign.Start)
        {
            PaperPage.Light(540, 230, 420),
            PaperPage.Friend("104003", 250, 304, 1.6f, isOurs: true),
            PaperPage.Friend("105208", 830, 304, 1.6f),
            new Glow(Colors.Of(0xFFD98A).At(0.9f)).At(270, -100, 540, 540),
            new Image(Icons.Stamina, 150).At(465, 95),
            (paper = new Panel(static size => BoxPaint.Plum(size, 56))).At(24, 290, 1032, PAPER),
            new Ribbon(Texts.LobbyChatTitle, eMood.Neutral, 480, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 236),
            new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = Close }.At(952, 254, 96, 96),
            (hollow = new Panel(static size => new BoxPaint(size, 40, Colors.Night.At(0.5f)))).At(44, 430, 992, TALK),
            new Label("", Lettering.Heading.In(Colors.Haze), fit: eTextFit.Wrap)
                .Follow(() => room.Lines.Count == 0, (label, isEmpty) => label.Text = !isEmpty ? "" : room.HasOthers ? Texts.SayHello : Texts.LobbyChatAlone).At(140, 640, 800, 200),
            (talk = new ChatTalk(room)).At(44, 430, 992, TALK),
            new Panel(static size => new BoxPaint(size, 30, new Shade(shadow, shadow.WithAlpha(0)))).At(44, 430, 992, 60),
            new Row(gap: 12)
            {
                new FairButton(eButtonKind.Lilac, icon: Icons.Delete, iconSize: 60) { Name = "Clear", OnClick = room.Clear }.Sized(96, 96).ShowWhile(() => room.Lines.Count > 0),
                (expandButton = new FairButton(eButtonKind.Lilac) { Name = "Larger", OnClick = () => SetToggleSize(true) }.Holding(new Chevron(isUp: true))).Sized(96, 96),
                (reduceButton = new FairButton(eButtonKind.Lilac) { Name = "Smaller", OnClick = () => SetToggleSize(false) }.Holding(new Chevron(isUp: false))).Sized(96, 96),
            }.At(40, 318),
        }).Sized(Stage.Width, Stage.Height),
        (inputField = new WideField(Texts.WriteMessage, Lettering.Heading.In(Colors.Ink), ChatRowData.MOST_LETTERS) { Ground = Shade.Of(0xFFFDF6, 0xF3E4C6),
            OnEnter = SendMessageToServer, Padding = new Sides(46, 0) }).At(44, 1734, 748, 124),
        new FairButton(eButtonKind.Mint, icon: Icons.Send, iconSize: 96) { Name = Texts.LobbyChatSend, OnClick = SendMessage }.At(808, 1730, 228, 136),
    };

    protected override async Task OnOpenPopup()
    {
        SetSize(isLarge: false);
        // Needs the height that SetSize has just given the talk. Joining comes last, so size,
        // scroll and focus do not wait for it.
        talk.ShowNewest();
        inputField.Focus();
        await room.Join();
    }

    protected override void OnClosePopup()
    {
        // Gives up the focus only if this field holds it, so that another holder keeps its own.
        if (inputField.IsFocused) Input.SetFocus(null);
        inputField.Text = "";
    }

    /// <summary>It comes up from below.</summary>
    protected override void Appear()
    {
        Content.FadeIn(Motion.Quick);
        Content.MoveFrom(new Vector2(0, 300), Motion.Normal, Ease.Out);
    }

    private void SendMessage() => SendMessageToServer(inputField.Text);

    /// <summary>What cannot be sent now stays in the field.</summary>
    private void SendMessageToServer(string inText)
    {
        // Blank text is dropped without a word. TrySend is reached only with a network, as its
        // refusal is told as too many messages.
        string text = inText.Trim();
        if (text.Length == 0) return;
        if (!Device.IsNetworkReachable()) Scene.ToastSystem.Say(Texts.OnlineNoAnswer);
        else if (!room.TrySend(text)) Scene.ToastSystem.Say(Texts.TooManyMessages);
        else
        {
            inputField.Text = "";
            inputField.Focus();
            talk.ShowNewest();
        }
    }

    private async Task SetToggleSize(bool isToggleMax)
    {
        // A press during a slide is ignored, so that two slides never move the sheet at once.
        if (isToggling) return;
        isToggling = true;
        (expandButton.IsActive, reduceButton.IsActive) = (!isToggleMax, isToggleMax);
        (paper.Height, hollow.Height) = (PAPER, TALK); // its foot is below the screen meanwhile
        try
        {
            // Starts from where the sheet is now and passes the values through Lower, so the talk
            // changes its height along with the sheet.
            await sheet.Count(sheet.Y, isToggleMax ? 0 : LOWER, SECONDS, Lower).Done;
        }
        finally
        {
            // Cleared even when the slide fails, or both buttons would stay without effect.
            isToggling = false;
        }
        if (!IsClosing) SetSize(isToggleMax);
    }

    private void SetSize(bool isLarge)
    {
        // Small, y is 670, the paper 936 high and the hollow 602. The paper's foot lies at 290 +
        // 670 + 936 = 1896, the same as 290 + 1606 when large.
        float y = isLarge ? 0 : LOWER;
        (expandButton.IsActive, reduceButton.IsActive) = (!isLarge, isLarge);
        (paper.Height, hollow.Height) = (PAPER - y, TALK - y);
        Lower(y);
    }

    /// <summary>
    /// The talk loses just the height by which the sheet sinks, so its foot stays at 430 + 1272 =
    /// 1702 throughout the slide.
    /// </summary>
    private void Lower(float inY)
    {
        sheet.Y = inY;
        talk.Resize(TALK - inY);
    }
}
