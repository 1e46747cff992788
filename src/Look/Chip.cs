/*
 * Lays out an optional icon and a label in a row and draws a pill behind them, whose ends are
 * round because the radius is half the height.
 */
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A short value in a pill: a bonus, a time, a gain.</summary>
public sealed class Chip : Row
{
    private readonly Label label;
    private readonly SKColor fill;

    /// <summary>
    /// Without an icon the side padding follows the height, 19.2 for 48. A given style also
    /// replaces the choice between white and the gain colour.
    /// </summary>
    public Chip(string text, string? icon = null, SKColor? fill = null, TextStyle? style = null, float height = 48)
        : base(gap: 4, padding: icon == null ? new Sides(0.4f * height, 0) : new Sides(5, 0, 16, 0))
    {
        this.fill = fill ?? Colors.Night.At(0.62f);
        Height = height;
        if (icon != null) Add(new Image(icon, height - 6));
        Add(label = new Label(text, style ?? Lettering.Counter.In(icon == null ? Colors.White : Colors.Gain)));
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, Size.Y / 2, fill).DrawWith(inPainter);
}
