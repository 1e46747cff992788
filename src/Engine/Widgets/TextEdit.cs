using System.Globalization;

namespace Fair.Engine;

/// <summary>A line being written: its text, the caret and what is selected. It steps and counts in characters as a reader sees them.</summary>
public sealed class TextEdit
{
    private string text = "";

    public string Text
    {
        get => text;
        set
        {
            text = Shorten(OneLine(value), MostCharacters);
            Caret = Anchor = text.Length;
        }
    }

    public int MostCharacters { get; set; } = int.MaxValue;

    public int Caret { get; private set; }

    /// <summary>The other end of the selection.</summary>
    public int Anchor { get; private set; }

    public int From => Math.Min(Caret, Anchor);

    public int To => Math.Max(Caret, Anchor);

    public string Selected => text[From..To];

    /// <summary>Writes in place of the selection, as much as there is room for.</summary>
    public void Insert(string inText)
    {
        string rest = text.Remove(From, To - From);
        string added = Shorten(OneLine(inText), MostCharacters - Count(rest));
        int from = From;
        text = rest.Insert(from, added);
        Caret = Anchor = from + added.Length;
    }

    /// <summary>Deletes the selection, else the character before (-1) or after (1) the caret.</summary>
    public void Delete(int inWay)
    {
        if (From == To) Anchor = Step(Caret, inWay);
        int from = From;
        text = text.Remove(from, To - from);
        Caret = Anchor = from;
    }

    public void Move(int inWay, bool isSelecting)
    {
        if (!isSelecting && From != To) MoveTo(inWay < 0 ? From : To, false);
        else MoveTo(Step(Caret, inWay), isSelecting);
    }

    public void MoveTo(int inIndex, bool isSelecting)
    {
        Caret = Math.Clamp(inIndex, 0, text.Length);
        if (!isSelecting) Anchor = Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, text.Length);

    private int Step(int inIndex, int inWay)
    {
        if (inWay > 0) return inIndex < text.Length ? inIndex + StringInfo.GetNextTextElementLength(text, inIndex) : inIndex;
        int before = 0;
        for (int i = 0; i < inIndex; i += StringInfo.GetNextTextElementLength(text, i)) before = i;
        return before;
    }

    private static int Count(string inText) => new StringInfo(inText).LengthInTextElements;

    private static string Shorten(string inText, int inMost)
    {
        int end = 0;
        for (int i = 0; i < inMost && end < inText.Length; i++) end += StringInfo.GetNextTextElementLength(inText, end);
        return inText[..end];
    }

    private static string OneLine(string inText) => string.Concat(inText.ReplaceLineEndings(" ").Where(static letter => !char.IsControl(letter)));
}
