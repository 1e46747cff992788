using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>A vector drawing by the name of its file, sharp at any size.</summary>
public sealed class Picture
{
    private const string ONCE = "once";

    internal Picture(string inName, SvgDrawing inDrawing, bool isPlaceholder = false) =>
        (Name, Drawing, IsPlaceholder) = (inName, inDrawing, isPlaceholder);

    public string Name { get; }

    public SvgDrawing Drawing { get; }

    /// <summary>Its own measures.</summary>
    public Vector2 Size => new(Drawing.Bounds.Width, Drawing.Bounds.Height);

    /// <summary>The same without what there is only once, like the moon: it goes on with this beside the screen.</summary>
    public Picture Aside => field ??= Drawing.Find(ONCE) == null ? this : new Picture(Name, Drawing.Without(ONCE));

    /// <summary>The file was missing or broken.</summary>
    public bool IsPlaceholder { get; }

    public override string ToString() => Name;

    /// <summary>The largest frame of the picture's shape in the middle of a room.</summary>
    public SKRect FitInto(SKRect inRoom)
    {
        float scale = Math.Min(inRoom.Width / Size.X, inRoom.Height / Size.Y);
        float width = Size.X * scale, height = Size.Y * scale;
        return SKRect.Create(inRoom.MidX - width / 2, inRoom.MidY - height / 2, width, height);
    }
}
