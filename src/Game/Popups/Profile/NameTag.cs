/*
 * Builds the empty tag, with cord, clip, paper, title ribbon and close button, and animates its
 * arrival. The owner adds its own children after the constructor has run, so they lie over the
 * paper. Swing is called separately, once the tag is to appear.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>A paper tag that hangs on a cord round the player's neck.</summary>
public sealed class NameTag : Overlay
{
    public NameTag(Action close) : base(align: eAlign.Start)
    {
        // The tag covers the whole stage, so its children are placed in stage coordinates.
        this.Sized(Stage.Width, Stage.Height);
        Pivot = new Vector2(0.5f, -200 / Stage.Height);
        Add(
            PaperPage.Light(540, 620, 760, Colors.GoldText.At(0.3f)),
            new Panel(static size => new Cord(size)).At(340, -220, 400, 440),
            new Panel(static size => new BoxPaint(size, 80, Shade.Paper, Colors.Ink, 6, Colors.PaperTab.At(0.5f), Shadow: 10)).At(60, 250, 960, 1480),
            new Panel(static size => new BoxPaint(size, 17, Colors.Night.At(0.75f))).At(462, 284, 156, 34),
            new Panel(static size => new BoxPaint(size, 26, Shade.Brass, Colors.Ink)) { new Panel(static size => new BoxPaint(size, 16, Colors.Ink))
                .Sized(32, 32).Anchored(eAlign.Center, eAlign.Start, 0, 24) }.At(484, 176, 112, 132),
            new Ribbon(Texts.LobbyProfileTitle, eMood.Coral, 600, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 344),
            new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = close }.At(936, 216, 96, 96));
    }

    /// <summary>Falls in and comes to rest.</summary>
    public void Swing()
    {
        Rotation = 6;
        this.MoveFrom(new Vector2(0, -500), Motion.Normal, Ease.Out);
        // The turns shrink from 6 through -4 and 2 to 0, so the tag ends upright.
        this.Over(0.2f).TurnTo(-4, Ease.Out).Then(0.25f).TurnTo(2).Then(0.25f).TurnTo(0);
    }

    private sealed record Cord(Vector2 Size) : Paint(Size)
    {
        private const string BANDS = "M13 0L180 434M387 0L220 434";

        protected override void Draw(SKCanvas inCanvas)
        {
            // The wide dark stroke goes first; the narrower one on top leaves a rim of (34 - 22) /
            // 2 = 6 on each side.
            inCanvas.StrokePath(BANDS, Colors.Ink, 34);
            inCanvas.StrokePath(BANDS, Colors.Of(0xF0628A), 22);
        }
    }
}
