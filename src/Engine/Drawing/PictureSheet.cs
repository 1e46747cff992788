using SkiaSharp;

namespace Fair.Engine;

/// <summary>Small pictures side by side in one image, each in three sizes, for a <see cref="SheetBatch"/>.</summary>
public sealed class PictureSheet(IReadOnlyList<string> inPictures)
{
    private const int CELL = 128;
    private const int COLUMNS = 8;
    private const int MARGIN = 2; // keeps the neighbours out

    private readonly int rows = (inPictures.Count + COLUMNS - 1) / COLUMNS;

    private Lazy<SKImage>? image;

    /// <summary>Made when it is first drawn from.</summary>
    public Lazy<SKImage> Image => image ??= new(Make);

    /// <summary>Where the picture of this number lies in the size that suits so many pixels.</summary>
    public SKRect RoomOf(int inNumber, float inPixels)
    {
        int cell = inPixels > CELL / 2 ? CELL : inPixels > CELL / 4 ? CELL / 2 : CELL / 4;
        int left = cell == CELL ? 0 : cell == CELL / 2 ? CELL * COLUMNS : CELL * COLUMNS * 3 / 2;
        return SKRect.Create(left + inNumber % COLUMNS * cell + MARGIN, inNumber / COLUMNS * cell + MARGIN, cell - 2 * MARGIN, cell - 2 * MARGIN);
    }

    private SKImage Make()
    {
        using var surface = SKSurface.Create(new SKImageInfo(CELL * COLUMNS * 7 / 4, CELL * rows, SKColorType.Bgra8888, SKAlphaType.Premul));
        for (int i = 0; i < inPictures.Count; i++)
            for (int size = CELL; size >= CELL / 4; size /= 2) Draw(surface.Canvas, Pictures.Get(inPictures[i]).Drawing, RoomOf(i, size));
        return surface.Snapshot();
    }

    private static void Draw(SKCanvas inCanvas, SvgDrawing inDrawing, SKRect inRoom)
    {
        inCanvas.Save();
        inCanvas.ClipRect(inRoom);
        inCanvas.Translate(inRoom.Left, inRoom.Top);
        inCanvas.Scale(inRoom.Width / inDrawing.Bounds.Width, inRoom.Height / inDrawing.Bounds.Height);
        inCanvas.Translate(-inDrawing.Bounds.Left, -inDrawing.Bounds.Top);
        inDrawing.Draw(inCanvas);
        inCanvas.Restore();
    }
}
