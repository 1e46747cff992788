/*
 * Lays artifact views side by side and paints the plank they stand on. Places are fixed by index,
 * with nothing wrapped or shrunk, so callers hand over at most ROOM views.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A plank of the wagon with up to four artifacts on it.</summary>
public sealed class ArtifactShelf : Overlay
{
    public const int ROOM = 4;

    /// <summary>
    /// A view is 240 wide, which leaves gaps of 13: four views start at 40, 293, 546 and 799.
    /// </summary>
    private const float STEP = 253;

    public ArtifactShelf(IReadOnlyList<ArtifactView> artifacts) : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, 308);
        for (int i = 0; i < artifacts.Count; i++) Add(artifacts[i].At(40 + STEP * i, 0));
    }

    protected override void OnDraw(Painter inPainter) => new Plank(Size).DrawWith(inPainter);

    private sealed record Plank(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // The plank begins at 256 while a view reaches down to 262, so the views overlap its
            // edge and seem to stand on it.
            var plank = SKRect.Create(20, 256, Size.X - 40, 24);
            inCanvas.FillBox(SKRect.Create(24, 282, Size.X - 48, 14), 0, Colors.Night.At(0.3f));
            inCanvas.FillBox(plank, 6, Shade.Of(0xE8B06A, 0x9A5A34));
            inCanvas.StrokeBox(plank, 6, Colors.Ink, 5);
            inCanvas.FillBox(SKRect.Create(26, 261, Size.X - 52, 5), 2, Colors.White.At(0.35f));
        }
    }
}
