/*
 * Lays out text one character at a time, building a Letter for each new character and keeping it
 * as long as this object lives. Draw measures the text first, then passes over it for outlines and
 * again for fills. Both passes go through LetterOf and hand the letter's delegates to the
 * painter's DrawCached.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Writes short texts out of ready-made pictures of their letters: numbers that grow and drift would otherwise be set anew in each frame.
/// </summary>
internal sealed class FloatingLetters(TextStyle inStyle)
{
    private readonly Dictionary<char, Letter> letters = [];

    /// <summary>Writes around the origin. Fading, the outline goes first: else it would shine through the letters.</summary>
    public void Draw(Painter inPainter, string inText)
    {
        float width = WidthOf(inText);
        if (inStyle.OutlineWidth > 0) DrawLine(inPainter, inText, -width / 2, isOutline: true);
        DrawLine(inPainter, inText, -width / 2, isOutline: false);
    }

    public float WidthOf(string inText)
    {
        // Adds up the same widths by which DrawLine steps, so measuring and drawing agree; an
        // empty text gives 0.
        float width = 0;
        foreach (char sign in inText) width += LetterOf(sign).Size.X;
        return width;
    }

    private void DrawLine(Painter inPainter, string inText, float inX, bool isOutline)
    {
        foreach (char sign in inText)
        {
            var letter = LetterOf(sign);
            // Widths 10 and 20 start at -15 and -5; raising by half the height centres the line
            // vertically too.
            inPainter.Push(Matrix3x2.CreateTranslation(inX, -letter.Size.Y / 2), isOutline ? inPainter.Alpha : 1);
            if (isOutline) inPainter.DrawCached(letter.DrawOutline, letter.Bounds, letter.DrawOutline);
            else inPainter.DrawCached(letter.DrawFill, letter.Bounds, letter.DrawFill);
            inPainter.Pop();
            inX += letter.Size.X;
        }
    }

    private Letter LetterOf(char inSign)
    {
        // Reusing the Letter keeps its delegates the same instances; new ones on each call would
        // not match the pixels already kept.
        if (!letters.TryGetValue(inSign, out var letter)) letters[inSign] = letter = new Letter(inSign, inStyle);
        return letter;
    }

    private sealed class Letter
    {
        public Letter(char inSign, TextStyle inStyle)
        {
            var block = new TextBlock(inSign.ToString(), inStyle) { IsPlain = true };
            Size = block.Size;
            // The bounds grow by the whole outline width, though a centred stroke reaches out by
            // half: width 4 extends 2 and gets 4.
            Bounds = SKRect.Inflate(SKRect.Create(Size.X, Size.Y), inStyle.OutlineWidth, inStyle.OutlineWidth);
            DrawFill = canvas => Write(canvas, new SKPaint { IsAntialias = true, Color = inStyle.Color });
            DrawOutline = canvas => Write(canvas, new SKPaint
            {
                IsAntialias = true, Color = inStyle.Outline ?? inStyle.Color, IsStroke = true, StrokeWidth = inStyle.OutlineWidth, StrokeJoin = SKStrokeJoin.Round,
            });

            void Write(SKCanvas inCanvas, SKPaint inPaint)
            {
                foreach (var (blob, _) in block.Blobs) inCanvas.DrawText(blob, 0, 0, inPaint);
            }
        }

        public Vector2 Size { get; }

        public SKRect Bounds { get; }

        /// <summary>Also the keys under which their pixels are kept.</summary>
        public Action<SKCanvas> DrawFill { get; }

        public Action<SKCanvas> DrawOutline { get; }
    }
}
