/*
 * Deals three cards, and lets a click play one and deal the same three again. Deal and Choose
 * share the card objects, so Choose has to undo each change its movements made before the next
 * deal. A button held down meanwhile lifts the dimming, to show the battlefield behind.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>Three cards to choose from, over a battlefield that has gone dark.</summary>
public sealed class CardsPage : GalleryPage
{
    private readonly FairCard[] cards;
    private readonly Dimming dimming = new(0.78f);

    public CardsPage()
    {
        cards =
        [
            new(Say("Moon blade", "달빛 칼날"), Say("Critical chance of all friends <color=#C23A1E>+15%</color>", "모든 아군의 치명타 확률 <color=#C23A1E>+15%</color>"),
                new Image(Icons.Critical, 186), 4, Shade.Of(0xFFB08A, 0xE8435A), "1/3"),
            new(Say("Captain duck", "오리 함장"), Say("A legendary unit joins the field at once", "전설 유닛 한 명이 바로 전장에 합류합니다"),
                new FigureImage("104007-gunner-duck", scale: 1.72f, isOurs: false), 4, Shade.Of(0xA9E8FF, 0x3B7DDB), "∞"),
            new(Say("Golden reel", "황금 릴"), Say("The next three spins are free <color=#C23A1E>+3</color>", "다음 스핀 3회가 무료가 됩니다 <color=#C23A1E>+3회</color>"),
                new Image(Icons.ReelCoin, 190), 4, Shade.Of(0xD8B4FF, 0x6A35D0), "2/3"),
        ];
        Add(Backdrop.Meadow(), Veil.Ground(986), dimming);
        Add(new ScreenBox(align: eAlign.Start)
        {
            new Rays(2600, Colors.Of(0xFFE9A8).At(0.08f)) { Speed = 2 }.At(-760, -970),
            new FigureStand("103001-mage-owl", scale: 1.9f).At(436, 216),
            new Ribbon(Say("Choose a legend", "전설 카드 선택"), eMood.Victory, 700, Lettering.Title).At(144, 440),
            cards[0].At(20, 650), cards[1].At(376, 622), cards[2].At(732, 650),
            new FairButton(eButtonKind.Lilac, Say("See the field", "전장 보기"), Icons.Eye, Lettering.Name, 108)
            {
                OnPress = _ => dimming.FadeTo(0, Motion.Quick),
                OnRelease = _ => dimming.FadeTo(1, Motion.Quick),
            }.At(290, 1590, 500, 148),
            new Label(Say("Hold it to see your field", "누르고 있는 동안 내 전장이 보여요"), Lettering.Button.In(Colors.Of(0xD9C9FF))).At(140, 1766, 800, 50),
        });
        foreach (var card in cards) card.OnClick = () => Choose(card);
    }

    protected override void OnStart() => Deal().Forget();

    private async Task Deal()
    {
        // All cards are folded flat before the first one opens; otherwise the later ones would
        // stand there open while they wait their turn.
        foreach (var card in cards) card.Scale = new(0, 1);
        foreach (var card in cards)
        {
            card.Over(0.3f).ScaleTo(1, Ease.Back);
            // The pause is shorter than the 0.3 seconds of opening, so the cards overlap: they
            // start at 0, 0.12 and 0.24 seconds.
            await Waits.Milliseconds(120, Ended);
        }
    }

    private async Task Choose(FairCard inCard)
    {
        // Held until the method ends, the new deal included, so no second choice can begin while
        // cards are moving.
        using var block = Input.Block();
        foreach (var card in cards.Where(card => card != inCard)) card.Over(0.2f).MoveBy(new(0, 80)).FadeTo(0);
        // Kept because the flight below ends far from the card's place.
        var home = inCard.Position;
        // Takes 0.47 seconds in all, longer than the 0.2 seconds in which the other cards sink, so
        // those have arrived when they are put back.
        await inCard.Over(0.12f).ScaleTo(1.12f).Then(0.35f).MoveTo(new(700, -200), Ease.In).ScaleTo(0.1f, Ease.In).FadeTo(0, Ease.In).Done;
        inCard.Position = home;
        // Has to match the 80 by which the cards sank, or they would drift with each choice. The
        // scale needs no reset here, since Deal sets it.
        foreach (var card in cards.Where(card => card != inCard)) card.Y -= 80;
        foreach (var card in cards) card.Alpha = 1;
        await Deal();
    }
}
