/*
 * Opens a popup at the start and again at a press of the button. Each call of Open makes its own
 * dimming and popup, and the local Close captures that pair, so closing one popup takes away just
 * what came with it. The box in layer stays and holds the popups.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>A popup that opens and closes over the evening fair.</summary>
public sealed class PopupPage : GalleryPage
{
    private readonly ScreenBox layer = new();

    public PopupPage()
    {
        Add(Backdrop.Fair(), Veil.Ground(1270));
        Add(new ScreenBox
        {
            new FairButton(eButtonKind.Sun, Say("Open", "열기"), style: Lettering.Title) { OnClick = Open }.Sized(420, 170).Anchored(eAlign.Center, eAlign.End, 0, -160),
        });
        Add(layer);
    }

    protected override void OnStart() => Open();

    private void Open()
    {
        var dimming = new Dimming();
        var popup = new PopupFrame(Say("Lamp oil", "등불 기름"), eMood.Victory, gap: 32);
        async Task Close()
        {
            // Holds input back until Close ends, so a second press cannot start it again while the
            // popup is leaving.
            using var block = Input.Block();
            dimming.FadeOut(Motion.Quick);
            // The popup is destroyed after its movement is done; destroying it earlier would cut
            // that short. The dimming fades meanwhile.
            await popup.Disappear().Done;
            popup.Destroy();
            dimming.Destroy();
        }
        popup.Add(
            new Overlay { new Rays(360), new Image(Icons.Stamina, 190) },
            new Label(Say("Ten battles more before the lamps go out. The oil is on the house tonight.", "등불이 꺼지기 전에 전투를 열 번 더 할 수 있어요. 오늘 밤 기름은 무료예요."),
                Lettering.Sentence.In(Colors.Ink), fit: eTextFit.Wrap),
            new ListRow(Icons.Stamina, Say("Stamina", "스태미나"), isOnPaper: true) { new Label("+10", Lettering.Number.In(Colors.Rust)) }.Filling(),
            new Row(gap: 32)
            {
                new FairButton(eButtonKind.Cream, Say("Later", "나중에"), style: Lettering.Name) { OnClick = Close }.Sized(300, 120),
                new FairButton(eButtonKind.Mint, Say("Take it", "받기"), style: Lettering.Name) { OnClick = Close }.Sized(300, 120),
            });
        popup.OnClose = Close;
        Add(dimming);
        dimming.FadeIn(Motion.Quick);
        // The dimming was just added to the page, after layer, so layer has to move in front or
        // the popup would lie under it.
        layer.MoveToFront();
        layer.Add(popup);
        popup.Appear();
    }
}
