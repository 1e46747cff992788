using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>Rim, glass and spokes of the wheel; the lamps on the rim are lit by turns.</summary>
/// <param name="Panes">The grade of each pane as a digit, clockwise from the top.</param>
internal sealed record WheelPaint(string Panes, bool IsOddLit) : Paint(new Vector2(2 * REACH))
{
    /// <summary>From the hub to the joints of the cars.</summary>
    public const float REACH = 488;

    private const float RIM = 396, GLASS = 346, LAMPS = 372;
    private const int LAMP_COUNT = 32;

    private static readonly Shade brass = Shade.Of(0xFFE98A, 0xD9781F);

    private static readonly Shade[] glass =
    [
        Shade.Of(0xFFF9EC, 0xCFC3EE), Shade.Of(0xFFF9EC, 0xCFC3EE), Shade.Of(0x8BEBFF, 0x1E9AD6), Shade.Of(0xD79BFF, 0x7A3CC8), Shade.Of(0xFFF0A0, 0xF59A1E), Shade.Of(0xFF9CA8, 0xD93A5C),
    ];

    /// <summary>The outline of a pane that stands at the top, seen from the hub.</summary>
    public static string Pane(int inCount)
    {
        var corner = Way(180f / inCount, GLASS);
        return FormattableString.Invariant($"M0 0L{-corner.X} {corner.Y}A{GLASS} {GLASS} 0 0 1 {corner.X} {corner.Y}Z");
    }

    /// <summary>A place at an angle, clockwise from the top.</summary>
    public static Vector2 Way(float inDegrees, float inDistance) =>
        new Vector2(MathF.Sin(inDegrees * MathF.PI / 180), -MathF.Cos(inDegrees * MathF.PI / 180)) * inDistance;

    protected override void Draw(SKCanvas inCanvas)
    {
        inCanvas.Translate(REACH, REACH);
        foreach (var (color, width) in ((SKColor, float)[])[(Colors.Ink, 22), (Colors.Of(0xFFC24A), 11)])
            for (int i = 0; i < Panes.Length; i++)
            {
                float angle = 360f / Panes.Length * (i + 0.5f);
                var (from, to) = (Way(angle, RIM - 4), Way(angle, REACH));
                inCanvas.StrokePath(FormattableString.Invariant($"M{from.X} {from.Y}L{to.X} {to.Y}"), color, width);
            }
        inCanvas.FillCircle(Vector2.Zero, RIM, brass);
        inCanvas.StrokeCircle(Vector2.Zero, RIM, Colors.Ink, 8);
        inCanvas.FillCircle(Vector2.Zero, 350, Colors.Ink);
        DrawGlass(inCanvas);
        for (int i = 0; i < LAMP_COUNT; i++)
        {
            var place = Way(360f / LAMP_COUNT * i, LAMPS);
            bool isLit = i % 2 == (IsOddLit ? 1 : 0);
            if (isLit) inCanvas.Glow(place, 34, Colors.Of(0xFFF0A8).At(0.8f));
            inCanvas.FillCircle(place, 11, Colors.Of(isLit ? 0xFFFBE0u : 0xE0872Au));
            inCanvas.StrokeCircle(place, 11, Colors.Ink, 4);
        }
    }

    private void DrawGlass(SKCanvas inCanvas)
    {
        string pane = Pane(Panes.Length);
        float half = 180f / Panes.Length;
        var (far, near) = (Way(half - 1.5f, 338), Way(half - 2.5f, 300));
        string shine = FormattableString.Invariant(
            $"M{-far.X} {far.Y}A338 338 0 0 1 {far.X} {far.Y}L{near.X} {near.Y}A300 300 0 0 0 {-near.X} {near.Y}Z");
        for (int i = 0; i < Panes.Length; i++)
        {
            inCanvas.Save();
            inCanvas.RotateDegrees(2 * half * i);
            inCanvas.FillPath(pane, glass[Math.Clamp(Panes[i] - '0', 0, glass.Length - 1)], Colors.Ink, 6);
            inCanvas.FillPath(shine, Colors.White.At(0.28f));
            inCanvas.Restore();
        }
    }
}
