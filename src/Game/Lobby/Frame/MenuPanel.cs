/*
 * Paints the menu's panel with a beak at its top right. The wider top padding keeps the content
 * clear of the beak.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A plum panel that hangs at the menu button by its beak.</summary>
public sealed class MenuPanel() : Overlay(new Sides(24, 46, 24, 24))
{
    protected override void OnDraw(Painter inPainter) => new Plum(Size).DrawWith(inPainter);

    private sealed record Plum(Vector2 Size) : Paint(Size)
    {
        private const float BEAK = 22;

        protected override void Draw(SKCanvas inCanvas)
        {
            var box = Box with { Top = BEAK };
            // Starts at y 26, rises to a tip at y 2 and is 64 wide. Invariant formatting keeps a
            // decimal comma out of the path.
            string beak = FormattableString.Invariant($"M{Size.X - 74} {BEAK + 4}l32-{BEAK + 2} 32 {BEAK + 2}");
            inCanvas.FillBox(box.Moved(0, 10), 48, Colors.Night.At(0.4f));
            inCanvas.FillPath(beak, Shade.Panel.Top, Colors.Ink, 6);
            inCanvas.FillBox(box, 48, Shade.Panel);
            inCanvas.StrokeBox(box, 48, Colors.Ink, 6);
            inCanvas.StrokeBox(box.Inset(8), 41, Colors.PlumRim.At(0.45f), 4);
            // Filled once more to cover the box's outline between beak and panel.
            inCanvas.FillPath(beak, Shade.Panel.Top);
        }
    }
}
