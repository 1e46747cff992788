using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>The open page of the album over the one below it; those of the hard waves are lilac.</summary>
public sealed record AlbumPage(Vector2 Size, bool IsHard) : Paint(Size)
{
    private const float CORNER = 30, BELOW = 60;

    protected override void Draw(SKCanvas inCanvas)
    {
        var page = Box with { Bottom = Size.Y + BELOW }; // it goes on below the screen
        inCanvas.FillBox(page.Moved(14, 20), CORNER, Colors.Night.At(0.4f));
        inCanvas.FillBox(page.Moved(8, 10), CORNER, IsHard ? Colors.Of(0x9A86C8) : Colors.Of(0xE9CFA2));
        inCanvas.StrokeBox(page.Moved(8, 10), CORNER, Colors.Ink, 6);
        inCanvas.FillBox(page, CORNER, IsHard ? Shade.Of(0xCFC2F0, 0xB3A2DC) : Shade.Of(0xFFF8E8, 0xFBE7C2));
        inCanvas.StrokeBox(page, CORNER, Colors.Ink, 6);
    }
}
