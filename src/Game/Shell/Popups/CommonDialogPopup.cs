namespace Fair.Game.Shell;

/// <summary>
/// Asks yes or no: <c>bool yes = await Scene.Show(new DialogContext("Leave?"));</c>
/// Texts come in the player's language; empty ones leave out the title and name the buttons yes and no.
/// </summary>
public sealed record DialogContext(string Message) : PopupWish<bool>
{
    public string? Title { get; init; }
    public string? YesText { get; init; }
    public string? NoText { get; init; }

    /// <summary>Without it there is only something to read.</summary>
    public bool IsUseNo { get; init; } = true;

    /// <summary>Yes loses something for good.</summary>
    public bool IsDangerous { get; init; }
}

/// <summary>The one question box of the game. The back key says no.</summary>
[Popup(ePopupType.COMMON_DIALOG)]
public sealed class CommonDialogPopup : PopupBase<DialogContext, bool>
{
    /// <summary>Longer words are scrolled, so that the buttons stay on the screen.</summary>
    private const float HIGHEST = 1000;

    private readonly PopupFrame frame;
    private readonly ScrollView window = new();
    private readonly Label messageText;
    private readonly FairButton yesButton, noButton;

    public CommonDialogPopup() => Content = frame = new PopupFrame("", gap: 64)
    {
        window.Holding(messageText = new Label("", Lettering.Sentence.At(36).In(Colors.Ink), fit: eTextFit.Wrap)),
        new Row(gap: 32)
        {
            (noButton = new FairButton(eButtonKind.Cream, "", style: Lettering.Name) { OnClick = OnTouchNo }.Sized(340, 128)),
            (yesButton = new FairButton(eButtonKind.Mint, "", style: Lettering.Name) { OnClick = OnTouchYes }.Sized(340, 128)),
        },
    };

    protected override Task OnOpenPopup()
    {
        messageText.Text = Wish.Message;
        window.Height = MathF.Min(HIGHEST, messageText.Measure(new(frame.PaperWidth, float.PositiveInfinity)).Y);
        window.Offset = 0;
        (frame.Ribbon.Title, frame.Ribbon.IsActive) = (Wish.Title ?? "", !string.IsNullOrEmpty(Wish.Title));
        yesButton.Text = Wish.YesText is { Length: > 0 } yes ? yes : Texts.Yes;
        noButton.Text = Wish.NoText is { Length: > 0 } no ? no : Texts.No;
        noButton.IsActive = Wish.IsUseNo;
        yesButton.Kind = Wish.IsDangerous ? eButtonKind.Coral : eButtonKind.Mint;
        return Task.CompletedTask;
    }

    protected internal override void OnTouchAndroidBackKey() => OnTouchNo();

    private void OnTouchYes() => Close(true);

    private void OnTouchNo() => Close(false);
}
