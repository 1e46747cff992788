/*
 * Looks up the glyphs of a text once, so that layout and drawing need only add up widths and scale
 * them. The constructor asks Find for each rune, then Kern narrows or widens pairs. The arrays run
 * parallel to the UTF-16 text, so a place in the text is an index into each of them.
 */
using System.Text;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>The glyph, face and width of each character of a text, at a size of 1.</summary>
internal sealed class TextGlyphs
{
    private readonly SKFont[] fonts;

    public TextGlyphs(string inText, TextStyle inStyle)
    {
        Text = inText;
        Breaks = new LineBreaks(inText, inStyle.Language ?? Fonts.Language);
        fonts = Fonts.For(inStyle.Face, inStyle.IsBold, inStyle.Language);
        Glyphs = new ushort[inText.Length];
        Faces = new byte[inText.Length];
        Widths = new float[inText.Length];
        int at = 0;
        foreach (var rune in inText.EnumerateRunes())
        {
            // Control characters keep zeros, as does the second half of a surrogate pair, since
            // only its first place is filled.
            if (!Rune.IsControl(rune)) (Glyphs[at], Faces[at], Widths[at]) = Find(fonts, rune.Value);
            at += rune.Utf16SequenceLength;
        }
        Kern();
    }

    public string Text { get; }

    public LineBreaks Breaks { get; }

    public ushort[] Glyphs { get; }

    public byte[] Faces { get; }

    public float[] Widths { get; }

    public SKTypeface FaceOf(int inIndex) => fonts[Faces[inIndex]].Typeface;

    public float Width(int inFrom, int inTo)
    {
        float width = 0;
        for (int i = inFrom; i < inTo; i++) width += Widths[i];
        return width;
    }

    public static (ushort Glyph, byte Face, float Width) Find(SKFont[] inFonts, int inRune)
    {
        // The order of the fonts decides: the first that has the character wins, and glyph 0 means
        // it has none.
        for (byte i = 0; i < inFonts.Length; i++)
            if (inFonts[i].GetGlyph(inRune) is var glyph and > 0) return (glyph, i, Measure(inFonts[i], glyph));
        return (0, 0, Measure(inFonts[0], 0));
    }

    private static float Measure(SKFont inFont, ushort inGlyph) => inFont.MeasureText([inGlyph]);

    /// <summary>Headlines look better with pairs moved together; digits keep their width, so that counters stand still.</summary>
    private void Kern()
    {
        for (int i = 0; i + 1 < Text.Length; i++)
        {
            var face = FaceOf(i);
            if (face != Fonts.Own || FaceOf(i + 1) != face || !char.IsAsciiLetter(Text[i]) || !char.IsAsciiLetter(Text[i + 1])) continue;
            int[] moves = face.GetKerningPairAdjustments([Glyphs[i], Glyphs[i + 1]]);
            // The move comes in font units: -50 at 1000 to the em takes 0.05 off the left letter's
            // width.
            if (moves is [var move, ..]) Widths[i] += (float)move / face.UnitsPerEm;
        }
    }
}
