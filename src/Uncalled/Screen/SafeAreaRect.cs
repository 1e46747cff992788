namespace Fair.Game.Look;

/// <summary>A box that shrinks away from the covered borders, but only on some sides.</summary>
public sealed class SafeAreaRect(eVerticalSetType setVertical, eHorizontalSetType setHorizontal = eHorizontalSetType.NONE) : Overlay
{
    private Sides? origin;

    /// <summary>After each adjustment.</summary>
    public Action? OnRefreshAction { get; set; }

    protected override void OnStart()
    {
        var own = origin ??= Padding;
        var covered = SafeBorders.Of(Stage!, setVertical, setHorizontal);
        Padding = new Sides(own.Left + covered.Left, own.Top + covered.Top, own.Right + covered.Right, own.Bottom + covered.Bottom);
        OnRefreshAction?.Invoke();
    }
}
