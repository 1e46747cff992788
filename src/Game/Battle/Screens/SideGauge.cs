using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>The health of a whole side. What it just lost stays white for a moment.</summary>
public sealed class SideGauge : Widget
{
    private const float SECONDS = 0.2f, LOSS_SECONDS = 0.4f, LOW = 0.2f;

    /// <summary>So much of the bar lies under the picture at its beginning.</summary>
    private const float COVERED = 60;

    private readonly GaugePaint bar, lost = new(50, Colors.White.At(0.85f), HasStreak: false);
    private readonly Label number = new(Lettering.Button);
    private readonly bool isMirrored;
    private float fill, loss;
    private Tween? fillTween, lossTween;

    public SideGauge(Shade shade, bool isMirrored)
    {
        (bar, this.isMirrored) = (new GaugePaint(50, shade), isMirrored);
        Add(number.Anchored(eAlign.Center, eAlign.Center, isMirrored ? -12 : 12));
    }

    /// <summary>Empty, until somebody counts.</summary>
    public new void Clear()
    {
        fillTween?.Stop();
        lossTween?.Stop();
        (fill, loss, number.Text) = (0, 0, "");
    }

    public void Show(long inMaxHp, long inCurHp)
    {
        float share = (float)(inCurHp / (double)Math.Max(1, inMaxHp));
        fillTween?.Stop();
        lossTween?.Stop();
        fillTween = this.Count(fill, share, SECONDS, value => fill = value);
        lossTween = this.Count(loss, share, LOSS_SECONDS, value => loss = value);
        number.Text = StringUtil.ParsingNumberToString(inCurHp);
    }

    /// <summary>It beats softly when little is left.</summary>
    protected override void OnUpdate()
    {
        float beat = fill is > 0 and < LOW ? MathF.Max(0, MathF.Sin((float)(Clock.RealTime % 1) * MathF.PI * 4)) * (Clock.RealTime % 1 < 0.25 ? 1 : 0) : 0;
        Scale = new Vector2(1 + 0.03f * beat);
    }

    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, 31, Colors.Ink).DrawWith(inPainter);
        inPainter.Push(isMirrored ? Matrix3x2.CreateScale(-1, 1) * Matrix3x2.CreateTranslation(Size.X - 6, 6) : Matrix3x2.CreateTranslation(6, 6), 1);
        var trough = Size - new Vector2(12);
        new BoxPaint(trough, 25, Colors.Night).DrawWith(inPainter);
        if (loss > fill) lost.DrawWith(inPainter, 0, Length(trough.X, loss));
        bar.DrawWith(inPainter, 0, Length(trough.X, fill));
        inPainter.Pop();
    }

    /// <summary>Whoever has anything left shows it beside the picture.</summary>
    private static float Length(float inWhole, float inShare) => inShare <= 0 ? 0 : COVERED + (inWhole - COVERED) * inShare;
}
