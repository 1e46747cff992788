namespace Fair.Engine;

/// <summary>Where a line may end: at spaces in Korean and English, between characters in Chinese and Japanese, never inside a number.</summary>
public static class LineBreaks
{
    private const string NEVER_FIRST =
        "、。，．,.!！?？:：;；)）]］}｝〕〉》」』】’”…‥ー～〜・·%％℃ゝゞヽヾ々ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ";

    private const string NEVER_LAST = "(（[［{｛〔〈《「『【‘“$＄¥￥₩#＃+-";

    /// <summary>A line had better end with a phrase than between its words.</summary>
    private const float WITHIN_PHRASE = 0.08f;

    /// <summary>May a new line begin with the character at <paramref name="inIndex"/>?</summary>
    public static bool IsAllowed(string inText, int inIndex)
    {
        if (inIndex <= 0 || inIndex >= inText.Length) return false;
        char last = inText[inIndex - 1], first = inText[inIndex];
        if (char.IsWhiteSpace(first)) return false;
        if (IsSpace(last)) return !IsUnit(inText, inIndex);
        if (char.IsLowSurrogate(first) || NEVER_FIRST.Contains(first) || NEVER_LAST.Contains(last)) return false;
        if (char.IsAsciiDigit(last)) return false; // a number keeps what it counts
        return IsWrittenWithoutSpaces(last) || IsWrittenWithoutSpaces(first);
    }

    /// <summary>
    /// How much a line that ends here disturbs. Japanese sets no words apart, but most phrases end with hiragana and few begin with them,
    /// and what is written in katakana is one word.
    /// </summary>
    public static float CostOf(string inText, int inIndex)
    {
        if (inIndex <= 0 || inIndex >= inText.Length) return 0;
        char last = inText[inIndex - 1], first = inText[inIndex];
        if (IsSpace(last)) return inIndex > 1 && char.IsPunctuation(inText[inIndex - 2]) ? 0 : WITHIN_PHRASE;
        if ("、。，！？：；".Contains(last) || ("」』）".Contains(last) || IsHiragana(last)) && !IsHiragana(first)) return 0;
        return IsKatakana(last) && IsKatakana(first) ? 1 : 0.2f;
    }

    /// <summary>For a word wider than its whole room: anywhere but inside a number or a character.</summary>
    public static bool IsAllowedInNeed(string inText, int inIndex) =>
        inIndex > 0 && inIndex < inText.Length && !char.IsLowSurrogate(inText[inIndex]) && !IsInsideNumber(inText, inIndex);

    public static bool IsInsideNumber(string inText, int inIndex)
    {
        if (inIndex <= 0 || inIndex >= inText.Length) return false;
        return IsPartOfNumber(inText, inIndex - 1) && IsPartOfNumber(inText, inIndex);
    }

    /// <summary>The m of "1.8 m": it stays with its number.</summary>
    private static bool IsUnit(string inText, int inIndex) =>
        inIndex > 1 && char.IsAsciiDigit(inText[inIndex - 2]) && "smhd".Contains(inText[inIndex]) && (inIndex + 1 == inText.Length || !char.IsLetter(inText[inIndex + 1]));

    private static bool IsPartOfNumber(string inText, int inIndex)
    {
        char letter = inText[inIndex];
        if (char.IsAsciiDigit(letter)) return true;
        bool isAfterDigit = inIndex > 0 && char.IsAsciiDigit(inText[inIndex - 1]);
        bool isBeforeDigit = inIndex + 1 < inText.Length && char.IsAsciiDigit(inText[inIndex + 1]);
        return letter switch
        {
            '.' or ',' or ':' or '/' => isAfterDigit && isBeforeDigit,
            '+' or '-' => isBeforeDigit,
            '%' or 'K' or 'M' or 'B' => isAfterDigit,
            _ => false,
        };
    }

    /// <summary>A no-break space is white, but no place to break.</summary>
    private static bool IsSpace(char inLetter) => inLetter != '\u00A0' && char.IsWhiteSpace(inLetter);

    private static bool IsHiragana(char inLetter) => inLetter is >= '\u3041' and <= '\u309F';

    private static bool IsKatakana(char inLetter) => inLetter is >= '\u30A1' and <= '\u30FF';

    private static bool IsWrittenWithoutSpaces(char inLetter) =>
        inLetter is (>= '\u2E80' and <= '\u312F') or (>= '\u3190' and <= '\u9FFF') or (>= '\uF900' and <= '\uFAFF') or (>= '\uFF00' and <= '\uFFEF')
        || char.IsSurrogate(inLetter);
}
