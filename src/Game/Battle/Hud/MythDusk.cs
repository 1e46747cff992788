/*
 * Draws a dark band over the battlefield, with a rounded hole at each player slot that holds a
 * unit of myth grade or higher. The slots are read again on every draw. The holes are clipped out
 * of the canvas first, and the band is then painted through what is left.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Hud;

/// <summary>Dusk over the meadow, which leaves only those in the light who can wear items.</summary>
public sealed class MythDusk : ScreenBox
{
    private const float TOP = 330, HEIGHT = 650, EDGE = 70;
    private static readonly Vector2 stone = new(252, 196);

    public MythDusk() : base(eScreenPart.Whole) { }

    private static BattleManager Battle => BattleManager.Instance;

    protected override void OnDraw(Painter inPainter)
    {
        var canvas = inPainter.Canvas;
        canvas.Save();
        foreach (var place in Battle.PlayerSpawnSlotList)
        {
            if (Battle.Slot.GetPlayerSlotData(place.SlotId) is not { UnitGrade: >= UnitBase.MYTH_GRADE }) continue;
            // The hole is centred sideways on the stone, but 64 % of its height lies above the
            // point: about 125 of 196.
            var corner = Battle.Field.WorldToScreen(place.WorldPosition) - Bounds.Corner - new Vector2(stone.X / 2, 0.64f * stone.Y);
            using var light = new SKRoundRect(SKRect.Create(corner.X, corner.Y, stone.X, stone.Y), 60);
            canvas.ClipRoundRect(light, SKClipOperation.Difference, antialias: true);
        }
        // TOP counts from the top of the screen, so the box's own corner is taken off.
        inPainter.Push(Matrix3x2.CreateTranslation(0, TOP - Bounds.Corner.Y), 1);
        new Dusk(Size.X).DrawWith(inPainter);
        inPainter.Pop();
        canvas.Restore();
    }

    private sealed record Dusk(float Width) : Paint(new Vector2(Width, HEIGHT))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // Fades in down to 70, stays even to 580 and fades out at 650.
            var (none, dark) = (Colors.Night.At(0), Colors.Night.At(0.42f));
            inCanvas.FillBox(SKRect.Create(0, 0, Size.X, EDGE), 0, new Shade(none, dark));
            inCanvas.FillBox(SKRect.Create(0, EDGE, Size.X, HEIGHT - 2 * EDGE), 0, dark);
            inCanvas.FillBox(SKRect.Create(0, HEIGHT - EDGE, Size.X, EDGE), 0, new Shade(dark, none));
        }
    }
}
