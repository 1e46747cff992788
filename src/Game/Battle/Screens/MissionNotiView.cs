/*
 * Shows a banner with the coin reward of a finished mission, then takes it away again. Show fills
 * in the texts, runs one chain of tweens and ends by restoring position and inactivity, so the
 * same widget serves the next mission.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>Drops in when a mission is fulfilled, and goes by itself. Another one at the same moment is not told.</summary>
public sealed class MissionNotiView : Widget
{
    private const int HIDDEN = 10;
    private const float STAYS = 1.8f;

    private readonly Widget hiddenTag;
    private readonly Chip reward = new("", Icons.Coin, Colors.Ink.At(0.82f), Lettering.Name.At(36).Plain().In(Colors.GoldText), 64);

    public MissionNotiView()
    {
        Add(new Row(gap: 30, padding: new Sides(36, 0, 24, 0))
        {
            new Image(Icons.Quest, 76),
            new Label(Texts.BattleMissionDone, Lettering.Name.At(40)).Growing(),
            reward,
        }.Filling());
        Add(hiddenTag = new Panel(static size => new BoxPaint(size, 20, Shade.Lilac, Colors.Ink), new Sides(18, 0)) { new Label(Texts.BattleMissionHidden, Lettering.Tiny) }
            .Anchored(eAlign.Center, eAlign.Start, 0, -26));
        hiddenTag.Height = 46;
        IsActive = false;
    }

    public async Task Show(IBattleMissionData inMission)
    {
        // IsActive stays true until the way out has ended. A second call in between would also
        // take a half-moved Position for its home.
        if (IsActive) return;
        reward.Text = $"+{inMission.InfoData.RewardCoinValue}";
        hiddenTag.IsActive = inMission.InfoData.MissionType == HIDDEN;
        (IsActive, Alpha) = (true, 0);
        // Kept because the chain ends 60 above this place; without putting it back, each banner
        // would start higher than the last.
        var home = Position;
        await this.Over(Motion.Normal).MoveFrom(home - new Vector2(0, 60), Ease.Back).FadeTo(1)
            .Then(STAYS)
            .Then(0.18f).MoveTo(home - new Vector2(0, 60), Ease.In).FadeTo(0, Ease.In).Done;
        (Position, IsActive) = (home, false);
    }

    protected override void OnDraw(Painter inPainter) => new ButtonPaint(eButtonKind.Mint, Size, 56).DrawWith(inPainter);
}
