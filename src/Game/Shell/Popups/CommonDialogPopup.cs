using Fair.Game.Common;
using Fair.Game.Look;

namespace Fair.Game.Shell;

/// <summary>The one question box of the game: it closes with true for yes, with false for no and the back key.</summary>
[Popup(ePopupType.COMMON_DIALOG)]
public sealed class CommonDialogPopup : PopupBase
{
    private readonly PopupFrame frame;
    private readonly Label messageText;
    private readonly FairButton yesButton, noButton;

    public CommonDialogPopup() => Content = frame = new PopupFrame("", gap: 64)
    {
        (messageText = new Label("", Lettering.Sentence.At(36).In(Colors.Ink), fit: eTextFit.Wrap)),
        new Row(gap: 32)
        {
            (noButton = new FairButton(eButtonKind.Cream, "", style: Lettering.Name) { OnClick = OnTouchNo }.Sized(340, 128)),
            (yesButton = new FairButton(eButtonKind.Mint, "", style: Lettering.Name) { OnClick = OnTouchYes }.Sized(340, 128)),
        },
    };

    /// <summary>What to ask. Texts come in the player's language; empty ones leave out the title and name the buttons yes and no.</summary>
    public sealed class DialogContext
    {
        public string Message { get; init; } = "";
        public string? Title { get; init; }
        public string? YesText { get; init; }
        public string? NoText { get; init; }
        public bool IsUseNo { get; init; } = true;
    }

    protected override Task OnOpenPopup()
    {
        if (PopupRegData.PopupData is not [DialogContext context, ..])
        {
            Log.Error("전달된 데이터가 이상합니다");
            Close();
            return Task.CompletedTask;
        }
        messageText.Text = context.Message;
        (frame.Ribbon.Title, frame.Ribbon.IsActive) = (context.Title ?? "", !string.IsNullOrEmpty(context.Title));
        yesButton.Text = TextOr(context.YesText, "common_38");
        noButton.Text = TextOr(context.NoText, "common_37");
        noButton.IsActive = context.IsUseNo;
        return Task.CompletedTask;
    }

    protected internal override void OnTouchAndroidBackKey() => OnTouchNo();

    private void OnTouchYes() => Close(true);

    private void OnTouchNo() => Close(false);

    private static string TextOr(string? inText, string inId) => string.IsNullOrEmpty(inText) ? LocalizationManager.GetLocalizationString(inId) : inText;
}
