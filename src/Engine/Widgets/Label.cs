using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>A text. In a room too narrow it shrinks, then breaks into lines, then ends in an ellipsis.</summary>
public class Label : Widget
{
    private readonly TextBlock block;

    public Label(TextStyle style) : this("", style) { }

    public Label(string text, TextStyle style, eTextAlign align = eTextAlign.Center, eTextFit fit = eTextFit.Shrink) =>
        block = new TextBlock(text, style) { Align = align, Fit = fit };

    public string Text
    {
        get => block.Text;
        set
        {
            if (block.Text == value) return;
            block.Text = value;
            InvalidateLayout();
        }
    }

    public TextStyle Style
    {
        get => block.Style;
        set
        {
            if (block.Style == value) return;
            block.Style = value;
            InvalidateLayout();
        }
    }

    public SKColor Color
    {
        get => Style.Color;
        set => Style = Style with { Color = value };
    }

    /// <summary>For words that players wrote: tags in them are text.</summary>
    public bool IsPlain
    {
        get => block.IsPlain;
        set => block.IsPlain = value;
    }

    public override string? Caption => Text;

    /// <summary>Not all of it found room.</summary>
    public bool IsCut => block.IsCut;

    /// <summary>The lines as they are read.</summary>
    public IEnumerable<string> Lines => block.Lines;

    protected override Vector2 MeasureContent(Vector2 inRoom)
    {
        block.Room = inRoom;
        return block.Size;
    }

    protected override void ArrangeContent() => block.Room = Size + new Vector2(0.01f);

    protected override void OnDraw(Painter inPainter)
    {
        var text = block.Size;
        float x = block.Align switch { eTextAlign.Left => 0, eTextAlign.Center => 0.5f, _ => 1 };
        inPainter.DrawText(block, new Vector2((Size.X - text.X) * x, (Size.Y - text.Y) / 2));
    }
}
