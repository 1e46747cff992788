using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>A picture by its name, like "icons/coin". Without a size it takes the drawing's own.</summary>
public class Image : Widget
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

    protected override Vector2 MeasureContent(Vector2 inRoom) => picture.Size;

    protected override void OnDraw(Painter inPainter) => inPainter.DrawPicture(picture, picture.FitInto(SKRect.Create(Size.X, Size.Y)));
}
