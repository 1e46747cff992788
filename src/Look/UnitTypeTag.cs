using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>What a unit is good at, from 1, shooter, to 6, guard.</summary>
public sealed class UnitTypeTag : Panel
{
    private const int FIRST_TEXT = 25, LAST = 6;

    private static readonly SKColor[] colors =
        [Colors.Of(0x2F9FEA), Colors.Of(0xE8792E), Colors.Of(0x2DBE72), Colors.Of(0x7A55E0), Colors.Of(0xE8425A), Colors.Of(0x6E83A8)];

    /// <param name="height">From 60 on its words grow with it.</param>
    public UnitTypeTag(int type, float height = 50) : base(size => new BoxPaint(size, size.Y / 2, colors[Math.Clamp(type, 1, LAST) - 1], Colors.Ink, 4), new Sides(26, 0))
    {
        Height = height;
        if (type is >= 1 and <= LAST) Add(new Label(Texts.Of($"common_{FIRST_TEXT - 1 + type}"), Lettering.Counter.At(height < 60 ? 26 : 36)));
    }
}
