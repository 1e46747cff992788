using Fair.Engine;
using Fair.Game.Look;
using Fair.TestKit;

namespace Fair.Gallery.Pages;

/// <summary>The busiest fight there can be: 66 against 16 with arrows, sparks and numbers, below the counters of a run.</summary>
public sealed class BattlefieldPage : GalleryPage
{
    public BattlefieldPage()
    {
        Add(Backdrop.Meadow());
        var field = new Skirmish();
        field.Camera.Position = new(0, -1.3f);
        Add(field);
        Add(Veil.Ground(1250));
        Add(Veil.Above(260));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new FairButton(eButtonKind.Lilac, icon: Icons.Menu).At(24, 26, 96, 96),
            new FairButton(eButtonKind.Sky, icon: Icons.Speed).At(960, 26, 96, 96),
            new Row(gap: Space.S)
            {
                new Chip("+20%", Icons.Sword), new Chip("+12%", Icons.SkillPoint), new Chip("+8%", Icons.Critical), new Chip("+15%", Icons.Heart),
            }.At(24, 150),
            new Gauge(Shade.EnemyHealth, 44, 0.62f) { Text = "62%", IsMirrored = true }.At(300, 52, 480, 44),
        });
    }

    public override float PictureAt => 6;
}
