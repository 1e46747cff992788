/*
 * Builds a square button whose parts all follow from its size, and paints its ground by grade. The
 * constructor lays out icon, moon, amount and the dark cover with the lock; later the properties
 * only switch or shift these. OnDraw passes selection and hovering to CellPaint, which paints
 * rings, shadow and body.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A cell in the colour of a grade, with the grade's moon and an amount, which its icon makes room for. What is added stands in its middle.</summary>
public class GradeCell : Button
{
    private readonly Label amount;
    private readonly Overlay shut;
    /// <summary>
    /// How far the icon moves up while there is an amount: 11.28 at the usual size of 188, nothing
    /// below 88.
    /// </summary>
    private readonly float raise;
    private readonly int grade;

    public GradeCell(int grade, float size = 188, string? icon = null, bool hasMoon = true)
    {
        Width = Height = size;
        float moonSize = size * 0.266f;
        var moon = new Image(Icons.Grade(grade), moonSize).At(5, 5);
        // At 100 or less the moon stays hidden, even if asked for.
        moon.IsActive = hasMoon && size > 100;
        // Takes its corner from CellPaint.RadiusOf, so the dark cover fits the body. Its draw
        // order of 2 puts it above the amount's 1.
        shut = new Panel(static box => new BoxPaint(box, CellPaint.RadiusOf(box), Colors.Night.At(0.58f))) { new Image(Icons.Lock, size * 0.42f) };
        (shut.IsActive, shut.DrawOrder) = (false, 2);
        bool isSmall = size < 88;
        raise = isSmall ? 0 : 0.06f * size;
        // Lettering grows in steps with the cell: 80 gets the small one at 22, 100 Tiny, 120
        // Small, 188 Button, and 210 or more Name.
        amount = new Label(isSmall ? Lettering.Small.At(22) with { OutlineWidth = 5 } : size < 110 ? Lettering.Tiny : size < 130 ? Lettering.Small : size < 210 ? Lettering.Button : Lettering.Name);
        // Small cells have the amount in the lower right corner, slightly over the edge; others
        // have it in the middle near the bottom.
        amount.Anchored(isSmall ? eAlign.End : eAlign.Center, eAlign.End, isSmall ? -3 : 0, isSmall ? 5 : -0.05f * size);
        amount.DrawOrder = 1;
        this.grade = grade;
        if (icon != null) Add(Icon = new Image(icon, size * (isSmall ? 0.72f : 0.62f)));
        Add(moon, amount, shut.Filling());
    }

    public Image? Icon { get; }

    public string Amount
    {
        get => amount.Text;
        set
        {
            amount.Text = value;
            // An empty text brings the icon back to the middle.
            if (Icon != null) Icon.Y = value.Length > 0 ? -raise : 0;
        }
    }

    /// <summary>A ring of gold and white round it.</summary>
    public bool IsSelected { get; set; }

    /// <summary>Not owned yet: dark, with a lock.</summary>
    public bool IsLocked
    {
        get => shut.IsActive;
        set => shut.IsActive = value;
    }

    protected override void OnDraw(Painter inPainter)
    {
        // A selected cell is ringed in any case, a hovered one only if a click does something.
        bool isRinged = IsSelected || State == eButtonState.Hovered && OnClick != null;
        new CellPaint(Size, grade, IsSelected, isRinged).DrawWith(inPainter);
    }

    private sealed record CellPaint(Vector2 Size, int Grade, bool IsSelected, bool IsRinged) : Paint(Size)
    {
        public static float RadiusOf(Vector2 inSize) => 4 + 0.16f * inSize.Y;

        protected override void Draw(SKCanvas inCanvas)
        {
            float radius = RadiusOf(Size);
            // Both rings lie outside the box and are painted first, so the body covers what
            // reaches inwards.
            if (IsRinged) inCanvas.StrokeBox(Box.Inset(-10), radius + 9, Colors.White, 5);
            if (IsSelected) inCanvas.StrokeBox(Box.Inset(-5), radius + 4, Colors.Gold, 7);
            inCanvas.FillBox(Box.Moved(0, 5), radius, Colors.Night.At(0.3f));
            inCanvas.FillBox(Box, radius, Shade.Grade(Grade));
            inCanvas.StrokeBox(Box, radius, Colors.Ink, 5);
            inCanvas.FillBox(Box.Inset(7), radius - 5, Colors.White.At(0.16f));
        }
    }
}
