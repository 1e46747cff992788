/*
 * Collects particles in three parallel arrays, where one index describes one particle, and hands
 * them to the canvas in a single atlas call. A full batch draws itself before it takes the next
 * particle. The caller ends with Draw, or the remainder stays for a later one.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Gathers particles and draws them together.</summary>
internal sealed class ParticleBatch(SKBlendMode inBlend)
{
    private const int SIZE = 256;

    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly SKRect[] rooms = new SKRect[SIZE];
    private readonly SKRotationScaleMatrix[] places = new SKRotationScaleMatrix[SIZE];
    private readonly SKColor[] colors = new SKColor[SIZE];
    private readonly SKPaint paint = new() { BlendMode = inBlend };
    private int count;

    public void Add(Painter inPainter, eParticleShape inShape, Vector2 inPlace, float inSize, float inTurn, SKColor inColor)
    {
        if (count == SIZE) Draw(inPainter);
        var room = ParticleAtlas.RoomOf(inShape);
        rooms[count] = room;
        // The scale is measured against the room's 60 pixels, so a size of 30 gives 0.5. The
        // anchor is the middle of the room, so particles turn round their centre.
        places[count] = SKRotationScaleMatrix.Create(inSize / room.Width, inTurn, inPlace.X, inPlace.Y, room.Width / 2, room.Height / 2);
        colors[count++] = inColor;
    }

    public void Draw(Painter inPainter)
    {
        if (count == 0) return;
        // DrawAtlas gets the whole arrays, so places left from a fuller batch would otherwise be
        // drawn again.
        Array.Clear(places, count, SIZE - count); // the rest of the batch has no size
        paint.Color = SKColors.White.WithAlpha((byte)(inPainter.Alpha * 255));
        inPainter.Canvas.DrawAtlas(ParticleAtlas.Image, rooms, places, colors, SKBlendMode.Modulate, smooth, paint);
        count = 0;
    }
}
