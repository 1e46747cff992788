/*
 * Describes the calls that take ranking rewards and report a clear count, with their requests and
 * answers nested beside them. The nested answers derive from BaseResponse and add either an update
 * time in ticks or the ranking types that succeeded.
 */
using Fair.Game.Bridge.Backend;
using Fair.Tables;

namespace Fair.Rules.Records;

/// <summary>Rewards of the rankings.</summary>
public interface IRankRpc
{
    Task<GetLuckyRewardResponse> GetLuckyRankReward(GetLuckyRewardReq request);

    Task<SetLastRewardRankResponse> GetLastReward(RankLastRewardReq request);

    Task<UpdateRankResponse> SetConquerorClearCount(RankSetConquerorClearReq request);

    sealed class RankLastRewardReq
    {
        /// <summary>
        /// One request can name several rankings, one container each; it starts empty, not null.
        /// </summary>
        public RankLastRewardContainer[] containers = [];
    }

    /// <summary>A ranking whose reward of the last period can be taken.</summary>
    sealed class RankLastRewardContainer
    {
        public eRankingType targetType;
        public int rank;
        public long rankCreateTime;
    }

    sealed class GetLuckyRewardReq
    {
        public int rankLevel;
    }

    sealed class RankSetConquerorClearReq
    {
        public int clearCount;
        public eRankingType rankType;
    }

    sealed class UpdateRankResponse : BaseResponse
    {
        public long lastRankUpdatedTicks;
    }

    sealed class GetLuckyRewardResponse : BaseResponse
    {
        public long lastRankUpdatedTicks;
    }

    sealed class SetLastRewardRankResponse : BaseResponse
    {
        /// <summary>
        /// Starts empty, so an answer that nobody filled names no ranking as successful.
        /// </summary>
        public eRankingType[] successTypes = [];
    }
}
