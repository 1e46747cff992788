/*
 * Shows a big win of the spin: a medal with the matched picture, a ribbon, and two or four
 * friends. Play clears the last show through Hide, fills the layers back and front, waits the
 * reading time and returns while both still fade. The coin rain lies between the layers and is not
 * part of that fade, so IsShown asks for both the rain and the children of back.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>Five or six alike: the picture that matched on a medal, friends beside it, and the word.</summary>
public sealed class WinBanner : Node
{
    /// <summary>
    /// From this grade on a win gets the gold medal, the coin rain, four friends and the longer
    /// time.
    /// </summary>
    private const int JACKPOT = 4;
    private const float EPIC_SECONDS = 0.9f, LEGENDARY_SECONDS = 1.3f, BETWEEN_FRIENDS = 0.05f;

    /// <summary>Where the friends of a win stand: the middle of their feet, and how large.</summary>
    private static readonly (Vector2 Feet, float Scale, float Turn)[] places =
        [(new(262, 800), 1.9f, 6), (new(812, 800), 1.95f, -6), (new(196, 640), 1.8f, -8), (new(940, 630), 1.9f, 10)];

    /// <summary>
    /// Fills the places that the units on the board leave empty. Its four different names are
    /// enough for the largest win.
    /// </summary>
    private static readonly string[] troupe = ["101007-hedgehog", "102001-archer-fox", "103005-squirrel", "105208-healer-sheep"];

    private readonly Node back = new(), front = new();
    private readonly CoinRain coinRain = new();

    /// <summary>Coins fall behind the word.</summary>
    public WinBanner() => Add(back, coinRain, front);

    /// <summary>Something of it still shows, if only the last coin.</summary>
    public bool IsShown => coinRain.IsActive || back.Children.Count > 0;

    /// <summary>Ends when the word has been read. It is gone a moment later.</summary>
    public async Task Play(eSpinType inType, int inGrade)
    {
        bool isJackpot = inGrade >= JACKPOT;
        // Must come before the filling, as a fade still running would clear the new parts when it
        // ends.
        Hide();
        var dark = new Dimming(0.66f) { IsTouchable = false };
        var rays = new Rays(2700, (isJackpot ? Colors.Lantern : Colors.Of(0xE3C6FF)).At(0.2f)) { Speed = 24 };
        var halo = new Halo(540, 520, 430, Colors.White.At(0.7f));
        var medal = new Medal(inType, isJackpot);
        var ribbon = new Ribbon(isJackpot ? Texts.BattleWinLegendary : Texts.BattleWinEpic, isJackpot ? eMood.Victory : eMood.Neutral, isJackpot ? 860 : 720, Lettering.Loud);
        var friends = new Node();
        // What is added first lies behind: the dimming, then rays and halo, then the friends.
        back.Add(dark, new ScreenBox(align: eAlign.Start) { rays.At(540 - 1350, 528 - 1350), halo }, friends);
        front.Add(new ScreenBox(align: eAlign.Start) { medal.At(540 - 232, 528 - 232), ribbon.Anchored(eAlign.Center, eAlign.Start, 0, 770) });
        front.Add(new Confetti());
        front.Add(new ScreenBox(align: eAlign.Start) { new Twinkle(230, 300, 88), new Twinkle(850, 270, 104), new Twinkle(540, 190, 80) });
        if (isJackpot) coinRain.Start();
        dark.FadeIn(0.1f);
        rays.FadeIn(0.12f);
        halo.FadeIn(0.2f);
        medal.FadeIn(0.08f);
        medal.ScaleFrom(0.4f, 0.26f, Ease.Back);
        ribbon.FadeIn(0.08f).Delay(0.12f);
        ribbon.Over(0.24f).MoveFrom(new Vector2(0, 690), Ease.Back).ScaleFrom(0.6f, Ease.Back).Delay(0.12f);
        // With two units on the board that both show 103005-squirrel, a jackpot gets the squirrel
        // once, then hedgehog, fox and sheep. The limit of 4 matches the length of places.
        string[] faces = [.. Faces.Concat(troupe).Distinct().Take(isJackpot ? 4 : 2)];
        for (int i = 0; i < faces.Length; i++) friends.Add(Friend(faces[i], i));
        await Waits.Milliseconds(1000 * (isJackpot ? LEGENDARY_SECONDS : EPIC_SECONDS), BattleManager.Instance.RunEnded);
        // Clearing waits for the end of the fade, and it is what lets IsShown become false once
        // the rain is over too.
        foreach (var part in (Node[])[back, front]) part.Over(0.22f).FadeTo(0, Ease.In).Then(part.Clear);
    }

    public void Hide()
    {
        foreach (var part in (Node[])[back, front])
        {
            part.StopTweens();
            part.Clear();
            // The fade leaves both layers at 0, and without this the next show would stay
            // invisible.
            part.Alpha = 1;
        }
        // Cuts the rain off at once, while after Play it runs on by itself.
        coinRain.IsActive = false;
    }

    /// <summary>Those who stand on the board cheer first.</summary>
    private static IEnumerable<string> Faces => BattleManager.Instance.Unit.SpawnedPlayerUnits.OrderByDescending(static unit => unit.UnitGrade).Select(static unit => unit.unitGO.Picture);

    private static Figure Friend(string inFigure, int inPlace)
    {
        var (feet, size, turn) = places[inPlace];
        // Friends left of the middle are mirrored by the negative scale.
        var friend = new Figure(inFigure) { Position = feet, Rotation = turn, Scale = new Vector2(feet.X < 540 ? -size : size, size), IsShadowShown = false };
        friend.Play("Idle");
        friend.FadeIn(0.06f).Delay(0.2f + BETWEEN_FRIENDS * inPlace);
        // Each rises from 170 below its place, 0.05 s after the one before. The fourth starts at
        // 0.35 s and has landed by 0.59 s.
        friend.Over(0.24f).MoveFrom(feet + new Vector2(0, 170), Ease.Back).Delay(0.2f + BETWEEN_FRIENDS * inPlace);
        return friend;
    }

    private sealed class Medal : Widget
    {
        private readonly bool isGold;

        public Medal(eSpinType inType, bool isGold)
        {
            // The parameter hides the field of the same name, so this is needed.
            this.isGold = isGold;
            this.Sized(464, 464);
            Add(new Image(BattleSlotItem.IconOf(inType), 310));
        }

        protected override void OnDraw(Painter inPainter) => new Disc(isGold).DrawWith(inPainter);
    }

    private sealed record Disc(bool IsGold) : Paint(new Vector2(464))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            var middle = Size / 2;
            // The order makes the layers: a shadow 12 lower, the rim, the inner disc, the star,
            // and last the ring.
            inCanvas.FillCircle(middle + new Vector2(0, 12), 232, Colors.Ink);
            inCanvas.FillCircle(middle, 232, IsGold ? Shade.Of(0xFFF0B8, 0xF59A24) : Shade.Of(0xE9D4FF, 0x7A3FD0));
            inCanvas.StrokeCircle(middle, 232, Colors.Ink, 8);
            inCanvas.FillCircle(middle, 194, IsGold ? Shade.Of(0xFFD860, 0xF7B030) : Shade.Of(0xC07BFA, 0x8A4FE0));
            // The star ends at 192, so the ring at 194, 5 wide, covers its tips. Path and paint
            // are released after each drawing.
            using var star = Rays.Star(middle, 0, 192, 14);
            using var light = new SKPaint { IsAntialias = true, Color = Colors.White.At(0.28f) };
            inCanvas.DrawPath(star, light);
            inCanvas.StrokeCircle(middle, 194, Colors.Ink, 5);
        }
    }
}
