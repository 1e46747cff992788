/*
 * Celebrates a new account level and hands over its rewards. OnOpenPopup shows the old level,
 * fills the reward row and starts Levelup, which turns the star to the new level after half a
 * second. Claiming lets the rewards fly from their cells and closes the popup, and on closing the
 * store review may be asked for. SetReward and OnTouchConfirm must keep to the same rule on which
 * rewards have a cell.
 */
namespace Fair.Game.Popups;

/// <summary>The account has risen, and what that pays.</summary>
public sealed record LevelUp(LevelUpRewardLocalData Reward) : PopupWish;

[Popup(ePopupType.LOBBY_LEVELUP_REWARD)]
public sealed class LobbyLevelUpPopup : PopupBase<LevelUp>
{
    private const float OLD_LEVEL_SECONDS = 0.5f, STEP = 0.04f;

    /// <summary>The store asks for an opinion at each level that this divides.</summary>
    private const int REVIEW_LEVELS = 3;

    private readonly LevelStar levelText = new();
    private readonly FigureStand fox = new("102001", scale: 1.9f), sheep = new("105208", scale: 1.8f, isOurs: false);
    private readonly Row rewardList = new(gap: 80);

    public LobbyLevelUpPopup()
    {
        Content = new Overlay(align: eAlign.Start)
        {
            new Rays(2400).At(-660, -540),
            levelText.At(120, 206),
            fox.At(86, 810), sheep.At(801, 820),
            new Twinkle(170, 430, 80), new Twinkle(920, 400, 104), new Twinkle(840, 820, 60),
            Panel.Paper(new Sides(36, 70, 36, 36)).Holding(rewardList).At(90, 1070, 900, 420),
            new Ribbon(Texts.LobbyLevelUpTitle, eMood.Growth, 640, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 1014),
            new FairButton(eButtonKind.Mint, Texts.CommonClaim, style: Lettering.Loud) { OnClick = OnTouchConfirm }.At(230, 1540, 620, 180),
        }.Sized(Stage.Width, Stage.Height);
        Add(new Confetti());
    }

    protected override Task OnOpenPopup()
    {
        var rewards = Wish.Reward.rewardList;
        if (rewards.Count == 0)
        {
            Log.Warning("[LobbyLevelUpPopup] OnOpenPopup() RewardData is Empty");
            Close();
            return Task.CompletedTask;
        }
        // The old level comes first; Levelup replaces it later.
        levelText.Text = $"{Wish.Reward.preLevel}";
        PlaySFX("outgame_levelup");
        SetReward(rewards);
        Levelup().Forget("the new level");
        return Task.CompletedTask;
    }

    protected override void OnClosePopup()
    {
        // The level is read from the account at the time of closing, not from the wish. At level 6
        // the review is launched, at level 7 it is not.
        int level = ContentsPartSystem.Instance.Account.Data.AccountData.UserLevel;
        if (level % REVIEW_LEVELS != 0) return;
        Log.Warning($"현재 유저 레벨 {level}이므로 인앱리뷰 시도");
        InAppReviewManager.LaunchReviewFlow().Forget("the review");
    }

    /// <summary>
    /// Leaving without the button claims as well, so the rewards fly either way.
    /// </summary>
    protected override void OnTouchClosePopupAsync() => OnTouchConfirm();

    protected override void Appear()
    {
        base.Appear();
        float wait = 0;
        // Each cell starts 0.04 s after the one before, the first after 0.04 s. This needs the row
        // that SetReward has filled.
        foreach (var cell in rewardList.Children) cell.ScaleFrom(0, Motion.Normal, Ease.Back).Delay(wait += STEP);
    }

    private void SetReward(IReadOnlyCollection<AssetRewardLocalData> inRewards)
    {
        rewardList.Clear();
        // Gap and cell size keep the row within the paper, which has 900 - 2 × 36 = 828 inside:
        // two cells take 2 × 250 + 80 = 580, three 3 × 250 + 2 × 30 = 810, and four 4 × 180 + 3 ×
        // 30 = 810. The count includes rewards that get no cell.
        rewardList.Gap = inRewards.Count > 2 ? 30 : 80;
        foreach (var reward in inRewards)
        {
            var asset = reward.AssetType;
            if (reward.rewardCount > 0) rewardList.Add(new RewardItem(asset, reward.rewardCount, inRewards.Count > 3 ? 180 : 250));
            else Log.Warning($"[LobbyLevelUpPopup] SetReward() {asset}:Reward is Empty");
        }
    }

    private void OnTouchConfirm()
    {
        // Moves on only for rewards with a positive count, because SetReward made cells for these
        // alone; the others pass null as their starting place.
        int place = 0;
        foreach (var reward in Wish.Reward.rewardList)
            Scene.FlyReward(reward.AssetType, reward.rewardCount, reward.rewardCount > 0 ? (Widget)rewardList.Children[place++] : null);
        Close();
    }

    private async Task Levelup()
    {
        await Delay(OLD_LEVEL_SECONDS);
        levelText.TurnTo($"{Wish.Reward.postLevel}");
        // Both friends cheer side by side, at different speeds, once the number has begun to turn.
        await Task.WhenAll(fox.Cheer(Motion.Normal), sheep.Cheer(Motion.Slow));
    }
}
