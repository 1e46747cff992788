/*
 * Lays a title on a slightly tilted strip, painted as a pink shape with zigzag ends and slanted
 * white stripes over it.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A strip of pink tape over the snapshots of some waves.</summary>
public sealed class MonsterTape : Overlay
{
    public MonsterTape(string text)
    {
        (Width, Height, Rotation) = (420, 60, -1);
        Add(new Label(text, Lettering.Button));
    }

    protected override void OnDraw(Painter inPainter) => new Strip(Size).DrawWith(inPainter);

    private sealed record Strip(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // The path is written for 420 by 60 and does not read Size, so another width or height
            // in the constructor needs another path.
            inCanvas.FillPath("M0 0l12 10-12 10 12 10-12 10 12 10-12 10H420l-12-10 12-10-12-10 12-10-12-10 12-10Z", Colors.Of(0xF58BA6).At(0.95f));
            inCanvas.FillPath("M20 0h20l-30 60h-10ZM100 0h20l-30 60h-20ZM180 0h20l-30 60h-20ZM260 0h20l-30 60h-20ZM340 0h20l-30 60h-20Z", Colors.White.At(0.25f));
        }
    }
}
