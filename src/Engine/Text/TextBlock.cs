using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// A text laid out in its room. It lays itself out when it is first measured or drawn, and again after it or the language has changed.
/// </summary>
public sealed partial class TextBlock(string inText, TextStyle inStyle)
{
    /// <summary>Puts capitals, digits and Korean syllables into the middle of the line.</summary>
    private const float BASELINE = 0.98f;

    /// <summary>Our own letters are a little lower than the system's.</summary>
    private const float OWN_RAISE = 0.03f;

    private const int ELLIPSIS = '…';

    private readonly List<(SKTextBlob Blob, SKColor? Color)> blobs = [];
    private List<TextLine> lines = [];
    private TextGlyphs? glyphs;
    private eTextLanguage language;
    private float size;
    private Vector2 measured;

    public string Text { get; set => Change(ref field, value); } = inText;

    public TextStyle Style { get; set => Change(ref field, value); } = inStyle;

    /// <summary>The widest and highest it may become.</summary>
    public Vector2 Room { get; set => Change(ref field, value); } = new(float.PositiveInfinity);

    public eTextFit Fit { get; set => Change(ref field, value); } = eTextFit.Shrink;

    public eTextAlign Align { get; set => Change(ref field, value); }

    /// <summary>What players write is shown letter by letter, whatever tags it holds.</summary>
    public bool IsPlain { get; set => Change(ref field, value); }

    /// <summary>The room it takes, outline not counted.</summary>
    public Vector2 Size => LaidOut().measured;

    /// <summary>The size of its letters after shrinking.</summary>
    public float LetterSize => LaidOut().size;

    /// <summary>Not all of it found room.</summary>
    public bool IsCut => LaidOut().lines.Exists(line => line.IsCut);

    /// <summary>The lines as they are read, for tests and screen readers.</summary>
    public IEnumerable<string> Lines => LaidOut().lines.Select(line => glyphs!.Text[line.From..line.To].TrimEnd() + (line.IsCut ? "…" : ""));

    /// <summary>The upper end of the caret before the character at this place in the text as it is read.</summary>
    public Vector2 CaretAt(int inIndex)
    {
        LaidOut();
        int row = lines.Count - 1;
        while (row > 0 && inIndex < lines[row].From) row--;
        var line = lines[row];
        return new Vector2(Left(line) + glyphs!.Width(line.From, Math.Clamp(inIndex, line.From, line.To)) * size, row * TextLayout.LINE_HEIGHT * size);
    }

    /// <summary>The place in the text that a press at this point means.</summary>
    public int IndexAt(Vector2 inPoint)
    {
        LaidOut();
        var line = lines[Math.Clamp((int)(inPoint.Y / (TextLayout.LINE_HEIGHT * size)), 0, lines.Count - 1)];
        float x = Left(line);
        int index = line.From;
        while (index < line.To)
        {
            int next = index + (char.IsHighSurrogate(glyphs!.Text[index]) && index + 1 < line.To ? 2 : 1);
            float width = glyphs.Width(index, next) * size;
            if (inPoint.X < x + width / 2) break;
            x += width;
            index = next;
        }
        return index;
    }

    private void Change<T>(ref T inField, T inValue)
    {
        if (EqualityComparer<T>.Default.Equals(inField, inValue)) return;
        inField = inValue;
        glyphs = null;
    }

    private TextBlock LaidOut()
    {
        if (glyphs != null && language == Fonts.Language) return this;
        language = Fonts.Language;
        var (text, colors) = IsPlain ? (Text, [(0, null)]) : TextMarkup.Read(Text);
        glyphs = new TextGlyphs(text, Style);
        var ellipsis = TextGlyphs.Find(Fonts.For(Style.Face, Style.IsBold, Style.Language), ELLIPSIS);
        (lines, float shrink) = TextLayout.Fit(glyphs, Fit, Room.X / Style.Size, Room.Y / Style.Size, ellipsis.Width);
        size = Style.Size * shrink;
        float width = lines.Max(line => line.Width + (line.IsCut ? ellipsis.Width : 0));
        measured = new Vector2(width, lines.Count * TextLayout.LINE_HEIGHT) * size;
        MakeBlobs(colors, ellipsis);
        key = new object();
        return this;
    }

    private float Left(TextLine inLine) => Align switch
    {
        eTextAlign.Left => 0,
        eTextAlign.Center => (measured.X - inLine.Width * size) / 2,
        _ => measured.X - inLine.Width * size,
    };
}
