namespace Fair.Engine;

/// <summary>Where the lines of a text may end: at spaces in Korean and English, between words in Chinese and Japanese, never inside a number.</summary>
internal sealed class LineBreaks(string inText, eTextLanguage inLanguage)
{
    private const string NEVER_FIRST =
        "、。，．,.!！?？:：;；)）]］}｝〕〉》」』】’”…‥ー～〜・·%％℃ゝゞヽヾ々ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ";

    private const string NEVER_LAST = "(（[［{｛〔〈《「『【‘“$＄¥￥₩#＃+-每";

    /// <summary>A line had better end with a phrase than between its words.</summary>
    private const float WITHIN_PHRASE = 0.08f;

    /// <summary>The 60% of "60% damage" is not torn from what it counts.</summary>
    private const float AFTER_COUNT = 0.3f;

    /// <summary>この and its like are not torn from what they point at.</summary>
    private const float AFTER_POINTER = 0.3f;

    /// <summary>Whether a word goes on at each place. Most texts need no second line, so nobody looks before it is asked.</summary>
    private bool[]? insideWord;

    /// <summary>May a new line begin with the character at <paramref name="inIndex"/>?</summary>
    public bool IsAllowed(int inIndex)
    {
        if (inIndex <= 0 || inIndex >= inText.Length) return false;
        char last = inText[inIndex - 1], first = inText[inIndex];
        if (char.IsWhiteSpace(first) || IsSign(inIndex)) return false;
        if (IsSpace(last)) return !IsUnit(inIndex);
        if (char.IsLowSurrogate(first) || NEVER_FIRST.Contains(first) || NEVER_LAST.Contains(last)) return false;
        if (IsOpening(first)) return true;
        if (char.IsAsciiDigit(last)) return false; // a number keeps what it counts
        return (IsWrittenWithoutSpaces(last) || IsWrittenWithoutSpaces(first)) && !IsInsideWord(inIndex);
    }

    /// <summary>
    /// How much a line that ends here disturbs. Most phrases of Japanese end with hiragana and few begin with them,
    /// and what is written in katakana is one word, though nobody may know it.
    /// </summary>
    public float CostOf(int inIndex)
    {
        if (inIndex <= 0 || inIndex >= inText.Length) return 0;
        char last = inText[inIndex - 1], first = inText[inIndex];
        if (IsOpening(first)) return 0;
        if (IsCount(IsSpace(last) ? inIndex - 2 : inIndex - 1)) return AFTER_COUNT;
        if (IsPointer(inIndex)) return AFTER_POINTER;
        if (IsSpace(last)) return inIndex > 1 && char.IsPunctuation(inText[inIndex - 2]) ? 0 : WITHIN_PHRASE;
        if ("、。，！？：；".Contains(last) || ("」』）".Contains(last) || IsHiragana(last)) && !IsHiragana(first)) return 0;
        return IsKatakana(last) && IsKatakana(first) ? 1 : 0.2f;
    }

    /// <summary>For a word wider than its whole room: rather where another script begins, else anywhere but inside a number or a character.</summary>
    public int InNeed(int inFrom, int inTo)
    {
        int last = inTo;
        while (last > inFrom && !IsAllowedInNeed(last)) last--;
        for (int i = last; i > (inFrom + inTo) / 2; i--)
            if (IsAllowedInNeed(i) && IsOtherScript(i)) return i;
        return last;
    }

    public bool IsAllowedInNeed(int inIndex) =>
        inIndex > 0 && inIndex < inText.Length && !char.IsLowSurrogate(inText[inIndex]) && !NEVER_FIRST.Contains(inText[inIndex]) && !IsInsideNumber(inIndex);

    private bool IsInsideNumber(int inIndex) => IsPartOfNumber(inIndex - 1) && IsPartOfNumber(inIndex);

    private bool IsInsideWord(int inIndex)
    {
        if (insideWord == null)
        {
            insideWord = new bool[inText.Length];
            int at = 0;
            foreach (var (word, _) in WordBook.Of(inLanguage)?.Cut(inText) ?? [])
            {
                insideWord.AsSpan(at + 1, word.Length - 1).Fill(true);
                at += word.Length;
            }
        }
        return insideWord[inIndex];
    }

    /// <summary>Does a number end here? One with a sign, as in "health +4%", belongs to what stands before it.</summary>
    private bool IsCount(int inIndex)
    {
        int from = inIndex;
        while (from >= 0 && IsPartOfNumber(from)) from--;
        return from < inIndex && inText[from + 1] is not ('+' or '-');
    }

    /// <summary>Do この, その, あの or どの end here?</summary>
    private bool IsPointer(int inIndex) =>
        inIndex > 1 && inText[inIndex - 1] == 'の' && "こそあど".Contains(inText[inIndex - 2]) && (inIndex == 2 || !IsHiragana(inText[inIndex - 3]));

    /// <summary>The m of "1.8 m": it stays with its number.</summary>
    private bool IsUnit(int inIndex) =>
        inIndex > 1 && char.IsAsciiDigit(inText[inIndex - 2]) && "smhd".Contains(inText[inIndex]) && (inIndex + 1 == inText.Length || !char.IsLetter(inText[inIndex + 1]));

    /// <summary>The + of "health +4%": it stays with what it changes.</summary>
    private bool IsSign(int inIndex) => inText[inIndex] is '+' or '-' && inIndex + 1 < inText.Length && char.IsAsciiDigit(inText[inIndex + 1]);

    private bool IsPartOfNumber(int inIndex)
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

    /// <summary>Characters of Chinese go on in the hiragana that bend them.</summary>
    private bool IsOtherScript(int inIndex)
    {
        char last = inText[inIndex - 1], first = inText[inIndex];
        return IsKatakana(last) != IsKatakana(first) || (IsHiragana(last) && !IsHiragana(first));
    }

    /// <summary>A no-break space is white, but no place to break.</summary>
    private static bool IsSpace(char inLetter) => inLetter != '\u00A0' && char.IsWhiteSpace(inLetter);

    private static bool IsOpening(char inLetter) => "（「『".Contains(inLetter);

    private static bool IsHiragana(char inLetter) => inLetter is >= '\u3041' and <= '\u309F';

    private static bool IsKatakana(char inLetter) => inLetter is >= '\u30A1' and <= '\u30FF';

    private static bool IsWrittenWithoutSpaces(char inLetter) =>
        inLetter is (>= '\u2E80' and <= '\u312F') or (>= '\u3190' and <= '\u9FFF') or (>= '\uF900' and <= '\uFAFF') or (>= '\uFF00' and <= '\uFFEF')
        || char.IsSurrogate(inLetter);
}
