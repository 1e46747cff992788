using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

public sealed partial class Painter
{
    private readonly SKPaint fill = new() { IsAntialias = true };
    private readonly SKPaint outline = new() { IsAntialias = true, IsStroke = true, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>Draws a text with its upper left corner here.</summary>
    public void DrawText(TextBlock inText, Vector2 inAt, float inAlpha = 1)
    {
        var blobs = inText.Blobs;
        var style = inText.Style;
        float alpha = Alpha * inAlpha;
        if (style.Outline is { } ink && style.OutlineWidth > 0)
        {
            // Fading, the outline goes first: else it would shine through the letters.
            outline.Color = ink.WithAlpha((byte)(ink.Alpha * alpha * alpha));
            outline.StrokeWidth = style.OutlineWidth * inText.LetterSize / style.Size;
            for (int i = 0; i < blobs.Count; i++) Canvas.DrawText(blobs[i].Blob, inAt.X, inAt.Y, outline);
        }
        for (int i = 0; i < blobs.Count; i++)
        {
            var color = blobs[i].Color ?? style.Color;
            fill.Color = color.WithAlpha((byte)(color.Alpha * alpha));
            Canvas.DrawText(blobs[i].Blob, inAt.X, inAt.Y, fill);
        }
    }

    /// <summary>Draws a text in the middle of a room.</summary>
    public void DrawText(TextBlock inText, SKRect inRoom, float inAlpha = 1)
    {
        var size = inText.Size;
        DrawText(inText, new Vector2(inRoom.MidX - size.X / 2, inRoom.MidY - size.Y / 2), inAlpha);
    }
}
