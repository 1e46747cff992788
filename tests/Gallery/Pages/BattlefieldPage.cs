/*
 * Lays the counters of a run over a Skirmish that fights by itself. Only the two health gauges are
 * tied to the fight: each update sums up the health of both sides and sets the fills. The buttons,
 * the tabs, the round counter and the ranking below are fixed samples that never change.
 */
using Fair.TestKit;

namespace Fair.Gallery.Pages;

/// <summary>The busiest fight there can be: 66 hold the line against 16 with shots, sparks and numbers, between the counters of a run.</summary>
public sealed class BattlefieldPage : GalleryPage
{
    private readonly Skirmish field = new();
    private readonly Gauge ours = new(Shade.Health, 56), theirs = new(Shade.EnemyHealth, 56);

    public BattlefieldPage()
    {
        Add(Backdrop.Fight(), new Gloom(), field, Veil.Ground(1370));
        var hud = new ScreenBox(align: eAlign.Start)
        {
            new FairButton(eButtonKind.Lilac, icon: Icons.Menu).At(24, 26, 96, 96),
            new FairButton(eButtonKind.Sun, "x2").At(960, 26, 96, 96),
            ours.At(50, 156, 420, 56),
            theirs.At(610, 156, 420, 56),
            new Panel(static size => new BoxPaint(size, 34, Shade.Panel, Colors.Ink, 5)) { new Label("14/50", Lettering.Button) }.At(444, 146, 192, 76),
            new Image(Icons.Heart, 92).At(8, 138),
            new Image(Icons.Boss, 92).At(980, 138),
            new Tabs([Words.Say("Damage", "피해"), Words.Say("Taken", "받음"), Words.Say("Healing", "회복")]).At(24, 1440, 1032, 84),
        };
        for (int i = 0; i < 4; i++)
        {
            // The four rows fall by a fifth of the first: shares of 1, 0.8, 0.6 and 0.4 read
            // 18.4K, 14.7K, 11.0K and 7.4K. Rows are 68 high and 76 apart, which leaves a gap of
            // 8.
            float share = 1 - 0.2f * i;
            hud.Add(new Row(gap: 18, padding: new Sides(24, 0))
            {
                new Label($"{i + 1}", Lettering.Small) { Width = 30 },
                new Gauge(Shade.Of(0xFFB27A, 0xF0703A), 32, share).Growing(),
                new Label($"{18.4f * share:0.0}K", Lettering.Small, eTextAlign.Right) { Width = 130 },
            }.At(24, 1548 + 76 * i, 1032, 68));
        }
        Add(hud);
    }

    public override float PictureAt => 8;

    protected override void OnUpdate()
    {
        ours.Fill = HealthOf(isFriend: true);
        theirs.Fill = HealthOf(isFriend: false);
    }

    /// <summary>
    /// Gives the share of health a side has left, weighted by how much each fighter can have.
    /// Health below zero counts as zero, so a heavy last blow takes nothing from the others: 50 of
    /// 100 and -20 of 100 make 0.25, not 0.15.
    /// </summary>
    private float HealthOf(bool isFriend)
    {
        float most = 0, left = 0;
        foreach (var fighter in field.Fighters)
        {
            if (fighter.IsFriend != isFriend) continue;
            most += fighter.MostHealth;
            left += Math.Max(0, fighter.Health);
        }
        return left / most;
    }
}
