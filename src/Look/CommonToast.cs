using System.Numerics;

namespace Fair.Game.Look;

/// <summary>A short word over everything that goes by itself.</summary>
public sealed class CommonToast : Row
{
    public const float Y0 = 940;

    private const float STAYS = 1.6f;

    /// <summary>Longer words go on in a second line.</summary>
    private const float WIDEST = 860;

    public CommonToast(string text, string? icon = null) : base(gap: 18, padding: new Sides(28, 0, 40, 0))
    {
        Height = 84;
        if (icon != null) Add(new Image(icon, 58));
        var label = new Label(text, Lettering.Counter.At(36));
        if (label.Measure(new Vector2(float.PositiveInfinity)).X > WIDEST)
        {
            label = new Label(text, Lettering.Sentence, fit: eTextFit.Wrap) { Width = WIDEST };
            (Height, Padding) = (null, new Sides(36, 18));
        }
        Add(label);
    }

    /// <summary>Rises, stays a while and fades; ends when it is gone.</summary>
    public Task OnOpenToast()
    {
        Alpha = 0;
        float home = Y;
        Y = home + 40;
        return this.Over(0.18f).MoveYTo(home).FadeTo(1).Then(STAYS).Then(0.2f).FadeTo(0).Done;
    }

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 42, Colors.Night.At(0.88f)).DrawWith(inPainter);
}
