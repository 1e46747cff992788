/*
 * Shows one monster's level, kill gauge and next present, or a completion row once no level is
 * left. SetUI chooses the monster and has to come first, because the rest is read from
 * MonsterProgress by that id. The claim button runs GetReward, which waits for the collection's
 * confirmation, then redraws with an empty gauge and fills it. Clickable is false during that
 * animation, and a claim touched then is ignored.
 */
namespace Fair.Game.Lobby;

/// <summary>How often a monster was beaten, and the present for the next level.</summary>
public sealed class MonsterCollectionRewardView : Panel
{
    private const float FILLING = 0.6f, REST = 0.5f;

    private readonly Label levelText = new(Lettering.Name);
    private readonly Gauge slider = new(Shade.Of(0xFFB08A, 0xE0435A), 60);
    private readonly Overlay disc, reward = new(), next = new(align: eAlign.Start);
    private readonly Row complete;
    private readonly FairButton rewardButton;
    private readonly Mark redDot = new();
    private int monsterId;

    public MonsterCollectionRewardView() : base(static size => new BoxPaint(size, 46, Shade.Panel, Colors.Ink), align: eAlign.Start)
    {
        next.Add(
            slider.At(204, 94, 496, 60),
            reward.At(734, 26, 150, 150),
            (rewardButton = new FairButton(eButtonKind.Mint, Texts.CommonClaim, Icons.Gift, Lettering.Title, 92) { OnClick = GetReward,
                OnRefuse = static () => Scene.ToastSystem.Say(Texts.NothingToClaim) }).At(184, 194, 544, 146),
            redDot.At(699, 187));
        Add(
            new Image(Icons.MonsterBook, 128).At(28, 34),
            (disc = new Panel(static size => new BoxPaint(size, 38, Shade.Mint, Colors.Ink)) { levelText }).At(106, 110, 76, 76),
            new Label(Texts.LobbyMonstersBeaten, Lettering.Heading.In(Colors.Mist), eTextAlign.Left).At(204, 30, 500, 54),
            next.Filling(),
            (complete = new Row(gap: 30) { new Image(Icons.Check, 110), new Label(Texts.HighestLevel, Lettering.Title.In(Colors.GoldText)) }).At(60, 180, 800, 150));
    }

    /// <summary>Not while a level rises: then the player shall see it.</summary>
    public bool Clickable { get; private set; } = true;

    private static ISceneBase Scene => ScenebaseSystem.CurrentScene!;

    public void SetUI(int inMonsterId)
    {
        (monsterId, Clickable) = (inMonsterId, true);
        UpdateUI(isGaugeFull: true);
    }

    /// <summary>
    /// True puts the gauge at its real part, not at 100 percent; false empties it, so that
    /// GetReward can let it fill.
    /// </summary>
    private void UpdateUI(bool isGaugeFull)
    {
        var now = MonsterProgress.Of(monsterId);
        (next.IsActive, complete.IsActive, levelText.Text) = (!now.IsComplete, now.IsComplete, $"{now.Level}");
        (rewardButton.IsEnabled, redDot.IsActive) = (now.IsReady, now.IsReady);
        slider.Text = $"{now.Kills:N0}/{now.Goal:N0}";
        slider.Reset(isGaugeFull ? now.Part : 0);
        reward.Clear();
        // The current level is the index of the next present: at level 2 it is GoodsValues[2]. A
        // complete monster has no next one, so the index is not used then.
        if (!now.IsComplete && MonsterProgress.GoalsOf(monsterId) is { } goals) reward.Add(new RewardItem(goals.GoodsType, goals.GoodsValues[now.Level], 150));
    }

    private async Task GetReward()
    {
        if (!Clickable || !await ContentsPartSystem.Instance.MonsterCollection.ConfirmReward(monsterId)) return;
        Clickable = false;
        try
        {
            UpdateUI(isGaugeFull: false);
            disc.ScaleFrom(1.3f, Motion.Slow, Ease.Back);
            await Delay(REST);
            var now = MonsterProgress.Of(monsterId);
            // At the highest level the gauge is hidden together with next, so there is nothing to
            // fill.
            if (now.IsComplete) return;
            await slider.FillTo(now.Part, FILLING, Ease.Linear).Done;
            if (now.IsReady) rewardButton.ScaleFrom(1.1f, Motion.Slow, Ease.Back);
        }
        finally
        {
            // Runs after the early return and after an exception too; otherwise claims would stay
            // blocked until the next SetUI.
            Clickable = true;
        }
    }
}
