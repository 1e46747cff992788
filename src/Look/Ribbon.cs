/*
 * Draws a title band in the colours of a mood, with two folded ends painted first so that the band
 * covers their inner parts. The constructor widens the widget to make room for the ends, and the
 * padding keeps the label on the band. The mood is read at each draw, while title and style go
 * straight to the label.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A title on a band whose ends fold back behind it.</summary>
public sealed class Ribbon : Widget
{
    private const float HEIGHT = 104;

    /// <summary>How far the ends reach out on both sides.</summary>
    private const float ENDS = 46;

    private readonly Label label;
    /// <summary>
    /// The width given is the band's alone: 330 makes the widget 330 + 2 * 46 = 422 wide.
    /// </summary>
    public Ribbon(string title, eMood mood = eMood.Coral, float width = 330, TextStyle? style = null)
    {
        Mood = mood;
        (Width, Height, Padding) = (width + 2 * ENDS, HEIGHT + 20, new Sides(ENDS + 30, 0, ENDS + 30, 20));
        Add(label = new Label(title, style ?? Lettering.Name));
    }

    public eMood Mood { get; set; }

    public string Title
    {
        get => label.Text;
        set => label.Text = value;
    }

    public TextStyle Style
    {
        set => label.Style = value;
    }

    protected override void OnDraw(Painter inPainter) => new Band(Size, Mood).DrawWith(inPainter);

    private sealed record Band(Vector2 Size, eMood Mood) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            var (face, fold) = Mood switch
            {
                eMood.Victory => (Shade.Sun, Colors.Of(0xC96A10)),
                eMood.Neutral => (Shade.Lilac, Colors.Of(0x4A2CA0)),
                eMood.Sky => (Shade.Sky, Colors.Of(0x1664A8)),
                eMood.Growth => (Shade.Mint, Colors.Of(0x147A4E)),
                _ => (Shade.Coral, Colors.Of(0xA31E42)),
            };
            // Each end runs from y 26 to 124, the full height of the widget, and 80 inwards; the
            // band starts at x 46 and hides the inner 34 down to y 104.
            inCanvas.FillPath("M0 26h80v98H0l26-49Z", fold, Colors.Ink, 5);
            inCanvas.FillPath($"M{Size.X:0} 26h-80v98h80l-26-49Z", fold, Colors.Ink, 5);
            var band = SKRect.Create(ENDS, 0, Size.X - 2 * ENDS, HEIGHT);
            inCanvas.FillBox(band, 22, face);
            inCanvas.StrokeBox(band, 22, Colors.Ink, 5);
            inCanvas.FillBox(SKRect.Create(band.Left + 14, 10, band.Width - 28, 12), 6, Colors.White.At(0.4f));
        }
    }
}
