/*
 * Sets a seller, rays and a close button around an empty slot that Show fills, replacing the card
 * before it. The close handler is a plain Delegate, so the popup can pass its asynchronous method.
 */
namespace Fair.Game.Shop;

/// <summary>Somebody of the fair holds up one card with an offer.</summary>
public sealed class OfferStage : Overlay
{
    private readonly Overlay card = new(align: eAlign.Start);

    public OfferStage(string seller, Delegate onClose) : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        Add(
            new Rays(2000).At(-460, -280),
            new Peeker(seller, 3.4f, 60).At(240, 250, 600, 470),
            card.At(24, 720, 1032, 420),
            new FairButton(eButtonKind.Coral, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = onClose }.At(956, 600, 100, 100));
    }

    public void Show(Widget inCard)
    {
        card.Clear();
        card.Add(inCard);
    }
}
