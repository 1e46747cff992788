using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A word on the field, about its place. It is set only when it is drawn.</summary>
public sealed class FloatingText() : Upright("Text")
{
    private TextBlock? block;
    private TextStyle? style;

    public string Text { get; private set; } = "";

    /// <summary>A picture to the left of it.</summary>
    public string? Icon { get; init; }

    public void Set(string inText, TextStyle inStyle)
    {
        (Text, style) = (inText, inStyle);
        block = null;
    }

    protected override void OnDraw(Painter inPainter)
    {
        if (style == null) return;
        block ??= new TextBlock(Text, style);
        inPainter.DrawText(block, SKRect.Empty);
        if (Icon == null) return;
        float size = block.Size.Y;
        inPainter.DrawPicture(Pictures.Get(Icon), SKRect.Create(-block.Size.X / 2 - size * 1.1f, -size / 2, size, size));
    }
}
