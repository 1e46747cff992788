using SkiaSharp;

namespace Fair.Engine;

/// <summary>Small pictures side by side in one image, for a <see cref="SheetBatch"/>.</summary>
public sealed class PictureSheet(IReadOnlyList<string> inPictures)
{
    private const int CELL = 128;
    private const int COLUMNS = 8;

    /// <summary>Made when it is first drawn from.</summary>
    public Lazy<SKImage> Image { get; } = new(() => Make(inPictures));

    /// <summary>Where the picture of this number lies; a clear margin keeps its neighbours out.</summary>
    public static SKRect RoomOf(int inNumber) => SKRect.Create(inNumber % COLUMNS * CELL + 2, inNumber / COLUMNS * CELL + 2, CELL - 4, CELL - 4);

    private static SKImage Make(IReadOnlyList<string> inPictures)
    {
        int rows = (inPictures.Count + COLUMNS - 1) / COLUMNS;
        using var surface = SKSurface.Create(new SKImageInfo(CELL * COLUMNS, CELL * rows, SKColorType.Bgra8888, SKAlphaType.Premul));
        for (int i = 0; i < inPictures.Count; i++)
        {
            var (room, drawing) = (RoomOf(i), Pictures.Get(inPictures[i]).Drawing);
            surface.Canvas.Save();
            surface.Canvas.ClipRect(room);
            surface.Canvas.Translate(room.Left, room.Top);
            surface.Canvas.Scale(room.Width / drawing.Bounds.Width, room.Height / drawing.Bounds.Height);
            surface.Canvas.Translate(-drawing.Bounds.Left, -drawing.Bounds.Top);
            drawing.Draw(surface.Canvas);
            surface.Canvas.Restore();
        }
        return surface.Snapshot();
    }
}
