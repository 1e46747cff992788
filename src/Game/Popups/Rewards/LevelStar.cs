/*
 * Draws a large star with a number on it and can turn that number into another. Text sets the
 * number at once, while TurnTo changes it at the moment when it has shrunk to nothing.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>A large star, or the moon, that carries a number.</summary>
public sealed class LevelStar : Widget
{
    private readonly Label number = new(new TextStyle(170, Colors.White, Outline: Colors.Ink, OutlineWidth: 30));

    public LevelStar()
    {
        (Width, Height) = (840, 800);
        Add(number.Anchored(eAlign.Center, eAlign.Start, 0, 342));
    }

    public string Text
    {
        set => number.Text = value;
    }

    /// <summary>The old number spins out, the new one lands.</summary>
    public void TurnTo(string inText) => number.Over(Motion.Normal).ScaleTo(0, Ease.In).TurnTo(180, Ease.In).Then(() =>
    {
        (number.Text, number.Rotation) = (inText, 0);
        // The scale is still 0 here and the rotation is back at 0, so the new number grows upright
        // out of nothing.
        number.Over(Motion.Slow).ScaleTo(1, Ease.Back);
        this.Over(Motion.Quick).ScaleTo(1.07f, Ease.Out).Then(Motion.Normal).ScaleTo(1, Ease.Back);
    });

    protected override void OnDraw(Painter inPainter) => new Star(Size).DrawWith(inPainter);

    private sealed record Star(Vector2 Size) : Paint(Size)
    {
        /// <summary>
        /// The points are fixed for a widget of 840 by 800 and do not follow Size; a new size needs
        /// a new path.
        /// </summary>
        private const string SHAPE = "M420 44L567 242L800 320L658 521L655 768L420 694L185 768L182 521L40 320L273 242Z";

        /// <summary>
        /// The shadow reaches beyond the widget: 768 + 20 + 30 = 818 against a height of 800.
        /// </summary>
        protected override float Overhang => 40;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.Save();
            inCanvas.Translate(0, 20);
            inCanvas.StrokePath(SHAPE, Colors.Night.At(0.4f), 60);
            inCanvas.Restore();
            inCanvas.StrokePath(SHAPE, Colors.Ink, 76);
            inCanvas.StrokePath(SHAPE, Colors.Of(0x7FDB6A), 56);
            inCanvas.FillPath(SHAPE, Shade.Of(0xC8F58C, 0x3BAA5C));
            // The fill has covered the inner half of the green stroke, so it is drawn once more.
            // Of the ink, 10 stay visible outside: (76 - 56) / 2.
            inCanvas.StrokePath(SHAPE, Colors.Of(0x7FDB6A), 56);
            inCanvas.FillCircle(new Vector2(420, 458), 186, Shade.Of(0xFFFBE6, 0xFFD772));
            inCanvas.StrokeCircle(new Vector2(420, 458), 186, Colors.Ink, 5);
        }
    }
}
