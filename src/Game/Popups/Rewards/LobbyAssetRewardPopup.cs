/*
 * Shows won assets in a grid and sends them flying to their counters when they are claimed.
 * OnOpenPopup fills the grid through SetReward, Appear lets the cells pop up, and OnTouchConfirm
 * starts the flights and closes. SetReward and OnTouchConfirm both walk the same list and must
 * agree on which rewards have a cell. When the rewards came in place of an artifact copy, that
 * artifact takes the place of the chest and a line gives the reason.
 */
using System.Numerics;

namespace Fair.Game.Popups;

/// <summary>Money, stamina and the like that the player got.</summary>
/// <param name="SpareArtifact">It needs no more copies: the rewards came in place of one.</param>
public sealed record AssetRewards(IReadOnlyList<AssetRewardLocalData> Rewards, int SpareArtifact = 0) : PopupWish;

/// <summary>What was won, on paper, with friends who are glad about it. Taken, it flies to where it is counted.</summary>
[Popup(ePopupType.LOBBY_ASSET_REWARD)]
public sealed class LobbyAssetRewardPopup : PopupBase<AssetRewards>
{
    private const int COLUMNS = 3;
    private const float CELL = 240, STEP = 0.04f;

    /// <summary>Four rows fit. Of more, a part of the fourth shows that there is something to pull up.</summary>
    private const float FITS = 1090, OF_MORE = 950;

    private readonly Grid spawnedRewardList = new(COLUMNS, gap: 36, padding: 8, align: eAlign.Center);
    private readonly ScrollView scroll = new();
    private readonly FigureStand raccoon = new("101005", scale: 2.3f), fox = new("102001", scale: 2.3f, isOurs: false);
    private readonly Label reason = new("", Lettering.Sentence.At(36).In(Colors.Ink), fit: eTextFit.Wrap);
    /// <summary>
    /// The pivot at the middle of the bottom edge keeps the chest on the ground while Appear
    /// squashes and stretches it.
    /// </summary>
    private readonly Image chest = new(Icons.Chest, 290) { Pivot = new(0.5f, 1) };

    public LobbyAssetRewardPopup()
    {
        scroll.Add(spawnedRewardList);
        var frame = new PopupFrame(Texts.CommonRewards, width: 940) { reason, scroll };
        frame.Ribbon.Style = Lettering.Title.At(60);
        Content = new Overlay
        {
            new Rays(2200).Anchored(eAlign.Center, eAlign.Center, 0, -260),
            new Column(gap: 64)
            {
                new Column(gap: -110)
                {
                    // The negative gap of the column pushes the frame 110 up over the lower part
                    // of this group, so the friends stand behind its upper edge.
                    new Overlay(align: eAlign.Start)
                    {
                        new Halo(470, 140, 330, Colors.Lantern.At(0.7f)),
                        raccoon.At(44, 34), fox.At(650, 20), chest.At(325, 0),
                        new Twinkle(350, -20, 54), new Twinkle(470, -84, 50), new Twinkle(596, 4, 84), new Twinkle(676, -100, 44), new Twinkle(274, -74, 40),
                    }.Sized(940, 330),
                    frame,
                },
                new FairButton(eButtonKind.Mint, Texts.CommonClaim, style: Lettering.Loud) { OnClick = OnTouchConfirm }.Sized(620, 176),
            },
        }.Sized(Stage.Width, Stage.Height);
        Add(new Confetti());
    }

    protected override Task OnOpenPopup()
    {
        spawnedRewardList.Clear();
        // With nothing to show the popup closes directly and not through OnTouchConfirm.
        if (Wish.Rewards.Count == 0)
        {
            Log.Warning("[LobbyGetRewardPopup] OnOpenPopup() RewardData is Empty");
            Close();
            return Task.CompletedTask;
        }
        PlaySFX("outgame_reward_pop");
        // The reason and the picture of the artifact depend on the same lookup, so without a
        // usable artifact the plain chest stays and the line is hidden.
        reason.IsActive = TableLoader.Table.ArtifactInfo.TryGetUsableData(Wish.SpareArtifact, out var spare);
        chest.Source = spare == null ? Icons.Chest : AssetIcons.OfArtifact(spare.ResId);
        if (spare != null) reason.Text = Texts.LobbyArtifactSpare(Texts.Of(GameUtil.GetLocalizationKeyArtifactName(spare.ResId)));
        SetReward();
        return Task.CompletedTask;
    }

    /// <summary>
    /// Closing in another way than by the button takes the same path, so the rewards fly then too.
    /// </summary>
    protected override void OnTouchClosePopupAsync() => OnTouchConfirm();

    protected override void Appear()
    {
        base.Appear();
        // A tween left from an earlier appearance would pull at the new one, so the chest starts
        // again from its plain scale.
        chest.StopTweens();
        chest.Scale = Vector2.One;
        chest.Over(Motion.Quick).ScaleTo(new Vector2(1.12f, 0.84f), Ease.Out).Then(Motion.Normal).ScaleTo(1, Ease.Back);
        raccoon.Cheer(0.3f).Forget("a friend's joy");
        fox.Cheer(0.45f).Forget("a friend's joy");
        float wait = 0;
        // The delay grows before it is used: the first cell waits 0.04 s, the second 0.08 s. The
        // cells must be in the grid by now.
        foreach (var cell in spawnedRewardList.Children) cell.ScaleFrom(0, Motion.Normal, Ease.Back).Delay(wait += STEP);
    }

    private void SetReward()
    {
        foreach (var reward in Wish.Rewards)
        {
            var asset = reward.AssetType;
            // A reward without a positive count gets no cell. OnTouchConfirm relies on this same
            // test to find the cells again.
            if (reward.rewardCount > 0) spawnedRewardList.Add(new RewardItem(asset, reward.rewardCount, CELL));
            else Log.Warning($"[LobbyAssetRewardPopup] SetReward() {asset}:Reward is Empty");
        }
        // Unbounded room gives the natural size of the grid. With cells 240 high, four rows need 4
        // × 240 + 3 × 36 + 2 × 8 = 1084 and fit into 1090; five need 1360, so the view is cut to
        // 950 and scrolls.
        var size = spawnedRewardList.Measure(new Vector2(float.PositiveInfinity));
        (scroll.Width, scroll.Height, scroll.Offset) = (size.X, size.Y <= FITS ? size.Y : OF_MORE, 0);
    }

    private void OnTouchConfirm()
    {
        // Counts cells, not rewards. With counts of 5, 0 and 2 the first flies from child 0, the
        // second has no cell and passes null, and the third flies from child 1.
        int place = 0;
        foreach (var reward in Wish.Rewards)
            Scene.FlyReward(reward.AssetType, reward.rewardCount, reward.rewardCount > 0 ? (Widget)spawnedRewardList.Children[place++] : null);
        Close();
    }
}
