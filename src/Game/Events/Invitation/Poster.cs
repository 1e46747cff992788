/*
 * Builds the poster of an invitation and moves it. The popup sets OnGo once, then calls Show for
 * the words and Appear for the entrance, and awaits RollUp before it leaves. Unroll is where the
 * movements meet: it sets how much of the Sheet is shown and puts the lower rod at that edge.
 * Sheet cuts off the rest, and Window cuts the event's picture to round corners.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>A poster between two rods, with somebody of the fair at each side. It unrolls, and rolls up again.</summary>
internal sealed class Poster : Overlay
{
    /// <summary>
    /// The sheet's upper edge, its full length, and what is left of it when it is rolled up.
    /// </summary>
    private const float TOP = 280, LONG = 1280, ROLLED = 40;

    private readonly Node lowerRod = new Rod();
    private readonly Rod upperRod = new();
    private readonly Sheet sheet;
    private readonly Label title = new("", Lettering.Title.In(Colors.GoldText), fit: eTextFit.Wrap), time = new(Lettering.Counter.In(Colors.Lantern));
    private readonly Seal star = new(Texts.CommonNew, 196);
    private readonly FairButton go;

    public Poster(Node picture, eButtonKind kind, string left, string right) : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        var window = new Window();
        window.Add(picture);
        Add(
            new Rays(2000).At(-460, -100),
            new Cord().Filling(),
            sheet = new Sheet
            {
                window.At(30, 50, 756, 700),
                title.At(30, 766, 756, 168),
                new Row(gap: 10, padding: new Sides(8, 0, 28, 0)) { new Image(Icons.Clock, 50), time }.OnPill(0.72f).Anchored(eAlign.Center, eAlign.Start, 0, 947),
                (go = new FairButton(kind, Texts.QuestGo, style: Lettering.Loud) { Name = "Go" }).At(100, 1038, 616, 180),
            },
            lowerRod, upperRod,
            new FigureStand(left, scale: 1.9f).At(30, 1468), new FigureStand(right, scale: 1.8f, isOurs: false).At(841, 1480),
            star.At(786, 274));
        sheet.At(132, TOP, 816, LONG);
        upperRod.Position = new Vector2(0, TOP - 30);
        // The poster is whole until Appear rolls it up to start its entrance.
        Unroll(1);
    }

    public Delegate? OnGo
    {
        get => go.OnClick;
        set => go.OnClick = value;
    }

    public string Time
    {
        set => time.Text = value;
    }

    public void Show(string inTitle, bool isNew) => (title.Text, star.IsActive) = (inTitle, isNew);

    public void Appear()
    {
        // The unrolling starts after a delay, so the sheet must be rolled up at once; otherwise it
        // would be seen whole for 0.16 seconds.
        Unroll(0);
        this.FadeIn(Motion.Quick);
        upperRod.MoveFrom(upperRod.Position - new Vector2(0, 300), Motion.Normal, Ease.Back);
        this.Count(0, 1, 0.42f, Unroll).Delay(0.16f);
        // The sheet is open after 0.16 + 0.42 = 0.58 seconds, and the star lands on it from 0.6
        // on.
        star.Over(0.16f).ScaleFrom(2.4f, Ease.In).FadeIn().Delay(0.6f);
    }

    /// <summary>
    /// The task ends with the movement, so the caller can change the scene after the paper is
    /// rolled up.
    /// </summary>
    public Task RollUp() => this.Count(1, 0, 0.26f, Unroll, Ease.In).Done;

    /// <summary>
    /// The button swells between 1.00 and 1.04, once in 1.2 seconds.
    /// </summary>
    protected override void OnUpdate() => go.Scale = new Vector2(1.02f + 0.02f * MathF.Sin((float)Clock.RealTime * MathF.Tau / 1.2f));

    private void Unroll(float inPart)
    {
        // At 0 the sheet shows 40, at 1 all 1280. Half way it is 40 + 620 = 660, and the rod
        // stands at 280 - 20 + 660 = 920.
        sheet.Shown = ROLLED + (LONG - ROLLED) * inPart;
        lowerRod.Position = new Vector2(0, TOP - 20 + sheet.Shown);
    }

    /// <summary>Paper of which only the unrolled part is seen.</summary>
    private sealed class Sheet() : Overlay(align: eAlign.Start)
    {
        public float Shown { get; set; }

        protected override void DrawInside(Painter inPainter)
        {
            // Asked once and kept, so that Save and Restore stay a pair. A whole sheet is not
            // clipped, which leaves its shadow free below.
            bool isWhole = Shown >= Size.Y;
            if (!isWhole)
            {
                inPainter.Canvas.Save();
                // The box starts 20 outside and is 20 higher than Shown, so it ends exactly at
                // Shown; left, right and above there are 20 to spare.
                inPainter.Canvas.ClipRect(SKRect.Create(-20, -20, Size.X + 40, Shown + 20));
            }
            base.DrawInside(inPainter);
            if (!isWhole) inPainter.Canvas.Restore();
        }

        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 2, Shade.Of(0xFFFBF2, 0xFFE9C4), Colors.Ink, Shadow: 20).DrawWith(inPainter);
    }

    private sealed class Window : Widget
    {
        protected override void DrawInside(Painter inPainter)
        {
            inPainter.Canvas.Save();
            using (var frame = new SKRoundRect(Size.Box(), 30)) inPainter.Canvas.ClipRoundRect(frame, antialias: true);
            base.DrawInside(inPainter);
            inPainter.Canvas.Restore();
            // The frame comes after Restore, or the clip would cut away the outer half of its
            // line.
            new BoxPaint(Size, 30, SKColors.Transparent, Colors.Ink, 6).DrawWith(inPainter);
        }
    }

    private sealed class Cord : Widget
    {
        protected override void OnDraw(Painter inPainter) => new Line().DrawWith(inPainter);
    }

    private sealed record Line() : Paint(new Vector2(1080, 300))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // The ends at Y 262 vanish behind the upper rod, whose stick covers 250 to 302 and is
            // drawn later.
            inCanvas.StrokePath("M300 262L540 70 780 262", Colors.Ink, 10);
            inCanvas.FillCircle(new Vector2(540, 72), 20, Colors.Gold);
            inCanvas.StrokeCircle(new Vector2(540, 72), 20, Colors.Ink, 5);
        }
    }

    private sealed class Rod : Node
    {
        protected override void OnDraw(Painter inPainter) => new Wood().DrawWith(inPainter);
    }

    private sealed record Wood() : Paint(new Vector2(1080, 60))
    {
        /// <summary>
        /// The knobs reach from Y -10 to 62, and their outline farther still, which is outside the
        /// box of 60.
        /// </summary>
        protected override float Overhang => 24;

        protected override void Draw(SKCanvas inCanvas)
        {
            var stick = SKRect.Create(96, 0, 888, 52);
            inCanvas.FillBox(stick.Moved(0, 10), 26, Colors.Night.At(0.4f));
            inCanvas.FillBox(stick, 26, Shade.Of(0xE0A45E, 0x8A4F2E));
            inCanvas.StrokeBox(stick, 26, Colors.Ink, 5);
            inCanvas.FillBox(SKRect.Create(120, 9, 840, 8), 4, Colors.White.At(0.35f));
            foreach (float x in (float[])[96, 984])
            {
                inCanvas.FillCircle(new Vector2(x, 26), 36, Shade.Of(0xFFE98A, 0xD9861F));
                inCanvas.StrokeCircle(new Vector2(x, 26), 36, Colors.Ink, 5);
            }
        }
    }
}
