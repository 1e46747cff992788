using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Gathers many small pictures of one sheet and draws them together.</summary>
/// <param name="inMipmaps">For small sheets without sizes of their own. Those of a large one would be made anew in each frame.</param>
public sealed class SheetBatch(Lazy<SKImage> inSheet, SKMipmapMode inMipmaps = SKMipmapMode.None)
{
    private const int SIZE = 256;

    /// <summary>Where the rest of a batch lies: out of sight is left out at once, while drawing something without size takes its time.</summary>
    private static readonly SKRotationScaleMatrix away = new(1, 0, -1e6f, -1e6f);

    private readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, inMipmaps);
    private readonly SKRect[] rooms = new SKRect[SIZE];
    private readonly SKRotationScaleMatrix[] places = new SKRotationScaleMatrix[SIZE];
    private readonly SKColor[] colors = new SKColor[SIZE];
    private readonly SKPaint paint = new();
    private int count;

    /// <summary>White parts of the picture take the colour. The place is its middle, the size its width, the turn in radians.</summary>
    public void Add(Painter inPainter, SKRect inRoom, Vector2 inPlace, float inSize, float inTurn, SKColor inColor)
    {
        if (count == SIZE) Draw(inPainter);
        rooms[count] = inRoom;
        places[count] = SKRotationScaleMatrix.Create(inSize / inRoom.Width, inTurn, inPlace.X, inPlace.Y, inRoom.Width / 2, inRoom.Height / 2);
        colors[count++] = inColor;
    }

    public void Draw(Painter inPainter)
    {
        if (count == 0) return;
        Array.Fill(places, away, count, SIZE - count);
        paint.Color = SKColors.White.WithAlpha((byte)(inPainter.Alpha * 255));
        inPainter.Canvas.DrawAtlas(inSheet.Value, rooms, places, colors, SKBlendMode.Modulate, smooth, paint);
        count = 0;
    }
}
