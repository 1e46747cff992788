using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A large button with what it costs. Prices that are too high are red, and a lock hangs on it; it can be pressed all the same, and tells why.</summary>
public sealed class PriceButton : FairButton
{
    private readonly Column prices = new(gap: 12);
    private readonly Image shut = new(Icons.Lock, 64);

    public PriceButton(eButtonKind kind, string text, string name) : base(kind)
    {
        Name = name;
        Add(new Row(gap: 30, padding: new Sides(30, 0))
        {
            new Label(text, Lettering.Title).Growing(),
            prices,
        }.Anchored(eAlign.Fill, eAlign.Center));
        Add(shut.Anchored(eAlign.Start, eAlign.Start, -24, -16));
    }

    public void SetPrices(params ReadOnlySpan<(string Icon, int Price, int Held)> inPrices)
    {
        prices.Clear();
        bool isOnlyOne = inPrices.Length == 1;
        shut.IsActive = false;
        foreach (var (icon, price, held) in inPrices)
        {
            bool isEnough = held >= price;
            shut.IsActive |= !isEnough;
            prices.Add(Price(icon, price, isEnough ? Colors.White : Colors.TooLittle, isOnlyOne ? 84 : 56));
        }
    }

    private static Panel Price(string inIcon, int inPrice, SKColor inColor, float inHeight) => new Overlay
    {
        new Image(inIcon, 0.55f * inHeight + 28).Anchored(eAlign.Start, eAlign.Center, 8),
        new Label($"{inPrice:N0}", Lettering.Counter.At(0.43f * inHeight + 12).In(inColor)).At(76, 0, 200, inHeight),
    }.Sized(286, inHeight).OnPill();
}
