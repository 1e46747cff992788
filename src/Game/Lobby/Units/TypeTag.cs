using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>What a unit or monster is good at, in the colour of its trade.</summary>
public sealed class TypeTag : Panel
{
    private static readonly SKColor[] colors =
        [Colors.Of(0x7A55E0), Colors.Of(0xC96A10), Colors.Of(0x2F9FEA), Colors.Of(0x9A3FC0), Colors.Of(0xE8573F), Colors.Of(0x1E8A5A)];

    public TypeTag(int type, float height = 50) : base(size => new BoxPaint(size, height / 2, colors[(Math.Max(1, type) - 1) % colors.Length], Colors.Ink, 4), new Sides(14, 0))
    {
        Height = height;
        Add(new Label(Texts.Of($"common_{24 + type}"), Lettering.Counter.At(height > 55 ? 36 : 30)));
    }
}
