using Fair.Tables;

namespace Fair.Rules.Records;

/// <summary>Rewards of the rankings.</summary>
public interface IRankRpc
{
    Task<GetLuckyRewardResponse> GetLuckyRankReward(GetLuckyRewardReq request);

    Task<SetLastRewardRankResponse> GetLastReward(RankLastRewardReq request);

    Task<UpdateRankResponse> SetConquerorClearCount(RankSetConquerorClearReq request);

    abstract class Response
    {
        public int ErrorCode { get; set; }
    }

    sealed class RankLastRewardReq
    {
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

    sealed class UpdateRankResponse : Response
    {
        public long lastRankUpdatedTicks;
    }

    sealed class GetLuckyRewardResponse : Response
    {
        public long lastRankUpdatedTicks;
    }

    sealed class SetLastRewardRankResponse : Response
    {
        public eRankingType[] successTypes = [];
    }
}
