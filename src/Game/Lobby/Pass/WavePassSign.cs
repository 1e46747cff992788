/*
 * Offers a wave pass on a board with balloons and a gift, with the title, the price and a buy
 * button. The constructor lays everything out once. After that, a follower of the shared mode
 * rewrites title and price, and a condition on WavePassState decides whether the sign is shown.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>Offers the wave pass of a mode below its road, as long as the player has none.</summary>
public sealed class WavePassSign : Overlay
{
    private readonly Label title = new(Lettering.Title), wavePassPrice = new(Lettering.Number);

    public WavePassSign(Reactive<eBattleMode> mode, Delegate onBuy) : base(align: eAlign.Start)
    {
        (Width, Height) = (1032, 398);
        Add(
            new Label(Texts.ShopWavePassText, Lettering.Caption.In(Colors.Of(0xFFF3E2))).OnPill(0.55f).At(112, 0, 808, 62),
            new Panel(static size => new Board(size)).At(0, 102, 1032, 286),
            new Balloon(1, 44).At(36, 164), new Balloon(3, 42).At(196, 158), new Balloon(2, 52).At(108, 124),
            new Image(Icons.Gift, 92).At(114, 276),
            title.At(332, 124, 668, 88),
            new FairButton(eButtonKind.Sun) { Name = "Wave pass", OnClick = onBuy }
                .Holding(new Row(gap: 44) { new Label(Texts.CommonBuy, Lettering.Title) { Width = 308 }, wavePassPrice.OnPill(0.85f).Sized(220, 76) }).At(322, 226, 682, 136));
        this.Follow(mode, (_, value) =>
        {
            // One id keys title and price, shop_wave_pass_hard for HARD and shop_wave_pass_normal
            // otherwise; HasPass asks with the same id.
            string product = WavePassState.ProductOf(value);
            (title.Text, wavePassPrice.Text) = (Texts.Of(product), ContentsPartSystem.Instance.Purchase.GetPriceTextIso(product));
        });
        // Of takes a fresh snapshot at each check; a stored one would miss a purchase or a change
        // of mode.
        this.ShowWhile(() => !WavePassState.Of(mode.Value).HasPass);
    }

    private sealed record Board(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box.Moved(0, 10), 52, Colors.Night.At(0.4f));
            inCanvas.FillBox(Box, 52, Shade.Of(0x4868C8, 0x26307F));
            inCanvas.Glow(new Vector2(160, 140), 170, Colors.Lantern.At(0.7f));
            // The three strings meet at y 244 of the board, which is 346 on the sign, so they end
            // at the gift placed from y 276. Move them together.
            inCanvas.StrokePath("M80 150Q80 194 160 244M238 140Q238 194 160 244M160 126V244", Colors.Ink, 4);
            inCanvas.StrokeBox(Box.Inset(7), 46, Colors.Of(0xBFD0FF).At(0.45f), 3);
            inCanvas.StrokeBox(Box, 52, Colors.Ink, 6);
        }
    }
}
