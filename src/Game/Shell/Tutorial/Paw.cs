using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shell;

/// <summary>A hand that shows the player what to do. Its fingertip is where it stands.</summary>
internal sealed class Paw : Node
{
    private const float SIZE = 190, DIP = 14, TAP = 0.9f, WAY = 1.1f, REST = 0.3f, LEAN = -14;

    private readonly Node hand = new(), cargo = new();
    private readonly SKPaint ring = new() { IsAntialias = true, IsStroke = true };
    private DottedWay? way;
    private double began;
    private Vector2 dip;

    public Paw()
    {
        hand.Add(new Image(Icons.Hand, SIZE) { AlignX = eAlign.Start, AlignY = eAlign.Start, Position = new Vector2(-0.4f, -0.12f) * SIZE });
        Add(cargo, hand);
    }

    private float Seconds => (float)(Clock.RealTime - began);

    /// <summary>
    /// Taps again and again, and leaves what a button says free to read. It reaches up from below, or in from the side where the screen ends below.
    /// </summary>
    public void Tap(Area inTarget)
    {
        var tip = inTarget.Center + 0.3f * inTarget.Size + new Vector2(0, 26);
        if (tip.Y + SIZE < Stage.Height)
        {
            Begin(tip, null, null);
            return;
        }
        int side = inTarget.Center.X + inTarget.Size.X / 2 + SIZE < Stage.Width ? 1 : -1;
        Begin(inTarget.Center + new Vector2(side * 0.38f * inTarget.Size.X, 0), null, null);
        (hand.Scale, hand.Rotation, dip) = (new Vector2(side, 1), side * (LEAN - 76), new Vector2(side * DIP, 0));
    }

    /// <summary>Takes something along a way, again and again.</summary>
    public void Drag(DottedWay inWay, Widget? inCarried) => Begin(inWay.At(0), inWay, inCarried);

    protected override void OnUpdate()
    {
        if (way == null)
        {
            hand.Position = dip * MathF.Sin(Seconds / TAP * MathF.Tau);
            return;
        }
        float at = Seconds % (WAY + REST);
        Position = way.At(Ease.InOutQuad.At(MathF.Min(1, at / WAY)));
        Alpha = MathF.Min(1, MathF.Min(at / 0.1f, (WAY + REST - at) / 0.1f));
    }

    /// <summary>Two rings run from the tip of a tapping finger.</summary>
    protected override void OnDraw(Painter inPainter)
    {
        if (way != null) return;
        for (int i = 0; i < 2; i++)
        {
            float age = (Seconds / TAP + 0.5f * i) % 1;
            (ring.Color, ring.StrokeWidth) = (Colors.White.At((1 - age) * inPainter.Alpha), 9 - 4 * age);
            inPainter.Canvas.DrawCircle(0, 0, 24 + 50 * age, ring);
        }
    }

    private void Begin(Vector2 inPlace, DottedWay? inWay, Widget? inCarried)
    {
        (Position, way, began, Alpha, IsActive, hand.Position) = (inPlace, inWay, Clock.RealTime, 1, true, Vector2.Zero);
        (hand.Scale, hand.Rotation, dip) = (Vector2.One, LEAN, new Vector2(0, DIP));
        if (inCarried != null && inCarried.Parent == cargo) return;
        cargo.Clear();
        if (inCarried == null) return;
        (inCarried.AlignX, inCarried.AlignY) = (eAlign.Start, eAlign.Start);
        cargo.Add(inCarried);
        inCarried.Position = -inCarried.Measure(new Vector2(float.PositiveInfinity)) * new Vector2(0.6f, 0.7f);
    }
}
