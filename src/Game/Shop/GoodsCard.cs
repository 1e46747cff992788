using System.Numerics;

namespace Fair.Game.Shop;

/// <summary>A card that is pressed as a whole, and gives a little.</summary>
public abstract class GoodsCard : Button
{
    private float sink;

    protected override void OnUpdate()
    {
        sink = Math.Clamp(sink + Clock.UnscaledDelta / (State == eButtonState.Pressed ? Motion.Instant : -Motion.Quick), 0, 1);
        Scale = new Vector2(1 - 0.03f * sink);
    }
}
