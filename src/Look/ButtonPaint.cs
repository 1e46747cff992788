/*
 * Paints the button from back to front: hover outline, shadow, body with its lip, face, streak of
 * light and hover veil. Sink runs from 0 for raised to 1 for fully pressed and moves the upper
 * edges down while the lower edge of the body stays.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A raised button: its face lies on a darker body, whose lip shows below until it is pressed.</summary>
public sealed record ButtonPaint(eButtonKind Kind, Vector2 Size, float Radius, float Sink = 0, bool IsHovered = false) : Paint(Size)
{
    /// <summary>How far a press pushes it down.</summary>
    public const float DEPTH = 8;

    /// <summary>For each kind the face and the lip.</summary>
    private static readonly (Shade Face, SKColor Lip)[] kinds =
    [
        (Shade.Sun, Colors.Of(0xC96A10)),
        (Shade.Mint, Colors.Of(0x147A4E)),
        (Shade.Lilac, Colors.Of(0x4A2CA0)),
        (Shade.Sky, Colors.Of(0x1664A8)),
        (Shade.Coral, Colors.Of(0xA31E42)),
        (Shade.Cream, Colors.Of(0xBC9A66)),
        (Shade.Off, Colors.Of(0x5F5873)),
    ];

    public static float LipOf(float inHeight) => inHeight < 90 ? 8 : inHeight < 180 ? 10 : 14;

    protected override void Draw(SKCanvas inCanvas)
    {
        // The kind's number is the index, so the table must keep the order of eButtonKind.
        var (face, lip) = kinds[(int)Kind];
        float sunk = Sink * DEPTH;
        var body = Box with { Top = sunk };
        // The lip shrinks to the width of the outline as the button sinks. At height 92 the face
        // spans 2.5 to 82 when raised and 10.5 to 88.5 when pressed.
        var top = new SKRect(2.5f, sunk + 2.5f, Box.Right - 2.5f, Box.Bottom - (LipOf(Size.Y) * (1 - Sink) + 3.5f * Sink));
        if (IsHovered) inCanvas.StrokeBox(Box.Inset(-7), Radius + 6, Colors.Glow, 6);
        if (Sink < 1) inCanvas.FillBox(Box.Moved(0, DEPTH), Radius, Colors.Night.At(0.35f));
        inCanvas.FillBox(body, Radius, lip);
        inCanvas.StrokeBox(body, Radius, Colors.Ink, 5);
        inCanvas.FillBox(top, Radius - 3, face.Towards(Colors.Ink, 0.08f * Sink));
        if (Sink < 1)
        {
            // The streak keeps clear of the round corners and fades out with the press.
            float inset = 0.62f * Radius;
            var streak = SKRect.Create(inset, sunk + 9, Size.X - 2 * inset, MathF.Min(12, 0.12f * Size.Y));
            inCanvas.FillBox(streak, 6, Colors.White.At(0.5f * (1 - Sink)));
        }
        if (IsHovered) inCanvas.FillBox(top.Inset(0.5f), Radius - 3, Colors.White.At(0.16f));
    }
}
