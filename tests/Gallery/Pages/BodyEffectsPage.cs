/*
 * Puts one figure per value of eBodyEffectType into a battle, four to a row, and switches that
 * effect on. Captions live in a separate screen box, so each place is reckoned in screen units
 * first and turned into world units for the figure. A new effect type gets its place without a
 * change here.
 */
using System.Numerics;
using Fair.Robots;

namespace Fair.Gallery.Pages;

/// <summary>What can be the matter with a unit.</summary>
public sealed class BodyEffectsPage : GalleryPage
{
    public BodyEffectsPage()
    {
        Add(Backdrop.Meadow());
        var battle = new Arena().Battle;
        battle.Field.Camera.Size = 7;
        Add(battle);
        var captions = new ScreenBox(align: eAlign.Start);
        Add(captions);
        var types = Enum.GetValues<eBodyEffectType>();
        for (int i = 0; i < types.Length; i++)
        {
            // Index 5 is column 1 of row 1, which gives (405, 625).
            var screen = new Vector2(135 + i % 4 * 270, 350 + i / 4 * 275);
            var effects = new BodyEffectController { Position = new Vector2(0, 0.45f) };
            battle.UnitViewContainerTrans.Add(new Node { Position = battle.Field.ScreenToWorld(screen) }.With(new Upright().With(new Figure("101005")), effects));
            effects.ActivateEffect(types[i]);
            captions.Add(new Label($"{types[i]}", Lettering.Tiny).At(screen.X - 135, screen.Y + 20, 270, 34));
        }
    }

    public override float PictureAt => 2.2f;
}
