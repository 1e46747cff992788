/*
 * Shows one prize of a pass ticket as a rounded cell with icon, count and state signs. Show is the
 * one entry for data: it sets the child widgets and replaces the Look record, which OnDraw paints
 * with the grade colour and, for a waiting prize, a bright frame. Punch only animates the tick, so
 * Show must have marked the prize as taken for it to be seen.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>One half of a ticket: a prize that is locked, waits or was punched out.</summary>
public sealed class PassPrize : Button
{
    /// <summary>
    /// Both the painted box and the children are placed from these two, so a change moves the whole
    /// cell together.
    /// </summary>
    private static readonly Vector2 corner = new(84, 28), cell = new(236, 124);

    private readonly Image icon = new(Icons.Gift, 96), tick = new(Icons.Check, 92), padlock = new(Icons.Lock, 62);
    private readonly Label count = new(Lettering.Name);
    private readonly Cover cover = new();
    private readonly Mark mark = new();
    private Look look = new(1, IsWaiting: false);

    public PassPrize()
    {
        (Width, Height) = (404, 180);
        Add(
            icon.At(corner.X + 16, corner.Y + 14), count.At(corner.X + 104, corner.Y + 24, 126, 76), cover.At(corner.X, corner.Y, cell.X, cell.Y),
            tick.At(corner.X + 72, corner.Y + 16), padlock.At(corner.X + 191, corner.Y - 17), mark.At(corner.X + 227, corner.Y - 21));
    }

    /// <summary>
    /// Taken wins over locked: a prize that is both gets the tick and the darker plum cover, but no
    /// padlock. A locked one that was not taken gets the padlock and the lighter cover.
    /// </summary>
    public void Show(eAssetType inAsset, int inCount, bool isWaiting, bool isTaken, bool isLocked)
    {
        (icon.Source, count.Text) = (AssetIcons.Of(inAsset), $"x{inCount:N0}");
        // From 1,000 on the separator makes the text longer, x999 against x1,000, while the label
        // stays 126 wide.
        count.Style = inCount < 1000 ? Lettering.Name : Lettering.Button;
        (tick.IsActive, mark.IsActive, padlock.IsActive) = (isTaken, isWaiting, isLocked && !isTaken);
        (cover.IsActive, cover.IsTaken) = (isTaken || isLocked, isTaken);
        look = new Look(AssetIcons.GradeOf(inAsset), isWaiting);
    }

    /// <summary>A hole is punched and the tick drops in.</summary>
    public void Punch()
    {
        tick.Over(0.16f).ScaleFrom(2.4f, Ease.Back).FadeIn();
    }

    protected override void OnDraw(Painter inPainter) => look.DrawWith(inPainter);

    /// <summary>Darkens what cannot be taken, but not the signs on it.</summary>
    private sealed class Cover : Widget
    {
        public bool IsTaken { get; set; }

        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 32, IsTaken ? Colors.Plum.At(0.66f) : Colors.Night.At(0.36f)).DrawWith(inPainter);
    }

    private sealed record Look(int Grade, bool IsWaiting) : Paint(new Vector2(404, 180))
    {
        /// <summary>
        /// The glow sets this: its centre is at y 28 + 62 = 90 and its radius is 130, so it reaches
        /// 40 beyond the top and the bottom of the 180 high widget.
        /// </summary>
        protected override float Overhang => 40;

        protected override void Draw(SKCanvas inCanvas)
        {
            var box = SKRect.Create(corner.X, corner.Y, cell.X, cell.Y);
            if (IsWaiting)
            {
                inCanvas.Glow(corner + cell / 2, 130, Colors.Of(0xFFE27A).At(0.9f));
                // A negative inset widens the box, here from x 84–320 to 70–334. The frame is
                // filled whole and the cell painted over its middle afterwards.
                inCanvas.FillBox(box.Inset(-14), 42, Colors.Of(0xFFE14A));
                inCanvas.StrokeBox(box.Inset(-14), 42, Colors.Ink, 5);
                inCanvas.StrokeBox(box.Inset(-7), 36, Colors.White, 5);
            }
            inCanvas.FillBox(box, 32, Shade.Grade(Grade));
            inCanvas.StrokeBox(box, 32, Colors.Ink, 5);
            inCanvas.FillBox(box.Inset(7), 26, Colors.White.At(0.16f));
        }
    }
}
