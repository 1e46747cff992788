using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Startup;

/// <summary>The evening before the fair is there. Its moon ends exactly where that of the fair stands.</summary>
internal sealed class MoonSky : ScreenBox
{
    private const float SIZE = 750, DEPTH = 620;
    private static readonly Vector2 place = new(221, 55);

    private readonly Picture moon = Pictures.Get("scenery/moon");

    public MoonSky() : base(eScreenPart.Whole) { }

    /// <summary>From 0, below the hills, to 1.</summary>
    public float Rise { get; set; } = 1;

    protected override void OnDraw(Painter inPainter)
    {
        new Sky(Size).DrawWith(inPainter);
        var corner = (Size - new Vector2(Stage.Width, Stage.Height)) / 2 + place + new Vector2(0, DEPTH * (1 - Rise));
        inPainter.Push(Matrix3x2.Identity, Rise);
        inPainter.DrawPicture(moon, SKRect.Create(corner.X, corner.Y, SIZE, SIZE));
        inPainter.Pop();
    }

    private sealed record Sky(Vector2 Size) : Paint(Size)
    {
        protected override float Overhang => 0;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillBox(Box, 0, Shade.Of(0x24185A, 0x5236A0));
    }
}
