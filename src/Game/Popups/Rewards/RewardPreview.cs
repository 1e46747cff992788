namespace Fair.Game.Popups;

/// <summary>A bubble that tells what a chest holds. Its owner shows it; the next touch anywhere hides it.</summary>
public sealed class RewardPreview : Widget
{
    private readonly Row slots = new(gap: Space.L, padding: new Sides(28, 18));
    private (eAssetType Asset, int Count)[] shown = [];

    public RewardPreview()
    {
        Add(new Panel(static size => new BoxPaint(size, 28, Colors.Cream, Colors.Ink, 5, Shadow: 8)) { slots });
        IsActive = false;
    }

    /// <summary>Fills it, in this order.</summary>
    public void Initialize(IEnumerable<KeyValuePair<eAssetType, int>> inReward)
    {
        (eAssetType, int)[] reward = [.. inReward.Select(static one => (one.Key, one.Value))];
        if (reward.AsSpan().SequenceEqual(shown)) return;
        shown = reward;
        slots.Clear();
        foreach (var (asset, count) in shown)
            slots.Add(new Row(gap: 6) { new Image(AssetIcons.Of(asset), 64), new Label($"{count}", Lettering.Heading.In(Colors.Ink)) });
    }

    protected override void OnShow()
    {
        Input.Pressed += HideByTouch;
        this.ScaleFrom(0.8f, Motion.Quick, Ease.Back);
    }

    protected override void OnHide() => Input.Pressed -= HideByTouch;

    private void HideByTouch(Widget? inTouched) => IsActive = false;
}
