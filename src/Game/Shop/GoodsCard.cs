using System.Numerics;

namespace Fair.Game.Shop;

/// <summary>A card that is pressed as a whole, and gives a little.</summary>
public abstract class GoodsCard : Button
{
    private float sink, turned = 1;

    /// <summary>Shows its face for the first time.</summary>
    public Tween TurnOver()
    {
        turned = 0;
        return this.Count(0, 1, Motion.Normal, part => turned = part, Ease.Back);
    }

    protected override void OnUpdate()
    {
        sink = Math.Clamp(sink + Clock.UnscaledDelta / (State == eButtonState.Pressed ? Motion.Instant : -Motion.Quick), 0, 1);
        Scale = new Vector2(1 - 0.03f * sink) * new Vector2(turned, 1);
    }
}
