using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Fair.Game.Battle.Effects;

/// <summary>What looks paint with: shapes and bands around the place of one effect, at one moment of its life.</summary>
public sealed class EffectBrush(bool isGround)
{
    private const float FADE_SECONDS = 0.25f;

    private static readonly PictureSheet sheet = new([.. Enum.GetNames<eEffectShape>().Select(name => "effects/" + name.ToLowerInvariant())]);

    private readonly SheetBatch shapes = new(sheet.Image);
    private readonly StripBatch bands = new();
    private readonly List<Vector2> band = [];
    private Painter painter = null!;
    private Vector2 place;
    private float shapeScale, pixelScale;

    /// <summary>It paints what lies on the ground, below the units; else what is over them.</summary>
    public bool IsGround { get; } = isGround;

    /// <summary>In seconds.</summary>
    public float Age { get; private set; }

    /// <summary>How long it lasts in all; endless for what stays.</summary>
    public float Length { get; private set; }

    /// <summary>How far distances are stretched; shapes grow less.</summary>
    public float Scale { get; private set; }

    /// <summary>The way it faces, in radians of the drawing.</summary>
    public float Turn { get; private set; }

    /// <summary>Of something that lasts: it comes and goes softly.</summary>
    public float Presence => Math.Clamp(Math.Min(Age, Length - Age) / FADE_SECONDS, 0, 1);

    /// <summary>The places of a beam, seen from its own.</summary>
    public List<Vector2> Line { get; } = [];

    private int Seed { get; set; }

    /// <summary>Paints all shapes, which takes longer than a frame: while a loading page covers the fight.</summary>
    public static void Prepare() => _ = sheet.Image.Value;

    /// <param name="inPlace">On the field.</param>
    /// <param name="inRotation">On the field, in degrees.</param>
    public void Start(Vector2 inPlace, float inScale, float inRotation, float inAge, float inLength, int inSeed)
    {
        place = ToDrawing(inPlace);
        (Scale, shapeScale, Turn) = (inScale, MathF.Sqrt(inScale), -inRotation * (MathF.PI / 180));
        (Age, Length, Seed) = (inAge, inLength, inSeed);
        Line.Clear();
    }

    /// <summary>Shifts all that follows, downwards.</summary>
    public void Move(float inDown) => place.Y += inDown;

    /// <summary>From the measures of the field to those of drawings.</summary>
    public static Vector2 ToDrawing(Vector2 inField) => new Vector2(inField.X, -inField.Y) * Upright.PIXELS_PER_UNIT;

    /// <summary>From 0 to 1, the same for the same effect, number and purpose.</summary>
    public float Random(int inNumber, int inPurpose = 0)
    {
        uint hash = (uint)(Seed * 374761393 + inNumber * 668265263 + inPurpose * 974634777);
        hash = (hash ^ (hash >> 15)) * 2246822519;
        hash = (hash ^ (hash >> 13)) * 3266489917;
        return (hash >> 16) / 65536f;
    }

    /// <summary>A shape beside the effect's place; distances follow its scale.</summary>
    public void Shape(eEffectShape inShape, Vector2 inBeside, float inSize, SKColor inColor, float inTurn = 0)
    {
        if (inSize <= 0 || inColor.Alpha == 0) return;
        shapes.Add(painter, RoomOf(inShape, inSize * shapeScale), place + inBeside * Scale, inSize * shapeScale, inTurn, inColor);
    }

    /// <summary>A soft patch, flat on the ground, as large as the effect reaches.</summary>
    public void Patch(float inWidth, SKColor inColor)
    {
        var room = RoomOf(eEffectShape.Pool, inWidth * Scale);
        room.Inflate(0, -room.Height / 4); // above and below it the drawing is empty
        shapes.Add(painter, room, place, inWidth * Scale, 0, inColor);
    }

    public void Band(ReadOnlySpan<Vector2> inBeside, float inWidth, SKColor inColor, bool isTapered = false)
    {
        if (inWidth <= 0 || inColor.Alpha == 0) return;
        band.Clear();
        foreach (var beside in inBeside) band.Add(place + beside * Scale);
        bands.Add(painter, CollectionsMarshal.AsSpan(band), inWidth * shapeScale, inColor, isTapered);
    }

    private SKRect RoomOf(eEffectShape inShape, float inSize) => sheet.RoomOf((int)inShape, inSize * pixelScale);

    internal void Begin(Painter inPainter) => (painter, pixelScale) = (inPainter, MathF.Sqrt(MathF.Abs(inPainter.Matrix.GetDeterminant())));

    /// <summary>On the ground rims lie over what they hold; above, shapes lie over their trails.</summary>
    internal void End()
    {
        if (IsGround) shapes.Draw(painter);
        bands.Draw(painter);
        shapes.Draw(painter);
    }
}
