/*
 * Shows the health a boss has left as a gauge and a percentage, once Show is called with that
 * boss.
 */
namespace Fair.Game.Battle.Screens;

/// <summary>What a boss had left when the last friend fell: so near it was.</summary>
public sealed class LastStand : ScreenBox
{
    private readonly Gauge gauge = new(Shade.EnemyHealth, 60);

    public LastStand() : base(align: eAlign.Start)
    {
        IsActive = false;
        Add(new Panel(static size => new BoxPaint(size, 56, Colors.Night.At(0.82f), Colors.Ink, 5)) { gauge.At(110, 26, 560, 60) }.At(190, 1200, 700, 112), new Image(Icons.Boss, 112).At(184, 1196));
    }

    public void Show(MonsterUnitBase inBoss)
    {
        IsActive = true;
        float share = inBoss.statData.CurrentHp / (float)Math.Max(1, inBoss.statData.HpValue);
        gauge.Reset(1);
        gauge.Fill = share;
        // Never tells less than 1%: 3 of 1000 health rounds to 0 and is written as 1%.
        gauge.Text = $"{Math.Max(1, MathF.Round(100 * share)):0}%";
        this.FadeIn(Motion.Normal);
    }
}
