using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>All that happens to one part during a clip; what is not said stays at rest.</summary>
public sealed class PartMoves
{
    public Curve? Place { get; init; }

    public Curve? Turn { get; init; }

    public Curve? Scale { get; init; }

    public Curve? Alpha { get; init; }

    /// <summary>Colours as in <see cref="Tone"/>: red, green, blue and cover, each up to 1.</summary>
    public Curve? Tint { get; init; }

    public Curve? Wash { get; init; }

    public Curve? Shine { get; init; }

    public (float Time, string Picture)[] Pictures { get; init; } = [];

    public PartPose At(float inTime)
    {
        var place = Place?.At(inTime) ?? Vector4.Zero;
        var scale = Scale?.At(inTime) ?? Vector4.One;
        return new PartPose(
            new Vector2(place.X, place.Y),
            Turn?.At(inTime).X ?? 0,
            new Vector2(scale.X, scale.Y),
            Alpha?.At(inTime).X ?? 1,
            new Tone(ColorAt(Tint, inTime), ColorAt(Wash, inTime), Shine: ColorAt(Shine, inTime)),
            PictureAt(inTime));
    }

    /// <summary>In sixteen steps of cover: each colour in use needs a filter of its own.</summary>
    private static SKColor? ColorAt(Curve? inCurve, float inTime)
    {
        if (inCurve == null) return null;
        var bytes = Vector4.Clamp(inCurve.At(inTime), Vector4.Zero, Vector4.One) * 255;
        return bytes.W < 16 ? null : new SKColor((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z, (byte)((int)bytes.W / 16 * 17));
    }

    private string? PictureAt(float inTime)
    {
        string? picture = null;
        foreach (var (time, name) in Pictures)
            if (time <= inTime) picture = name;
        return picture is { Length: > 0 } ? picture : null;
    }
}
