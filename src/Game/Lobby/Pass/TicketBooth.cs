/*
 * Draws the head of the pass screen: level, experience bar, running lamps and the slot for the
 * tickets. The constructor lays out the children and follows PassState.Now, whose values
 * UpdateText writes into labels, bar and the premium area. OnDraw paints the fixed scenery from
 * three Paint records, of which only Lamps changes with the clock. Children and scenery are tied
 * by plain coordinates in a 1080 by 594 space, so moving one means moving its counterpart.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>The booth that the tickets come out of: how far the player has climbed, and the way to the premium pass.</summary>
public sealed class TicketBooth : Overlay
{
    /// <summary>
    /// Ends where the shadow of the slot ends: 470 + 116 + 8 = 594.
    /// </summary>
    public const float HEIGHT = 594;

    /// <summary>
    /// Time between two turns of the lamps, in the unit of Clock.RealTime.
    /// </summary>
    private const float STEP = 0.18f;

    private readonly Gauge passExpFillImage = new(Shade.Of(0xFFE98A, 0xFFA52E), 54, 0);
    private readonly Label passCurLevelText = new(Lettering.Name), passNextLevelText = new(Lettering.Button), passExpText = new(Lettering.Button);
    private readonly FairButton premiumPassButtonGO;
    private readonly Panel passOnGO;

    public TicketBooth(Delegate onUpgrade) : base(align: eAlign.Start)
    {
        (Width, Height, IsTouchable) = (1080, HEIGHT, true);
        // The discs come after the bar and overlap its ends by 12: the bar runs from 470 to 930,
        // the left disc ends at 482 and the right one begins at 918. The premium button and the
        // sign that replaces it share one place, so just one of them may be active.
        Add(
            new Peeker("105207-red-panda", 1.98f, 56, isLookingRight: true).At(58, 180, 300, 230),
            new Panel(static size => new BoxPaint(size, 9, Shade.Of(0xE8B06A, 0x9A5A34), Colors.Ink)).At(58, 410, 300, 18),
            passExpFillImage.At(470, 254, 460, 54),
            new Row(gap: 14) { new Image(Icons.Pass, 60), passExpText }.At(490, 250, 420, 60),
            Disc(52, isReached: true, passCurLevelText).At(378, 228),
            Disc(44, isReached: false, passNextLevelText).At(918, 236),
            new Label($"{Texts.PassMoreFromLevels}\n{Texts.PassUntilEnd}", Lettering.Sentence.In(Colors.Of(0xFFE9C8)), fit: eTextFit.Wrap).At(394, 324, 600, 84),
            new Label(Texts.LobbyPassFree, Lettering.Name).At(62, 482, 428, 74),
            (premiumPassButtonGO = new FairButton(eButtonKind.Sun) { Name = "Premium pass", OnClick = onUpgrade }.Holding(new Row(gap: 18)
            {
                new Image(Icons.Lock, 50),
                new Label(Texts.ShopPassUpgrade, Lettering.Button) { Width = 290 },
                new Label(ContentsPartSystem.Instance.Purchase.GetPriceTextIso(LobbyUIBattlePass.PRODUCT), Lettering.Counter.At(34)).OnPill(0.85f).Sized(112, 52),
            })).At(528, 478, 516, 84),
            (passOnGO = new Panel(static size => new BoxPaint(size, 30, Shade.Sun, Colors.Ink, Rim: Colors.White.At(0.5f), RimInset: 7))
            {
                new Row(gap: 18) { new Image(Icons.Check, 54), new Label(Texts.LobbyPassPremium, Lettering.Name) },
            }).At(528, 478, 516, 84));
        // This is what keeps the booth current, so the owner need not push new values after a
        // claim or an upgrade.
        this.Follow(static () => PassState.Now, (_, now) => UpdateText(now));
    }

    private void UpdateText(PassState inNow)
    {
        bool isTop = inNow.Level >= PassState.HIGHEST;
        (premiumPassButtonGO.IsActive, passOnGO.IsActive) = (!inNow.IsUpgrade, inNow.IsUpgrade);
        (passCurLevelText.Text, passNextLevelText.Text) = ($"{inNow.Level}", isTop ? "-" : $"{inNow.Level + 1}");
        // Level 7 with 30 of 120 experience reads 30/120, shows 8 as the next level and fills a
        // quarter of the bar. From HIGHEST on the words for the maximum and a dash take their
        // place.
        passExpText.Text = isTop ? Texts.CommonMax : $"{inNow.Exp:N0}/{inNow.Needed:N0}";
        passExpFillImage.Fill = inNow.Progress;
    }

    protected override void OnDraw(Painter inPainter)
    {
        new Front().DrawWith(inPainter);
        // Turn flips between 0 and 1: time 0.20 gives step 1 and turn 1, time 0.40 gives step 2
        // and turn 0. The lamps go over Front because they sit on its frame.
        new Lamps((int)(Clock.RealTime / STEP) % 2).DrawWith(inPainter);
        new Slot().DrawWith(inPainter);
    }

    /// <summary>
    /// A corner radius of half the side makes the square panel a circle.
    /// </summary>
    private static Panel Disc(float inRadius, bool isReached, Label inLevel) =>
        new Panel(size => new BoxPaint(size, inRadius, isReached ? Shade.Of(0xFFE98A, 0xF08A2A) : Shade.Of(0xA99BC6, 0x6B5C8F), Colors.Ink, 6)) { inLevel }.Sized(2 * inRadius, 2 * inRadius);

    private sealed record Front() : Paint(new Vector2(1080, HEIGHT))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            var frame = SKRect.Create(24, 138, 1032, 320);
            inCanvas.FillBox(frame.Moved(0, 8), 44, Colors.Night.At(0.4f));
            inCanvas.FillBox(frame, 44, Shade.Of(0xFFE27A, 0xD9801F));
            inCanvas.StrokeBox(frame, 44, Colors.Ink, 6);
            var room = SKRect.Create(58, 172, 964, 252);
            inCanvas.FillBox(room, 26, Shade.Of(0x5B2F78, 0x2E1A52));
            inCanvas.Save();
            // The glow reaches left to 206 - 230 = -24, far outside the room that begins at 58, so
            // it is clipped. Restore lifts the clip before the outline, which would otherwise lose
            // its outer half.
            inCanvas.ClipRoundRect(new SKRoundRect(room, 26), antialias: true);
            inCanvas.Glow(new Vector2(206, 320), 230, Colors.Of(0xFFD98A).At(0.9f));
            inCanvas.Restore();
            inCanvas.StrokeBox(room, 26, Colors.Ink, 5);
        }
    }

    /// <summary>They shine in turn, so that the light seems to run round.</summary>
    private sealed record Lamps(int Turn) : Paint(new Vector2(1080, HEIGHT))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // Fifteen lamps span the room exactly, from 58 to 58 + 14 * 68.86 = 1022. The rows at
            // 155 and 441 run midway between the edges of frame and room.
            for (int i = 0; i < 15; i++)
            {
                Lamp(58 + i * 68.86f, 155, i);
                Lamp(58 + i * 68.86f, 441, i + 1);
            }
            // The numbers keep neighbours of unlike parity round the corners too: the left side
            // reads 0, 1, 2, 3, 4, 1 from top to bottom, the right side 14, 1, 2, 3, 4, 15.
            // Another count of lamps needs this checked again.
            for (int i = 0; i < 4; i++)
            {
                Lamp(41, 208 + i * 56, i + 1);
                Lamp(1039, 208 + i * 56, i + 1);
            }

            void Lamp(float inX, float inY, int inPlace)
            {
                // Turn 0 lights the even places and turn 1 the odd ones.
                bool isLit = (inPlace + Turn) % 2 == 0;
                var center = new Vector2(inX, inY);
                if (isLit) inCanvas.Glow(center, 30, Colors.Of(0xFFF3C2).At(0.8f));
                inCanvas.FillCircle(center, 9, isLit ? Colors.Of(0xFFFBEA) : Colors.Of(0xF2B94A));
                inCanvas.StrokeCircle(center, 9, Colors.Ink, 3.5f);
            }
        }
    }

    private sealed record Slot() : Paint(new Vector2(1080, HEIGHT))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            var box = SKRect.Create(20, 470, 1040, 116);
            inCanvas.FillBox(box.Moved(0, 8), 34, Colors.Night.At(0.4f));
            inCanvas.FillBox(box, 34, Shade.Of(0xE7ECF8, 0x8C97BE));
            inCanvas.StrokeBox(box, 34, Colors.Ink, 6);
            // The dark slit near the lower edge of the box, from y 566 to 580.
            inCanvas.FillBox(SKRect.Create(40, 566, 1000, 14), 7, Colors.Ink);
        }
    }
}
