/*
 * Answers a ranking list with the player's own rank, both read by Leaderboards, and refuses an
 * undefined ranking type before it is cast.
 */
using Fair.Protocol;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

public sealed class RankScoreList : Rule<Rank_ScoreList, Rank_ScoreListR>
{
    protected override void Answer(Rank_ScoreList inAsked, Rank_ScoreListR outAnswer, Turn inTurn)
    {
        if (!Enum.IsDefined(inAsked.rankType)) throw new Refusal(RANK_LAST_REWARD_TYPE_ISSUE);
        (outAnswer.rankList, outAnswer.myRank) = Leaderboards.Read(inTurn, (eRankingType)inAsked.rankType, inAsked.isLast);
    }
}
