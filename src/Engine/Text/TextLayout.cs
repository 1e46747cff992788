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
        if (lines.Count == 1 && inWidth > 0 && (inFit == eTextFit.Whole || IsNumber(inText.Text))) return (lines, inWidth / lines[0].Width);

        for (float shrink = 1; shrink > SMALLEST - 0.001f; shrink -= STEP)
        {
            lines = Break(inText, inWidth / shrink, out bool isWordBroken);
            bool isSmallest = shrink < SMALLEST + 0.001f;
            if (IsLow(lines, inHeight / shrink) && IsNarrow(lines, inWidth / shrink) && (isSmallest || !isWordBroken)) return (isWordBroken ? lines : Even(inText, inWidth / shrink), shrink);
        }
        return (Cut(inText, lines, inWidth / SMALLEST, inHeight / SMALLEST, inEllipsis), SMALLEST);
    }

    /// <summary>"12.3K" and "5,000/10" are never cut: a smaller number is still read, half of one is another.</summary>
    private static bool IsNumber(string inText) => inText.Any(char.IsAsciiDigit) && inText.Count(char.IsLetter) <= 2 && !inText.Any(static letter => char.IsLetter(letter) && !char.IsAscii(letter));

    private static bool IsNarrow(List<TextLine> inLines, float inWidth) => inLines.TrueForAll(line => line.Width <= inWidth + 0.001f);

    private static bool IsLow(List<TextLine> inLines, float inHeight) => inLines.Count * LINE_HEIGHT <= inHeight + 0.001f;

    /// <summary>
    /// The lines of a short paragraph become about equally long, so that no word stands alone in the last one.
    /// Where words are not set apart, lines that end with a phrase go before.
    /// </summary>
    private static List<TextLine> Even(TextGlyphs inText, float inWidth)
    {
        var lines = new List<TextLine>();
        foreach (var (from, to) in Paragraphs(inText.Text))
        {
            var filled = Break(inText, from, to, inWidth, out _);
            lines.AddRange(filled.Count is > 1 and <= MOST_EVEN ? Even(inText, from, to, inWidth, filled.Count) ?? filled : filled);
        }
        return lines;
    }

    /// <summary>Of all ways to set a paragraph in so many lines, the one that looks best.</summary>
    private static List<TextLine>? Even(TextGlyphs inText, int inFrom, int inTo, float inWidth, int inCount)
    {
        int[] places = [inFrom, .. Enumerable.Range(inFrom + 1, inTo - inFrom - 1).Where(i => inText.Breaks.IsAllowed(i)), inTo];
        float even = inText.Width(inFrom, inTo) / inCount;
        var ways = new Dictionary<int, (float Cost, TextLine[] Lines)> { [0] = (0, []) }; // by the place where the last line ends
        for (int i = 0; i < inCount; i++)
        {
            var longer = new Dictionary<int, (float Cost, TextLine[] Lines)>();
            foreach (var (start, way) in ways)
            {
                for (int end = start + 1; end < places.Length; end++)
                {
                    var line = Line(inText, places[start], places[end]);
                    if (line.Width > inWidth) break;
                    float off = line.Width / even - 1, cost = way.Cost + off * off + inText.Breaks.CostOf(places[end]);
                    if (!longer.TryGetValue(end, out var other) || cost < other.Cost) longer[end] = (cost, [.. way.Lines, line]);
                }
            }
            ways = longer;
        }
        return ways.TryGetValue(places.Length - 1, out var best) ? [.. best.Lines] : null;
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
            if (i > from && !float.IsInfinity(inWidth) && inText.Breaks.IsAllowed(i)) lastPlace = i;
            width += inText.Widths[i];
            if (width <= inWidth || char.IsWhiteSpace(text[i])) continue; // spaces hang over the end
            int end = lastPlace;
            if (end <= from)
            {
                end = inText.Breaks.InNeed(from, i);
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
        while (end > inFrom && (inText.Width(inFrom, end) > inWidth || char.IsWhiteSpace(text[end - 1]) || IsInside(inText, end))) end--;
        return new TextLine(inFrom, end, inText.Width(inFrom, end), IsCut: true);
    }

    private static bool IsInside(TextGlyphs inText, int inEnd) => inEnd < inText.Text.Length && !inText.Breaks.IsAllowedInNeed(inEnd);
}
