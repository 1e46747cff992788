namespace Fair.Engine;

/// <summary>Finds the lines of a text and the size at which they fit their room.</summary>
internal static class TextLayout
{
    public const float LINE_HEIGHT = 1.2f;
    private const float SMALLEST = 0.8f;
    private const float STEP = 0.05f;

    /// <summary>Longer paragraphs are read, not looked at.</summary>
    private const int MOST_EVEN = 4;

    /// <param name="inWidth">The room at a size of 1, like <paramref name="inHeight"/>.</param>
    public static (List<TextLine> Lines, float Shrink) Fit(TextGlyphs inText, eTextFit inFit, float inWidth, float inHeight, float inEllipsis)
    {
        var lines = Break(inText, float.PositiveInfinity, out _);
        if (inFit == eTextFit.None || (IsNarrow(lines, inWidth) && (lines.Count == 1 || IsLow(lines, inHeight)))) return (lines, 1);
        if (inFit == eTextFit.Shrink && lines.Count == 1)
            for (float shrink = 1 - STEP; shrink > SMALLEST - 0.001f; shrink -= STEP)
                if (IsNarrow(lines, inWidth / shrink)) return (lines, shrink);

        for (float shrink = 1; shrink > SMALLEST - 0.001f; shrink -= STEP)
        {
            lines = Break(inText, inWidth / shrink, out bool isWordBroken);
            bool isSmallest = shrink < SMALLEST + 0.001f;
            if (IsLow(lines, inHeight / shrink) && IsNarrow(lines, inWidth / shrink) && (isSmallest || !isWordBroken)) return (isWordBroken ? lines : Even(inText, inWidth / shrink), shrink);
        }
        return (Cut(inText, lines, inWidth / SMALLEST, inHeight / SMALLEST, inEllipsis), SMALLEST);
    }

    private static bool IsNarrow(List<TextLine> inLines, float inWidth) => inLines.TrueForAll(line => line.Width <= inWidth + 0.001f);

    private static bool IsLow(List<TextLine> inLines, float inHeight) => inLines.Count * LINE_HEIGHT <= inHeight + 0.001f;

    /// <summary>
    /// The lines of a short paragraph become about equally long, so that no word stands alone in the last one.
    /// Where words are not set apart, lines that end with a phrase go before.
    /// </summary>
    private static List<TextLine> Even(TextGlyphs inText, float inWidth)
    {
        const int TRIES = 8;
        var lines = new List<TextLine>();
        foreach (var (from, to) in Paragraphs(inText.Text))
        {
            var best = Break(inText, from, to, inWidth, out _);
            int count = best.Count, most = -1;
            float least = best.Sum(static line => line.Width) / count;
            for (int i = 1; i <= TRIES && count is > 1 and <= MOST_EVEN; i++)
            {
                var tried = Break(inText, from, to, least + (inWidth - least) * i / TRIES, out bool isWordBroken);
                int phrases = tried.SkipLast(1).Count(line => LineBreaks.IsPhrase(inText.Text, line.To));
                if (tried.Count == count && !isWordBroken && phrases > most) (best, most) = (tried, phrases);
            }
            lines.AddRange(best);
        }
        return lines;
    }

    private static IEnumerable<(int From, int To)> Paragraphs(string inText)
    {
        int from = 0;
        for (int end; (end = inText.IndexOf('\n', from)) >= 0; from = end + 1) yield return (from, end);
        yield return (from, inText.Length);
    }

    private static List<TextLine> Break(TextGlyphs inText, float inWidth, out bool isWordBroken)
    {
        var lines = new List<TextLine>();
        isWordBroken = false;
        foreach (var (from, to) in Paragraphs(inText.Text))
        {
            lines.AddRange(Break(inText, from, to, inWidth, out bool isBroken));
            isWordBroken |= isBroken;
        }
        return lines;
    }

    private static List<TextLine> Break(TextGlyphs inText, int inFrom, int inTo, float inWidth, out bool isWordBroken)
    {
        var lines = new List<TextLine>();
        string text = inText.Text;
        isWordBroken = false;
        int from = inFrom, lastPlace = 0;
        float width = 0;
        for (int i = inFrom; i < inTo; i++)
        {
            if (i > from && LineBreaks.IsAllowed(text, i)) lastPlace = i;
            width += inText.Widths[i];
            if (width <= inWidth || char.IsWhiteSpace(text[i])) continue; // spaces hang over the end
            int end = lastPlace;
            if (end <= from)
            {
                for (end = i; end > from && !LineBreaks.IsAllowedInNeed(text, end);) end--;
                if (end == from) continue; // a number wider than the room stays whole
                isWordBroken = true;
            }
            lines.Add(Line(inText, from, end));
            (from, width) = (end, inText.Width(end, i + 1));
        }
        lines.Add(Line(inText, from, inTo));
        return lines;
    }

    private static TextLine Line(TextGlyphs inText, int inFrom, int inTo)
    {
        int end = inTo;
        while (end > inFrom && inText.Text[end - 1] == ' ') end--;
        return new TextLine(inFrom, inTo, inText.Width(inFrom, end));
    }

    private static List<TextLine> Cut(TextGlyphs inText, List<TextLine> inLines, float inWidth, float inHeight, float inEllipsis)
    {
        int count = Math.Clamp((int)((inHeight + 0.001f) / LINE_HEIGHT), 1, inLines.Count);
        var lines = inLines[..count];
        for (int i = 0; i < count; i++)
        {
            bool isLast = i == count - 1 && count < inLines.Count;
            if (isLast || lines[i].Width > inWidth) lines[i] = Cut(inText, lines[i].From, inWidth - inEllipsis);
        }
        return lines;
    }

    /// <summary>As much as fits of what is left up to the next line break.</summary>
    private static TextLine Cut(TextGlyphs inText, int inFrom, float inWidth)
    {
        string text = inText.Text;
        int end = text.IndexOf('\n', inFrom) is var next and >= 0 ? next : text.Length;
        while (end > inFrom && (inText.Width(inFrom, end) > inWidth || char.IsWhiteSpace(text[end - 1]) || IsInside(text, end))) end--;
        return new TextLine(inFrom, end, inText.Width(inFrom, end), IsCut: true);
    }

    private static bool IsInside(string inText, int inEnd) => inEnd < inText.Length && !LineBreaks.IsAllowedInNeed(inText, inEnd);
}
