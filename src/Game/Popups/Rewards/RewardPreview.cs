/*
 * Draws a speech bubble with a row of small reward cells. The owner calls Initialize to fill it
 * and then sets IsActive; OnShow starts listening for presses, and the first one sets IsActive to
 * false, which leads to OnHide and ends the listening.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>A bubble that tells what a chest holds. Its owner shows it; the next touch anywhere hides it.</summary>
public sealed class RewardPreview : Widget
{
    private const float CELL = 106;

    private readonly Row slotParent = new(gap: 16, padding: 20);
    private (eAssetType Asset, int Count)[] cacheRewards = [];

    /// <param name="isBelow">It hangs below its chest, or else stands above it.</param>
    public RewardPreview(bool isBelow = false)
    {
        Add(new Panel(size => new Bubble(size, isBelow)) { slotParent });
        IsActive = false;
    }

    /// <summary>Fills it, in this order.</summary>
    public void Initialize(IEnumerable<KeyValuePair<eAssetType, int>> inReward)
    {
        (eAssetType, int)[] reward = [.. inReward.Select(static one => (one.Key, one.Value))];
        // The same pairs in the same order keep the present cells; another order counts as a
        // change and rebuilds them.
        if (reward.AsSpan().SequenceEqual(cacheRewards)) return;
        cacheRewards = reward;
        slotParent.Clear();
        foreach (var (asset, count) in cacheRewards)
            slotParent.Add(new RewardItem(asset, count, CELL) { IsTouchable = false, Amount = $"{count}" });
    }

    protected override void OnShow()
    {
        // Must be paired with the removal in OnHide, or every showing would add one more handler.
        Input.Pressed += HideByTouch;
        this.ScaleFrom(0.8f, Motion.Quick, Ease.Back);
    }

    protected override void OnHide() => Input.Pressed -= HideByTouch;

    private void HideByTouch(Widget? inTouched) => IsActive = false;

    private sealed record Bubble(Vector2 Size, bool IsBelow) : Paint(Size)
    {
        private const float BEAK = 26;

        protected override float Overhang => BEAK + 6;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box, 34, Colors.Plum);
            inCanvas.StrokeBox(Box, 34, Colors.Ink, 5);
            // The beak is drawn at the top edge. For a bubble above its chest the canvas is
            // mirrored about half its height, so that the beak comes out at the bottom.
            if (!IsBelow) inCanvas.Scale(1, -1, 0, Size.Y / 2);
            float middle = Size.X / 2;
            // With a middle of 100 the beak runs from (74, 2) up to (100, -24) and down to (126,
            // 2). The invariant format keeps a decimal comma out of the path.
            inCanvas.FillPath(FormattableString.Invariant($"M{middle - 26} 2l26-{BEAK} 26 {BEAK}"), Colors.Plum, Colors.Ink, 5);
            // Covers the outline between the bubble and its beak, so that both look like one
            // shape.
            inCanvas.FillBox(SKRect.Create(middle - 24, 2.5f, 48, 8), 0, Colors.Plum);
        }
    }
}
