/*
 * Paints the parts of a reel that stay still while its symbols move. IsFront picks the layer: Reel
 * draws the paper, then the symbols, then this record again for the shading and rims. Grade 0
 * gives plain paper; higher grades tint it and add a coloured rim and sparkles.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The paper of a reel behind its symbols, and the shadows and rim in front of them.</summary>
public sealed record ReelPaint(int Grade, bool IsFront) : Paint(new Vector2(152, 198))
{
    private SKColor Rim => Shade.Grade(Grade).Top;

    protected override void Draw(SKCanvas inCanvas)
    {
        if (IsFront) DrawFront(inCanvas);
        else DrawPaper(inCanvas);
    }

    private void DrawPaper(SKCanvas inCanvas)
    {
        var paper = Grade == 0 ? Shade.Of(0xFFF9EC, 0xF0DDBB) : new Shade(Rim.Towards(Colors.White, 0.88f), Rim.Towards(Colors.White, 0.45f));
        inCanvas.FillBox(Box, 22, paper);
        if (Grade > 0) inCanvas.Glow(new Vector2(76, 99), 84, Colors.White.At(0.95f));
    }

    private void DrawFront(SKCanvas inCanvas)
    {
        // Dark at both ends and faintly light in the middle, which makes the flat strip look
        // round. Each colour needs its stop in the list below.
        SKColor[] colors = [Colors.Ink.At(0.62f), Colors.Ink.At(0.06f), Colors.White.At(0.12f), Colors.Ink.At(0.06f), Colors.Ink.At(0.62f)];
        using var depth = SKShader.CreateLinearGradient(new SKPoint(0, 3), new SKPoint(0, 195), colors, [0, 0.24f, 0.5f, 0.76f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = depth };
        inCanvas.DrawRoundRect(Box.Inset(3), 19, 19, paint);
        // Reel clips its symbols to a square-cornered box, so they can stick out past the rounded
        // paper. This stroke covers the 8 just outside the box.
        inCanvas.StrokeBox(Box.Inset(-4), 26, Colors.Ink, 8); // the corners of what was clipped
        inCanvas.StrokeBox(Box, 22, Colors.Ink, 6);
        if (Grade == 0) return;
        // Covers the 8 just inside the edge, and with it the inner half of the ink line, so it
        // must come after that.
        inCanvas.StrokeBox(Box.Inset(4), 18, Rim, 8);
        DrawSparkle(inCanvas, 128, 34, 18);
        DrawSparkle(inCanvas, 22, 162, 12);
    }

    private static void DrawSparkle(SKCanvas inCanvas, float inX, float inY, float inSize)
    {
        // Control points this close to the middle pull the sides inwards, leaving four thin
        // points; size 18 gives 2.52.
        float waist = 0.14f * inSize;
        inCanvas.FillPath(
            FormattableString.Invariant($"M{inX} {inY - inSize}Q{inX + waist} {inY - waist} {inX + inSize} {inY}Q{inX + waist} {inY + waist} {inX} {inY + inSize}")
            + FormattableString.Invariant($"Q{inX - waist} {inY + waist} {inX - inSize} {inY}Q{inX - waist} {inY - waist} {inX} {inY - inSize}Z"),
            Colors.White);
    }
}
