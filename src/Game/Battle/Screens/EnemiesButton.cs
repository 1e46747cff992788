/*
 * Reports press and release to its owner through the two actions and remembers the hold in isHeld,
 * which OnDraw reads to put a glow behind the button.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>Shows the enemies for as long as it is held, and stays lit below the finger.</summary>
public sealed class EnemiesButton : FairButton
{
    private bool isHeld;

    public EnemiesButton(Action inDown, Action inUp) : base(eButtonKind.Lilac)
    {
        (Name, IsSilent) = ("Enemies", true);
        // The flag is set before the owner's action runs, so the light is already right whatever
        // that action does.
        OnPress = _ => { isHeld = true; inDown(); };
        OnRelease = _ => { isHeld = false; inUp(); };
        Add(new Column { new Image(Icons.Eye, 92), new Label(Texts.BattleEnemies, Lettering.Small.At(26)) { Width = 140 } });
    }

    protected override void OnDraw(Painter inPainter)
    {
        if (isHeld) new Light(Size).DrawWith(inPainter);
    }

    private sealed record Light(Vector2 Size) : Paint(Size)
    {
        protected override float Overhang => 130;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(Size / 2, 190, Colors.Of(0xB9A4E8).At(0.6f));
    }
}
