/*
 * Draws a sign for each active slot whose mark asks for one, and keeps no state of its own between
 * drawings. OnDraw reads the mark from the slot, moves to the place that belongs to it and lets a
 * Sign paint itself about that point. Free and Chosen get no sign, since StonePaint already shows
 * them.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>The small round signs of the stones, in front of everybody who stands there.</summary>
public sealed class StoneSigns(BattleManager inBattle) : Upright("StoneSigns")
{
    /// <summary>A crown stands beside its myth: any lower, it would sit on a head of the next row.</summary>
    private static readonly Vector2 beside = new(1.05f, 0), corner = new(1.0f, -0.45f), edge = new(0, -0.54f);

    protected override void OnDraw(Painter inPainter)
    {
        foreach (var slot in inBattle.PlayerSpawnSlotList)
        {
            if (!slot.IsActive || slot.Mark is not (eStoneMark.Myth or eStoneMark.Merge or eStoneMark.Exchange)) continue;
            // Only Exchange can reach the last case, because the check above lets just three marks
            // through.
            var place = slot.Mark switch { eStoneMark.Myth => beside, eStoneMark.Merge => corner, _ => edge };
            inPainter.Push(Matrix3x2.CreateTranslation(ToInside(slot.WorldPosition + place)), 1);
            new Sign(slot.Mark).DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private sealed record Sign(eStoneMark Mark) : Paint(new Vector2(1))
    {
        /// <summary>
        /// The nominal size is only 1, so the overhang must hold the whole sign: the larger circle
        /// reaches 32 plus half its stroke, 34 in all.
        /// </summary>
        protected override float Overhang => 40;

        protected override void Draw(SKCanvas inCanvas)
        {
            if (Mark == eStoneMark.Myth)
            {
                DrawIcon(inCanvas, Icons.Crown, 60);
                return;
            }
            bool isMerge = Mark == eStoneMark.Merge;
            inCanvas.FillCircle(Vector2.Zero, isMerge ? 27 : 32, isMerge ? Shade.Mint : Shade.Sky);
            inCanvas.StrokeCircle(Vector2.Zero, isMerge ? 27 : 32, Colors.Ink, 4);
            if (isMerge)
            {
                inCanvas.FillPath("M0-15 14 0H6V13H-6V0H-14Z", Colors.White, Colors.Ink, 3);
                return;
            }
            DrawIcon(inCanvas, Icons.Swap, 44);
        }

        /// <summary>
        /// Moves before it scales, so the shift is in sign units. The canvas stays changed
        /// afterwards, so this has to be the last thing drawn.
        /// </summary>
        private static void DrawIcon(SKCanvas inCanvas, string inIcon, float inSize)
        {
            var picture = Pictures.Get(inIcon);
            inCanvas.Translate(-inSize / 2, -inSize / 2);
            inCanvas.Scale(inSize / picture.Size.X);
            picture.Drawing.Draw(inCanvas);
        }
    }
}
