using System.Numerics;

namespace Fair.Game.Look;

/// <summary>How much there is of something. What was just lost stays white for a moment and then follows.</summary>
public sealed class Gauge : Widget, IFilled
{
    private const float LOSS_WAIT = 0.25f;
    private const float LOSS_SPEED = 1.2f;

    private readonly Label label = new(Lettering.Small);
    private readonly GaugePaint lost;
    private GaugePaint bar;
    private float fill, shownLoss, wait;

    public Gauge(Shade shade, float height = 38, float fill = 1)
    {
        bar = new GaugePaint(height, shade);
        lost = new GaugePaint(height, Colors.White.At(0.85f), HasStreak: false);
        Height = height;
        this.fill = shownLoss = fill;
        if (height >= 44) label.Style = Lettering.Button;
        Add(label);
    }

    /// <summary>From 0 to 1. Less than before leaves a white rest behind.</summary>
    public float Fill
    {
        get => fill;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (value < fill) wait = LOSS_WAIT;
            fill = value;
            shownLoss = MathF.Max(shownLoss, fill);
        }
    }

    public Shade Shade
    {
        get => bar.Fill;
        set => bar = bar with { Fill = value };
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>Shows a value at once, without a trace of the one before.</summary>
    public void Reset(float inFill) => fill = shownLoss = inFill;

    protected override void OnUpdate()
    {
        wait -= Clock.UnscaledDelta;
        if (wait <= 0 && shownLoss > fill) shownLoss = MathF.Max(fill, shownLoss - LOSS_SPEED * Clock.UnscaledDelta);
    }

    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, Size.Y / 2, Colors.Night, Colors.Ink, Size.Y < 24 ? 4 : 5).DrawWith(inPainter);
        if (shownLoss > fill) lost.DrawWith(inPainter, 0, Size.X * shownLoss);
        bar.DrawWith(inPainter, 0, Size.X * fill);
    }
}
