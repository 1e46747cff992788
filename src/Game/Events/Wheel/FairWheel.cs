/*
 * Draws the wheel of prizes and turns it to the pane it is told; the caller brings the winning
 * index. RunUp and LandOn tween angle through TurnTo. OnLateUpdate then derives the speed from the
 * new angle, moves the pointer, lets the cars sway and calls Place. The panes turn with the node
 * turning, but the cars hang beside it and are placed one by one.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>The ferris wheel of the fair with its glass panes and riders. The pane at the top, below the pointer, is the one that counts.</summary>
public sealed class FairWheel : Node
{
    private const float TILT = 14, TILT_SECONDS = 0.09f;
    private const double LAMP_SECONDS = 0.6, EXCITED_SECONDS = 0.09;

    private static readonly (string Rider, Shade Color, bool IsOurs)[] riders =
    [
        ("102001-archer-fox", Shade.Of(0xFF9CA8, 0xD93A5C), true), ("103005-squirrel", Shade.Of(0x8FE0FF, 0x2F86D0), true),
        ("105208-healer-sheep", Shade.Of(0xFFE27A, 0xE8892A), true), ("101007-hedgehog", Shade.Of(0x8AF0C8, 0x1FA07A), true),
        ("104003-bear", Shade.Of(0xFF9CA8, 0xD93A5C), false), ("103001-mage-owl", Shade.Of(0x8FE0FF, 0x2F86D0), false),
        ("102006-digger-mole", Shade.Of(0xFFE27A, 0xE8892A), false), ("105211-pup", Shade.Of(0x8AF0C8, 0x1FA07A), false),
    ];

    private readonly Node turning = new(), pointer;
    private readonly WheelCar[] cars;
    private readonly WheelPaint[] paints;
    private readonly float step;
    /// <summary>
    /// During a turn angle counts on past 360; it is wrapped only when the next turn begins.
    /// seenAngle is its value at the last late update.
    /// </summary>
    private float angle, seenAngle, tilt, sway, swaySpeed, speed;
    private double excitedUntil;

    public FairWheel()
    {
        var rows = TableLoader.Table.SpinWheelRoulette.Values;
        step = 360f / rows.Count;
        // Type numbers run together in the order of the sheet: 1, 2, 3 gives "123".
        string panes = string.Concat(rows.Select(static row => (int)row.Type));
        // The same wheel twice, differing in which lamps are lit, for OnDraw to switch between.
        paints = [new(panes, IsOddLit: false), new(panes, IsOddLit: true)];
        Pieces = [.. rows.Select((row, i) => new SpinWheelPiece(row, step * i))];
        cars = [.. rows.Select(static (_, i) => riders[i % riders.Length]).Select(static one => new WheelCar(one.Rider, one.Color, one.IsOurs))];
        turning.Add(Pieces);
        Add(turning, new Hub());
        Add(cars);
        Add(pointer = new Pointer { Position = new Vector2(0, -490) });
        // Puts the cars in place before the first late update.
        Place();
    }

    /// <summary>Clockwise from the top, in the order of the sheet.</summary>
    public IReadOnlyList<SpinWheelPiece> Pieces { get; }

    /// <summary>Round and round, faster and faster, while the server thinks.</summary>
    public Task RunUp() => TurnTo(8 * 360, 2, Ease.InQuart);

    /// <summary>Runs out until this pane stands below the pointer.</summary>
    /// <param name="isFirst">It comes out of the run-up; else it starts from rest and takes its time.</param>
    public async Task LandOn(int inPiece, bool isFirst)
    {
        // A pane starts inPiece steps clockwise from the top, and the rest of the circle brings it
        // there. With 8 panes a step is 45: pane 3 sits at 135 and needs 225.
        float landing = 360 - step * inPiece;
        // From 0, the run-up ends at 4 * 2880 / 2 = 5760 degrees a second. For a landing of 225
        // the run-out starts at 4 * 3105 / 2 = 6210, so the two join without a halt.
        await (isFirst ? TurnTo(landing + 8 * 360, 2, Ease.OutQuart) : TurnTo(landing + 16 * 360, 4, Ease.InOutCubic));
        Pieces[inPiece].Swell();
        // The flash isn't turned, as the winning pane already stands at the top.
        var flash = new Flash(Pieces.Count) { Alpha = 0.9f };
        Add(flash);
        // First the flash goes to the back, then turning behind it: the light lies over the panes
        // but under hub, cars and pointer.
        flash.MoveToBack();
        turning.MoveToBack();
        await flash.FadeOut(0.4f).Done;
        flash.Destroy();
    }

    /// <summary>The lamps run round for a moment.</summary>
    public void Cheer() => excitedUntil = Clock.RealTime + 1.2;

    /// <summary>A green ring of light: it turns once more.</summary>
    public void Ring() => LetGo(new Halo()).Forget("the ring of the wheel");

    /// <summary>After the tweens, so that riders and wheel stay together.</summary>
    protected override void OnLateUpdate()
    {
        // Keeps a delta of zero out of the division below.
        float time = MathF.Max(0.001f, Clock.UnscaledDelta);
        float before = speed;
        speed = (angle - seenAngle) / time;
        // Panes are centred on multiples of step, so their borders lie half a step off. With a
        // step of 45, going from 22 to 23 degrees takes the floor from 0 to 1 and knocks the
        // pointer.
        if (MathF.Floor((angle + step / 2) / step) != MathF.Floor((seenAngle + step / 2) / step)) tilt = TILT;
        seenAngle = angle;
        // A full tilt of 14 is gone after 0.09 seconds, unless another border knocks again.
        tilt = MathF.Max(0, tilt - TILT / TILT_SECONDS * time);
        pointer.Rotation = -tilt;
        // A damped spring. Losing speed pushes the cars on: from 100 to 80 degrees a second adds
        // 20 * 0.05 = 1. That push isn't multiplied by time, as it is already the change of this
        // frame; the pull back and the damping are.
        swaySpeed += ((before - speed) * 0.05f - sway * 30 * time) - swaySpeed * 1.6f * time;
        sway = Math.Clamp(sway + swaySpeed * time, -12, 12);
        Place();
    }

    protected override void OnDraw(Painter inPainter)
    {
        inPainter.Push(Matrix3x2.CreateTranslation(Shadow.corner), 1);
        new Shadow().DrawWith(inPainter);
        inPainter.Pop();
        double beat = Clock.RealTime < excitedUntil ? EXCITED_SECONDS : LAMP_SECONDS;
        // Moves the middle of the paint to the origin before turning it; the other way round it
        // would turn about its corner.
        inPainter.Push(Matrix3x2.CreateTranslation(-WheelPaint.REACH, -WheelPaint.REACH) * Matrix3x2.CreateRotation(angle * MathF.PI / 180), 1);
        paints[(int)(Clock.RealTime / beat) % 2].DrawWith(inPainter);
        inPainter.Pop();
    }

    private Task TurnTo(float inAngle, float inSeconds, Ease inEase)
    {
        // Whole turns look alike, so 2880 becomes 0. seenAngle goes with it, or OnLateUpdate would
        // take the jump for a huge speed backwards.
        seenAngle = angle %= 360;
        return this.Count(angle, inAngle, inSeconds, to => angle = to, inEase).Done;
    }

    private async Task LetGo(Node inHalo)
    {
        Add(inHalo);
        await inHalo.Over(0.6f).ScaleTo(1.2f).FadeOut().Done;
        inHalo.Destroy();
    }

    private void Place()
    {
        turning.Rotation = angle;
        for (int i = 0; i < cars.Length; i++)
        {
            // Half a step on, so the cars hang at the borders between panes.
            cars[i].Position = WheelPaint.Way(angle + step * (i + 0.5f), WheelPaint.REACH);
            // Only sway turns a car, not angle, so it stays upright while the wheel goes round.
            cars[i].Rotation = sway * (i % 2 == 0 ? 1 : 0.8f);
        }
    }

    private sealed class Pointer : Node
    {
        protected override void OnDraw(Painter inPainter) => new Drop().DrawWith(inPainter);
    }

    private sealed class Hub : Node
    {
        protected override void OnDraw(Painter inPainter) => new Moon().DrawWith(inPainter);
    }

    private sealed class Flash(int panes) : Node
    {
        protected override void OnDraw(Painter inPainter) => new Light(panes).DrawWith(inPainter);
    }

    private sealed class Halo : Node
    {
        protected override void OnDraw(Painter inPainter) => new Circle().DrawWith(inPainter);
    }

    private sealed record Circle() : Paint(new Vector2(1))
    {
        /// <summary>
        /// Covers the wide ring, whose outer edge is at 398 + 36 / 2 = 416.
        /// </summary>
        protected override float Overhang => 420;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.StrokeCircle(Vector2.Zero, 398, Colors.Of(0x8AF0A8).At(0.5f), 36);
            inCanvas.StrokeCircle(Vector2.Zero, 398, Colors.Of(0xD8FFE2), 12);
        }
    }

    /// <summary>Only as much of it as is seen below the wheel.</summary>
    private sealed record Shadow() : Paint(new Vector2(800, 240))
    {
        public static readonly Vector2 corner = new(-400, 180);

        protected override float Overhang => 0;

        /// <summary>
        /// Subtracting corner turns places on the wheel into places on this paint. The circle
        /// reaches down to 14 + 396 = 410 there and 230 here, within the 240.
        /// </summary>
        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillCircle(new Vector2(0, 14) - corner, 396, Colors.Night.At(0.45f));
    }

    private sealed record Light(int Panes) : Paint(new Vector2(1))
    {
        protected override float Overhang => 360;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillPath(WheelPaint.Pane(Panes), Colors.White);
    }

    private sealed record Moon() : Paint(new Vector2(1))
    {
        protected override float Overhang => 104;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillCircle(new Vector2(0, 6), 92, Colors.Night.At(0.35f));
            inCanvas.FillCircle(Vector2.Zero, 90, Shade.Of(0xFFE98A, 0xD9781F));
            inCanvas.StrokeCircle(Vector2.Zero, 90, Colors.Ink, 7);
            inCanvas.FillCircle(Vector2.Zero, 66, Shade.Of(0xFFFBE6, 0xFFD772));
            inCanvas.StrokeCircle(Vector2.Zero, 66, Colors.Ink, 5);
            foreach (var (x, y, radius) in ((int, int, int)[])[(-20, -16, 11), (22, 18, 15), (24, -24, 7)]) inCanvas.FillCircle(new Vector2(x, y), radius, Colors.Of(0xF3BE5C).At(0.58f));
        }
    }

    /// <summary>Hung up at its upper end, which is its place.</summary>
    private sealed record Drop() : Paint(new Vector2(1))
    {
        /// <summary>
        /// The glow reaches lowest, after the shift in Draw: 64 + 6 + 100 = 170.
        /// </summary>
        protected override float Overhang => 170;

        protected override void Draw(SKCanvas inCanvas)
        {
            // The outline of the drop begins at -64, so this brings its upper end to the origin,
            // about which OnLateUpdate tilts the pointer.
            inCanvas.Translate(0, 64);
            inCanvas.Glow(new Vector2(0, 6), 100, Colors.Of(0xFFF0A8).At(0.8f));
            inCanvas.FillPath("M-46-34C-46-74 46-74 46-34 46-6 16 20 0 58-16 20-46-6-46-34Z", Shade.Coral, Colors.Ink, 7);
            inCanvas.FillCircle(new Vector2(0, -32), 25, Shade.Of(0xFFF9E0, 0xFFD772));
            inCanvas.StrokeCircle(new Vector2(0, -32), 25, Colors.Ink, 5);
            inCanvas.FillPath("M0-48C-8-38-12-34-12-27A12 12 0 0 0 12-27C12-34 8-38 0-48Z", Colors.Of(0xFF8A3C));
        }
    }
}
