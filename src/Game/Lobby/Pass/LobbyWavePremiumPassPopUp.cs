/*
 * Offers the premium wave pass for the mode in the wish, with a bunch of balloons above a
 * PassOffer. OnOpenPopup turns away modes and players that have nothing to buy, then fills the
 * offer with the next wave's two prizes. Purchase runs from the offer's buy button and closes with
 * true only after the store reports success. The table of balloons feeds both the widgets and the
 * strings drawn to them, so the two stay joined.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>Offers the wave pass of a mode; the answer is whether the player bought it.</summary>
public sealed record OfferWavePass(eBattleMode Mode) : PopupWish<bool>;

[Popup(ePopupType.LOBBY_WAVE_PREMIUM_PASS)]
public sealed class LobbyWavePremiumPassPopUp : PopupBase<OfferWavePass, bool>
{
    /// <summary>
    /// X is the middle of a balloon and Y its top, which is why the widgets below are placed at X -
    /// Radius.
    /// </summary>
    private static readonly (int Skin, string Icon, float X, float Y, float Radius)[] bunch =
    [
        (4, Icons.Diamond, 190, 432, 88), (0, Icons.RecruitScroll, 890, 432, 88), (1, Icons.MythStone, 320, 300, 100), (3, Icons.ArtifactKey, 760, 300, 100), (2, Icons.Gold, 540, 208, 122),
    ];

    private readonly Balloon[] balloons = [.. bunch.Select(static one => new Balloon(one.Skin, one.Radius) { new Image(one.Icon, 1.1f * one.Radius) }.At(one.X - one.Radius, one.Y))];
    private readonly PassOffer offer;

    public LobbyWavePremiumPassPopUp() => Content = new Overlay(align: eAlign.Start)
    {
        new Rays(2200).At(-560, -540),
        new Strings().At(0, 0, 1080, 960),
        balloons,
        new Peeker("101006-newt", 2.3f, 40, isLookingRight: true).At(324, 526, 400, 300),
        (offer = new PassOffer(Texts.ShopWavePassText, eMood.Sky, Purchase, () => Close(false))).At(0, 810),
    }.Sized(Stage.Width, Stage.Height);

    private string Product => WavePassState.ProductOf(Wish.Mode);

    protected override Task OnOpenPopup()
    {
        // An owned pass answers false as well, so true means that a purchase went through in this
        // popup.
        if (Wish.Mode is not (eBattleMode.NORMAL or eBattleMode.HARD) || ContentsPartSystem.Instance.Purchase.HasPurchased(Product))
        {
            Close(false);
            return Task.CompletedTask;
        }
        var now = WavePassState.Of(Wish.Mode);
        var waves = ContentsPartSystem.Instance.Battle.WaveLocalData.GetWaveData(Wish.Mode)!;
        // The wave after the last one taken, held at the final wave: with 100 waves, 12 taken
        // shows 13 and 100 taken shows 100.
        int wave = Math.Min(now.Taken + 1, waves.Count);
        var next = waves[wave];
        var (free, more) = (FirstClearReward.Read(next.FirstReward), FirstClearReward.Read(next.FirstPremiumReward));
        // The pattern fails on null, so a match proves that both prizes exist and the ! below
        // holds. Free 100 and premium 300 of one asset are summed to 400; otherwise no sum is
        // shown.
        bool isSame = free is (eGoodsType.ASSET, _, _) && free?.Id == more?.Id;
        offer.Show(Product, Texts.BattleWaveNumber(wave), WaveItem.Present(next.FirstReward, 132), WaveItem.Present(next.FirstPremiumReward, 132),
            isSame ? PassOffer.Sum((eAssetType)free!.Value.Id, free.Value.Amount + more!.Value.Amount) : null);
        // Every balloon starts centred on x 540, near the knot of the strings, and leaves 0.06
        // after the one before.
        for (int i = 0; i < balloons.Length; i++)
            balloons[i].Over(0.3f).MoveFrom(new Vector2(540 - balloons[i].Width!.Value / 2, 900), Ease.Back).Delay(0.06f * i);
        return Task.CompletedTask;
    }

    private async Task Purchase()
    {
        // A purchase that fails or is given up leaves the popup open for another try.
        if (await Till.BuyInStore(Product)) Close(true);
    }

    protected override void OnUpdate()
    {
        for (int i = 0; i < balloons.Length; i++) balloons[i].Rotation = 2 * MathF.Sin((float)(Clock.RealTime * MathF.Tau / 3) + i);
    }

    private sealed class Strings : Widget
    {
        protected override void OnDraw(Painter inPainter) => new Lines().DrawWith(inPainter);

        private sealed record Lines() : Paint(new Vector2(1080, 960))
        {
            protected override void Draw(SkiaSharp.SKCanvas inCanvas)
            {
                // A string leaves 2.2 radii below the balloon's top, 208 + 268.4 = 476.4 for the
                // gold one, and ends at the shared knot 540, 960. The invariant format keeps a
                // decimal comma out of the path.
                foreach (var (_, _, x, y, radius) in bunch)
                    inCanvas.StrokePath(FormattableString.Invariant($"M{x} {y + 2.2f * radius}Q{x} 800 540 960"), Colors.Ink, 5);
            }
        }
    }
}
