/*
 * Draws a round frame that looks different with and without a portrait, and a ring round it while
 * hovered. Setting a figure loads its picture and hides the number; setting null drops the picture
 * and brings the number back, so the two take turns. The gear row is independent of this: clearing
 * the figure leaves its badges in place.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A round place for a figure's portrait with its gear below, or an empty one with its number.</summary>
public sealed class RoundSlot : Button
{
    private readonly Label number;
    private readonly Row gear;
    private Picture? portrait;

    public RoundSlot(string number = "", float size = 104)
    {
        Width = Height = size;
        Add(this.number = new Label(number, Lettering.Number.At(size * 0.46f).In(Colors.Of(0x8C6FCB))));
        Add(gear = new Row(gap: -1).Anchored(eAlign.Center, eAlign.End, 0, 13));
    }

    /// <summary>Whose portrait it shows; none leaves the number.</summary>
    public string? Figure
    {
        set
        {
            portrait = value == null ? null : Engine.Figure.AtRest(value);
            number.IsActive = value == null;
        }
    }

    /// <summary>Icons of what the figure carries.</summary>
    public IEnumerable<string> Gear
    {
        set
        {
            // The new icons replace the old ones instead of joining them; an empty sequence leaves
            // no badges.
            gear.Clear();
            foreach (string icon in value) gear.Add(new GearBadge(icon));
        }
    }

    protected override void OnDraw(Painter inPainter)
    {
        new Frame(Size, portrait != null, State == eButtonState.Hovered).DrawWith(inPainter);
        // At 104 the window's radius is 41.6, just within the frame's inner circle of 42.
        if (portrait != null) new PortraitPaint(portrait, Size, Size.X * 0.4f).DrawWith(inPainter);
    }

    private sealed class GearBadge : Widget
    {
        public GearBadge(string icon)
        {
            Width = Height = 34;
            Add(new Image(icon, 25));
        }

        /// <summary>
        /// A corner of 17 is half of 34, which makes the box a circle.
        /// </summary>
        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 17, Colors.Cream, Colors.Ink, 3.5f).DrawWith(inPainter);
    }

    private sealed record Frame(Vector2 Size, bool IsTaken, bool IsHovered) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            float radius = Size.X / 2, inner = radius - 10;
            // Painted from back to front: the hover ring lies 6 outside the rim, then come the
            // shadow, moved 5 down, the rim and the inner disc over its middle.
            if (IsHovered) inCanvas.StrokeCircle(Size / 2, radius + 6, Colors.Glow, 5);
            inCanvas.FillCircle(Size / 2 + new Vector2(0, 5), radius, Colors.Night.At(0.4f));
            inCanvas.FillCircle(Size / 2, radius, IsTaken ? Shade.Brass : Colors.Plum);
            inCanvas.StrokeCircle(Size / 2, radius, Colors.Ink, 5);
            inCanvas.FillCircle(Size / 2, inner, IsTaken ? Shade.Portrait : Colors.Dusk);
            // A taken slot gets a solid inner ring and is done; an empty one goes on to a dashed
            // ring at the same radius.
            if (IsTaken)
            {
                inCanvas.StrokeCircle(Size / 2, inner, Colors.Ink, 3);
                return;
            }
            using var dashes = SKPathEffect.CreateDash([9, 9], 0);
            using var rim = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 3, Color = Colors.Lilac, PathEffect = dashes };
            inCanvas.DrawCircle(radius, radius, inner, rim);
        }
    }
}
