/*
 * Congratulates the player on clearing the last wave. The wish carries no data, so the constructor
 * builds the whole picture and opening only adds the sound and a short wait.
 */
namespace Fair.Game.Popups;

/// <summary>The last wave of all is cleared.</summary>
public sealed record AllClear : PopupWish;

[Popup(ePopupType.LOBBY_WAVE_ALL_CLEAR)]
public sealed class LobbyAllClearPopup : PopupBase<AllClear>
{
    public LobbyAllClearPopup()
    {
        Content = new Overlay(align: eAlign.Start)
        {
            new Rays(2400).At(-660, -540),
            new Image("scenery/moon", 860).At(110, 210),
            new FigureStand("102001", scale: 1.9f).At(86, 810), new FigureStand("105106", scale: 1.8f, isOurs: false).At(801, 820),
            new Twinkle(170, 430, 80), new Twinkle(920, 400, 104), new Twinkle(840, 820, 60),
            Panel.Paper(new Sides(70, 90, 70, 50)).Holding(new Label(Texts.LobbyAllClearText, Lettering.Sentence.At(44).In(Colors.Ink), fit: eTextFit.Wrap)).At(90, 1070, 900, 420),
            new Ribbon(Texts.LobbyAllClearTitle, eMood.Victory, 700, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 1014),
            new FairButton(eButtonKind.Mint, Texts.CommonOk, style: Lettering.Loud) { OnClick = Close }.At(230, 1540, 620, 180),
        }.Sized(Stage.Width, Stage.Height);
        // Added to the popup itself and not to Content, so the confetti is no part of the laid out
        // stage.
        Add(new Confetti());
    }

    protected override async Task OnOpenPopup()
    {
        PlaySFX("outgame_ui_clear50");
        // Holds back the end of the opening task for 300 ms; Ended ties the wait to the life of
        // this popup.
        await Waits.Milliseconds(300, Ended);
    }
}
