/*
 * Scrambles text with a key drawn from a code book, and separately turns numbered character
 * references back into letters. Encode runs the chain: TransCode reorders the book, GetCodeKey
 * picks letters from it, and DealWithString combines text and key by XOR. No state is kept, so the
 * same arguments give the same result.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text;

namespace Fair.Game.Bridge;

/// <summary>Further ways of the platform to write a text differently.</summary>
public static class FurtherEncrypted
{
    extension(Encrypted)
    {
        // With the book "abcd", one swap gives "cdab" and two give "dcba". A book that cannot be
        // halved that often, such as "abc", ends up empty, which leaves no key and makes the
        // result null.
        public static string? Encode(string? str, string codeBook, int swapTimes, int keySkip, int keyOffset) =>
            DealWithString(str, GetCodeKey(TransCode(codeBook, swapTimes) ?? "", keyOffset), keySkip);

        /// <summary>Swaps the halves, then the halves of these, and so on. A text of odd length has no halves.</summary>
        public static string? TransCode(string? codeBook, int times) =>
            times < 1 ? codeBook : TransCode(RightSide(codeBook), times - 1) + TransCode(LeftSide(codeBook), times - 1);

        /// <summary>Every so many letters one.</summary>
        public static string GetCodeKey(string codeBook, int offset)
        {
            // Rounding down keeps each index inside the book: 10 letters at offset 3 give 3, from
            // places 0, 3 and 6. An offset of zero or less gives an empty key.
            int count = offset == 0 ? 0 : Math.Max(0, codeBook.Length / offset);
            return string.Create(count, (codeBook, offset), static (key, from) =>
            {
                for (int i = 0; i < key.Length; i++) key[i] = from.codeBook[i * from.offset];
            });
        }

        public static string? DealWithString(string? data, string? key, int keySkip)
        {
            if (data == null || string.IsNullOrEmpty(key)) return null;
            // Sets where in the key to begin: 8 letters and a skip of 1 start at 4, and the modulo
            // below wraps round. XOR undoes itself, so a second pass with the same key and skip
            // restores the text.
            int start = key.Length >> keySkip % 32;
            return string.Create(data.Length, (data, key, start), static (text, from) =>
            {
                for (int i = 0; i < text.Length; i++) text[i] = (char)(from.data[i] ^ from.key[(from.start + i) % from.key.Length]);
            });
        }

        /// <summary>Puts the letters in place of their numbers, as in &amp;#44032;. Anything else stays.</summary>
        public static string Decode(string strSource)
        {
            var text = new StringBuilder();
            for (int at = 0; at < strSource.Length;)
            {
                int end = strSource[at] == '&' ? strSource.IndexOf(';', at) : -1;
                var letter = default(Rune);
                // Requires at least one digit between the two leading characters and the
                // semicolon. With the ampersand at 0 and the semicolon at 4, places 2 and 3 are
                // read, and 65 gives A. Numbers that are no valid Unicode scalar, such as
                // surrogates, are refused.
                bool isLetter = end >= at + 3
                    && int.TryParse(strSource.AsSpan(at + 2, end - at - 2), NumberStyles.None, CultureInfo.InvariantCulture, out int number) && Rune.TryCreate(number, out letter);
                if (isLetter) text.Append(letter);
                else text.Append(strSource[at]);
                // After a failed match only one character is passed, so a later ampersand still
                // gets its try.
                at = isLetter ? end + 1 : at + 1;
            }
            return text.ToString();
        }
    }

    private static string? LeftSide(string? inText) => HasHalves(inText) ? inText[..(inText.Length / 2)] : null;

    private static string? RightSide(string? inText) => HasHalves(inText) ? inText[(inText.Length / 2)..] : null;

    /// <summary>
    /// Empty text counts as even and has two empty halves; null has none.
    /// </summary>
    private static bool HasHalves([NotNullWhen(true)] string? inText) => inText != null && inText.Length % 2 == 0;
}
