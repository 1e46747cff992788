/*
 * Pays the lucky track's rewards up to the asked level if the points suffice, then moves the track
 * past it.
 */
using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Claims the day's lucky track up to a level.</summary>
public sealed class RankGetLuckyRankReward : Rule<Rank_GetLuckyRankReward, Rank_GetLuckyRankRewardR>
{
    protected override void Answer(Rank_GetLuckyRankReward inAsked, Rank_GetLuckyRankRewardR outAnswer, Turn inTurn)
    {
        var track = inTurn.Role.ranking.luckyRanking;
        outAnswer.lastRankUpdatedTicks = track.lastLuckyRankDate / 1000;
        if (inAsked.rankLevel < track.lastLuckyRank) throw new Refusal(RANK_ALREADY_REACHED_LUCKY_RANK);
        if (!inTurn.Sheets.LuckyRankingReward.TryGetNeedPoint(inAsked.rankLevel, out int points)) throw new Refusal(COMMON_TABLE_ERROR);
        if (track.luckyPoint < points) throw new Refusal(RANK_LUCKY_RANK_NOT_ENOUGH_POINT);
        // lastLuckyRank is the next level to claim, so one less is the last one claimed. If it is
        // 3 and level 5 is asked, GetRewards gets 2 and 5, and 6 is stored.
        foreach (var (asset, amount) in inTurn.Sheets.LuckyRankingReward.GetRewards(track.lastLuckyRank - 1, inAsked.rankLevel))
            Goods.GiveAsset(inTurn.Role, asset, amount);
        track.lastLuckyRank = inAsked.rankLevel + 1;
    }
}
