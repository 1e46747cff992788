using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>Takes the place of the way home while the result is being written down.</summary>
public sealed class SavingBar : Widget
{
    public SavingBar() => Add(
        new Image(Icons.Grade(4), 92).Anchored(eAlign.Center, eAlign.Center, -190),
        new Label(Texts.BattleResultSaving, Lettering.Title) { Width = 300 }.Anchored(eAlign.Center, eAlign.Center, 18));

    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, 54, Shade.Of(0x2DBE72, 0x22A060), Colors.Ink, 5).DrawWith(inPainter);
        BusyDots.Draw(inPainter, new Vector2(Size.X / 2 + 240, Size.Y / 2), Clock.RealTime);
    }
}
