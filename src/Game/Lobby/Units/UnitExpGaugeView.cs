/*
 * Shows a unit's progress as a bar with text, and for myths a stone icon. Both the Unit setter and
 * the follower end in UpdateGauge, which repaints everything from one UnitProgress.
 */
namespace Fair.Game.Lobby;

/// <summary>What the player holds of what a unit's next level takes. It follows the player's state by itself.</summary>
public sealed class UnitExpGaugeView : Overlay
{
    private const float LEAST_WITH_STONE = 36;

    private readonly Gauge gaugeSlider;
    private readonly Image iconImage;

    public UnitExpGaugeView(UnitInfo? unit = null, float height = 38)
    {
        Height = height;
        Add(
            (gaugeSlider = new Gauge(Shade.Progress, height)).Filling(),
            (iconImage = new Image(Icons.MythStone, 1.4f * height)).Anchored(eAlign.Start, eAlign.Center, -0.5f * height));
        // Comes after Add, because the setter already draws into the gauge and the icon.
        Unit = unit;
        this.Follow(() => Unit == null ? default : UnitProgress.Of(Unit), UpdateGauge);
    }

    public UnitInfo? Unit
    {
        get;
        set
        {
            field = value;
            if (value != null) UpdateGauge(UnitProgress.Of(value));
        }
    }

    private void UpdateGauge(UnitProgress inNow)
    {
        // A height of 38 shows the stone, 34 does not.
        iconImage.IsActive = inNow.IsMyth && Height > LEAST_WITH_STONE;
        gaugeSlider.Shade = inNow.IsUpdatable ? Shade.Health : Shade.Progress;
        // Needed is tested for 0 before it divides. Held 3 of 4 fills 0.75, 9 of 4 stops at 1.
        gaugeSlider.Reset(inNow.IsHighest ? 1 : !inNow.IsOwned || inNow.Needed == 0 ? 0 : Math.Min(1, inNow.Held / (float)inNow.Needed));
        gaugeSlider.Text = inNow.IsHighest ? Texts.CommonMax : !inNow.IsOwned && inNow.IsMyth ? Texts.NotOwned : StringUtil.ParsingShare(inNow.Held, inNow.Needed);
    }
}
