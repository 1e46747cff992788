using System.Numerics;
using Fair.Game.Look;
using SkiaSharp;

namespace Fair.Game.Shell;

/// <summary>A paw that shows the player what to do. Its fingertip is where it stands.</summary>
internal sealed class Paw : Node
{
    private readonly Ring ring = new();

    /// <summary>Taps again and again.</summary>
    public void Tap(Vector2 inPlace)
    {
        Begin(inPlace);
        this.Over(0.3f).ScaleTo(0.82f, Ease.InOutSine).Then(0.35f).ScaleTo(1, Ease.Out).Then(0.25f).Loop();
    }

    /// <summary>Takes something, carries it and lets go, again and again.</summary>
    public void Drag(Vector2 inStart, Vector2 inTarget)
    {
        Begin(inStart);
        this.Over(0.2f).FadeIn().ScaleTo(0.82f, Ease.InOutSine)
            .Then(1).MoveTo(inTarget, Ease.InOutQuad)
            .Then(0.2f).ScaleTo(1).Then(0.25f).FadeTo(0).Loop();
    }

    protected override void OnDraw(Painter inPainter)
    {
        if (Scale.X < 0.9f) ring.DrawWith(inPainter);
        new Hand().DrawWith(inPainter);
    }

    private void Begin(Vector2 inPlace)
    {
        this.StopTweens();
        (Position, Scale, Alpha, IsActive) = (inPlace, Vector2.One, 1, true);
    }

    private sealed record Ring() : Paint(new Vector2(1))
    {
        protected override float Overhang => 70;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.StrokeCircle(Vector2.Zero, 56, Colors.Gold, 8);
            inCanvas.Glow(Vector2.Zero, 52, Colors.Glow.At(0.6f));
        }
    }

    private sealed record Hand() : Paint(new Vector2(130, 170))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.RotateDegrees(-18);
            inCanvas.FillPath("M-4 160q-26-26-36-62-4-18 12-20 9 0 13 10l4 8V14Q-11-4 4-4T19 14v44q2-10 15-9 12 1 13 13 3-9 14-7 11 2 11 14 4-6 12-4 9 3 8 15l-4 40q-4 26-18 46Z",
                Shade.Cream, Colors.Ink, 6);
            inCanvas.StrokePath("M19 58v26M47 62v24M72 70v20", Colors.Ink, 5);
            inCanvas.FillPath("M-8 156h82l2 34H-8Z", Shade.Coral, Colors.Ink, 6);
        }
    }
}
