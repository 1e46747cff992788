/*
 * Joins each kind of board to its popup of rewards. A wish carries IsHard, the popup made for that
 * type of wish reads it in Bands, and the base class turns the bands into rows.
 */
namespace Fair.Game.Events;

/// <summary>What the places of a board bring each week.</summary>
public sealed record SpeedRankingRewards : PopupWish
{
    /// <summary>
    /// False, the default, stands for the normal board.
    /// </summary>
    public bool IsHard { get; init; }
}

/// <inheritdoc cref="SpeedRankingRewards"/>
public sealed record ConquerorRankingRewards : PopupWish
{
    public bool IsHard { get; init; }
}

[Popup(ePopupType.LOBBY_SPEED_RANKING_GUIDE)]
public sealed class SpeedRankingGuidePopUp() : PrevRewardAbleGuidePopUp<SpeedRankingRewards>(Texts.RankingSpeedHelp)
{
    /// <summary>
    /// Read in OnOpenPopup, not in the constructor, so the table follows the wish at the time of
    /// opening.
    /// </summary>
    protected override IEnumerable<RankingBand> Bands => Wish.IsHard
        ? TableLoader.Table.SpeedRankingHardReward.Values.Select(static row => new RankingBand(row.StartRank, row.EndRank, row.Rewards, row.RewardValue))
        : TableLoader.Table.SpeedRankingReward.Values.Select(static row => new RankingBand(row.StartRank, row.EndRank, row.Rewards, row.RewardValue));
}

[Popup(ePopupType.LOBBY_CONQUER_RANKING_GUIDE)]
public sealed class ConquerorRankingGuidePopUp() : PrevRewardAbleGuidePopUp<ConquerorRankingRewards>(Texts.RankingConquerorHelp)
{
    /// <summary>
    /// Each row of the sheet becomes one band, in the order of the sheet.
    /// </summary>
    protected override IEnumerable<RankingBand> Bands => Wish.IsHard
        ? TableLoader.Table.ConquerorRankingHardReward.Values.Select(static row => new RankingBand(row.StartRank, row.EndRank, row.Rewards, row.RewardValue))
        : TableLoader.Table.ConquerorRankingReward.Values.Select(static row => new RankingBand(row.StartRank, row.EndRank, row.Rewards, row.RewardValue));
}
