using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A balloon, with what is put into it painted on its skin.</summary>
public sealed class Balloon : Overlay
{
    private static readonly Shade[] skins =
        [Shade.Of(0x8AF0B8, 0x2BA878), Shade.Of(0xFF9CB4, 0xE8446E), Shade.Of(0xFFE27A, 0xF0952E), Shade.Of(0x8FE8FF, 0x2F8FE0), Shade.Of(0xB79BFF, 0x6F4BD0)];

    private readonly int skin;
    private readonly float radius;

    /// <param name="skin">They come in five colours, over and over.</param>
    public Balloon(int skin, float radius) : base(new Sides(0, 0, 0, 0.5f * radius))
    {
        (this.skin, this.radius) = (skin % skins.Length, radius);
        (Width, Height) = (2 * radius, 2.4f * radius);
    }

    protected override void OnDraw(Painter inPainter) => new Skin(Size, skin, radius).DrawWith(inPainter);

    private sealed record Skin(Vector2 Size, int Colour, float Radius) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // Its outline is written for a balloon of radius 1.
            inCanvas.Translate(Radius, 0);
            inCanvas.Scale(Radius);
            float thick = MathF.Max(4 / Radius, 0.065f);
            inCanvas.FillPath("M0 2.16l-.14 .2h.28Z", skins[Colour].Bottom, Colors.Ink, thick);
            inCanvas.FillPath("M0 0C1.12 0 1.16 1.5 0 2.2C-1.16 1.5-1.12 0 0 0Z", skins[Colour], Colors.Ink, thick);
            inCanvas.StrokePath("M-.62 .9C-.62 .5-.36 .26-.1 .2", Colors.White.At(0.65f), 0.13f);
        }
    }
}
