using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>A picture by its name, like "icons/coin". Without a size it takes the drawing's own.</summary>
public class Image : Widget, IFilled
{
    private Picture picture;

    public Image(string name, float? size = null)
    {
        picture = Pictures.Get(name);
        (Width, Height) = (size, size);
    }

    public string Source
    {
        get => picture.Name;
        set
        {
            if (picture.Name == value) return;
            picture = Pictures.Get(value);
            InvalidateLayout();
        }
    }

    /// <summary>Multiplies its colours.</summary>
    public SKColor? Tint { get; set; }

    public bool IsGrey { get; set; }

    /// <summary>The part of the picture, in its own measures, that stretches while the corners keep their shape.</summary>
    public SKRect? Middle { get; set; }

    /// <summary>How much of it shows, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    public eFillWay FillWay { get; set; }

    protected override Vector2 MeasureContent(Vector2 inRoom) => picture.Size;

    protected override void OnDraw(Painter inPainter)
    {
        if (Fill <= 0) return;
        var room = SKRect.Create(Size.X, Size.Y);
        if (Fill < 1)
        {
            inPainter.Canvas.Save();
            Clip(inPainter.Canvas, room);
        }
        var tone = new Tone(Tint, IsGrey: IsGrey);
        if (Middle is { } middle) inPainter.DrawSliced(picture, middle, room, tone);
        else inPainter.DrawPicture(picture, picture.FitInto(room), tone);
        if (Fill < 1) inPainter.Canvas.Restore();
    }

    private void Clip(SKCanvas inCanvas, SKRect inRoom)
    {
        switch (FillWay)
        {
            case eFillWay.FromLeft:
                inCanvas.ClipRect(inRoom with { Right = inRoom.Width * Fill });
                break;
            case eFillWay.FromBottom:
                inCanvas.ClipRect(inRoom with { Top = inRoom.Height * (1 - Fill) });
                break;
            case eFillWay.Clockwise:
                using (var path = new SKPathBuilder())
                {
                    float reach = inRoom.Width + inRoom.Height;
                    path.MoveTo(inRoom.MidX, inRoom.MidY);
                    path.ArcTo(SKRect.Create(inRoom.MidX - reach, inRoom.MidY - reach, 2 * reach, 2 * reach), -90, 360 * Fill, false);
                    path.Close();
                    using var pie = path.Detach();
                    inCanvas.ClipPath(pie, antialias: true);
                }
                break;
        }
    }
}
