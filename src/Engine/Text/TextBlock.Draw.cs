/*
 * Turns the laid-out lines of a text into glyph blobs and paints them. MakeBlobs makes one blob
 * for each colour, and Draw paints all outlines before all letters, so that no outline covers a
 * neighbouring letter. Key, Blobs, Bounds and Draw go through LaidOut first, which after a change
 * rebuilds the blobs and puts a new object into key. IsDrawnAt compares that key and the place
 * with those of its last call.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

public sealed partial class TextBlock
{
    /// <summary>
    /// An initialiser would run on one thread only, so Draw makes the paints where they are
    /// missing.
    /// </summary>
    [ThreadStatic]
    private static SKPaint? fill, stroke;

    private Matrix3x2? drawnAt;
    private object key = new();
    private object? drawnKey;

    /// <summary>Another one after each change of what is seen.</summary>
    internal object Key => LaidOut().key;

    internal IReadOnlyList<(SKTextBlob Blob, SKColor? Color)> Blobs => LaidOut().blobs;

    /// <summary>All that it paints, outline included.</summary>
    internal SKRect Bounds
    {
        get
        {
            float beside = Style.OutlineWidth / 2 + LetterSize * 0.2f;
            return new SKRect(-beside, -beside, Size.X + beside, Size.Y + beside);
        }
    }

    internal Action<SKCanvas> Drawing => field ??= canvas => Draw(canvas, Vector2.Zero, 1);

    /// <summary>It stood here when it was last drawn too, or was not seen before.</summary>
    internal bool IsDrawnAt(Matrix3x2 inPlace)
    {
        // False only when the same layout has moved since the last call; before the first one
        // drawnKey is null, which gives true.
        bool isSame = drawnAt == inPlace || drawnKey != Key;
        (drawnAt, drawnKey) = (inPlace, Key);
        return isSame;
    }

    internal void Draw(SKCanvas inCanvas, Vector2 inAt, float inAlpha)
    {
        LaidOut();
        fill ??= new SKPaint { IsAntialias = true };
        stroke ??= new SKPaint { IsAntialias = true, IsStroke = true, StrokeJoin = SKStrokeJoin.Round };
        if (Style.Outline is { } ink && Style.OutlineWidth > 0)
        {
            // Fading, the outline goes first: else it would shine through the letters.
            stroke.Color = ink.WithAlpha((byte)(ink.Alpha * inAlpha * inAlpha));
            // The outline shrinks with the letters: 5 at a style size of 40 becomes 4 when they
            // shrink to 32.
            stroke.StrokeWidth = Style.OutlineWidth * size / Style.Size;
            foreach (var (blob, _) in blobs) inCanvas.DrawText(blob, inAt.X, inAt.Y, stroke);
        }
        foreach (var (blob, own) in blobs)
        {
            var color = own ?? Style.Color;
            fill.Color = color.WithAlpha((byte)(color.Alpha * inAlpha));
            inCanvas.DrawText(blob, inAt.X, inAt.Y, fill);
        }
    }

    /// <summary>
    /// Left reads measured and size, so both must be set before this runs.
    /// </summary>
    private void MakeBlobs(List<(int From, SKColor? Color)> inColors, (ushort Glyph, byte Face, float Width) inEllipsis)
    {
        blobs.Clear();
        var fonts = Fonts.For(Style.Face, Style.IsBold, Style.Language);
        var placed = new List<(SKColor? Color, byte Face, ushort Glyph, SKPoint At)>();
        for (int row = 0; row < lines.Count; row++)
        {
            var line = lines[row];
            float x = Left(line), baseline = (row * TextLayout.LINE_HEIGHT + BASELINE) * size;
            void Put(SKColor? inColor, byte inFace, ushort inGlyph) =>
                placed.Add((inColor, inFace, inGlyph, new SKPoint(x, baseline - (fonts[inFace].Typeface == Fonts.Own ? OWN_RAISE * size : 0))));
            for (int i = line.From; i < line.To; i++)
            {
                // Control characters and the second half of a surrogate pair have a width of 0 and
                // are left out.
                if (glyphs!.Widths[i] > 0) Put(ColorAt(i), glyphs.Faces[i], glyphs.Glyphs[i]);
                x += glyphs.Widths[i] * size;
            }
            if (line.IsCut) Put(ColorAt(line.To), inEllipsis.Face, inEllipsis.Glyph);
        }

        foreach (var color in placed.GroupBy(glyph => glyph.Color))
        {
            using var builder = new SKTextBlobBuilder();
            foreach (var run in color.GroupBy(glyph => glyph.Face))
            {
                using var font = Fonts.AtSize(fonts[run.Key].Typeface, size);
                builder.AddPositionedRun([.. run.Select(glyph => glyph.Glyph)], font, [.. run.Select(glyph => glyph.At)]);
            }
            if (builder.Build() is { } blob) blobs.Add((blob, color.Key));
        }

        // The last entry at or before the place wins: with entries at 0, 4 and 8, place 5 takes
        // the colour from 4.
        SKColor? ColorAt(int inIndex) => inColors.FindLast(color => color.From <= inIndex).Color;
    }
}
