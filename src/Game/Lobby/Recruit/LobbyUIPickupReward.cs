namespace Fair.Game.Lobby;

/// <summary>What a recruit has brought of one kind so far, and what the last board has added.</summary>
public sealed class LobbyUIPickupReward : Panel
{
    private readonly Label valueText = new("X0", Lettering.Button), plusValueText = new("+0", Lettering.Small);
    private readonly Overlay gain;
    private readonly Image icon;

    public LobbyUIPickupReward(string icon) : base(static size => new BoxPaint(size, 28, Colors.Night.At(0.5f)), align: eAlign.Start) => Add(
        this.icon = new Image(icon, 104).At(14, 32),
        valueText.At(118, 82, 114, 44),
        gain = new Panel(static size => new BoxPaint(size, 23, Shade.Mint, Colors.Ink, 4), new Sides(10, 0)) { plusValueText }.At(120, 16, 110, 46));

    /// <summary>So much in all.</summary>
    public void SetValue(long inValue) => valueText.Text = $"X{inValue}";

    /// <summary>A new board begins: nothing is added yet.</summary>
    public void Rest() => gain.Alpha = 0;

    /// <summary>Something was added, and the sum counts up to it.</summary>
    public void Gain(long inPlus, long inValue)
    {
        plusValueText.Text = $"+{inPlus}";
        if (inPlus == 0) return;
        gain.Alpha = 1;
        gain.ScaleFrom(0, Motion.Normal, Ease.Back);
        icon.StopTweens(isCompleting: true);
        icon.Over(Motion.Quick).ScaleTo(1.2f).Then(Motion.Quick).ScaleTo(1);
        this.Over(Motion.Slow).Count(inValue - inPlus, inValue, value => SetValue((long)value)).Then(() => SetValue(inValue));
    }
}
