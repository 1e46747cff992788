/*
 * Shows a trophy and the best wave on a coral flag with a point at its lower edge; Show sets the
 * text and the visibility together.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>Points down to the farthest wave the player has cleared.</summary>
public sealed class BestWaveTag : Overlay
{
    private readonly Label label = new(Lettering.Tiny);

    /// <summary>
    /// The 18 at the bottom keep the row off the point, which the path draws from 76 down to 94.
    /// </summary>
    public BestWaveTag() : base(new Sides(8, 0, 8, 18))
    {
        (Width, Height) = (280, 94);
        Add(new Row(gap: 8) { new Image(Icons.Trophy, 42), label });
    }

    public void Show(int inWave, bool isShown) => (label.Text, IsActive) = (Texts.LobbyBestWave(inWave), isShown);

    protected override void OnDraw(Painter inPainter) => new Flag(Size).DrawWith(inPainter);

    private sealed record Flag(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas) =>
            inCanvas.FillPath("M16 0H264q16 0 16 16v44q0 16-16 16H156l-16 18-16-18H16q-16 0-16-16V16Q0 0 16 0Z", Shade.Coral, Colors.Ink, 5);
    }
}
