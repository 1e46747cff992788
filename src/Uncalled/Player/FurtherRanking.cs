using Fair.Game.Online;
using Fair.Tables;

namespace Fair.Game.Player;

/// <summary>How a game keeps its own count of the rankings. This one takes over what its server counts.</summary>
public static class FurtherRanking
{
    private static DateTime NextMonday => TimeStandard.GetSpecificDayStandardKoreaTime(DayOfWeek.Monday, 0);

    extension(IContentsPartUserRanking inRanking)
    {
        public bool IsRankingOpen(eRankingType inType) => inType switch
        {
            eRankingType.SPEED_RANKING => inRanking.UserRankData.speedRanking.isContentsOpen,
            eRankingType.SPEED_RANKING_HARD => inRanking.UserRankData.speedRanking.isHardContentsOpen,
            eRankingType.CONQUEROR_RANKING => inRanking.UserRankData.conquerorRanking.isContentsOpen,
            eRankingType.CONQUEROR_RANKING_HARD => inRanking.UserRankData.conquerorRanking.isHardContentsOpen,
            _ => false,
        };

        /// <summary>Takes over the answer to a claim. When the server's day has turned, the track begins anew instead.</summary>
        public bool SyncLuckyRanking(int point, int level, long ticks)
        {
            if (!ContentsPartSystem.Instance.IsLoaded) return false;
            var (lucky, time) = (inRanking.UserRankData.luckyRanking, ticks < 0 ? TimeStandard.KoreaUtc.ToStandardTime() : new DateTime(ticks, DateTimeKind.Utc));
            if (lucky.ResetLuckyRankData(time)) return true;
            (lucky.lastLuckyRank, lucky.lastLuckyRankDate) = (Math.Max(lucky.lastLuckyRank, level), time);
            if (point >= 0) lucky.luckyPoint = point;
            return true;
        }

        /// <summary>The points of the role count, whatever is given.</summary>
        public void SetLuckyPoint(int point)
        {
            inRanking.CheckReset();
            if (Store.Role is { } role) inRanking.UserRankData.luckyRanking.luckyPoint = role.ranking.luckyRanking.luckyPoint;
        }

        /// <summary>The reward of the last week can still be fetched.</summary>
        /// <param name="lastRankTime">When that list was made, in ticks.</param>
        public bool IsAbleToGetLastReward(eRankingType rankType, long lastRankTime) => inRanking.TimeOf(rankType) is { } time && time < lastRankTime;

        public void SetLastRewardCreateTime(eRankingType rankType, long lastRankTime)
        {
            var (speed, conqueror) = (inRanking.UserRankData.speedRanking, inRanking.UserRankData.conquerorRanking);
            switch (rankType)
            {
                case eRankingType.SPEED_RANKING: speed.previousSpeedRewardTime = lastRankTime; break;
                case eRankingType.SPEED_RANKING_HARD: speed.previousHardRewardTime = lastRankTime; break;
                case eRankingType.CONQUEROR_RANKING: conqueror.previousConquerorRewardTime = lastRankTime; break;
                case eRankingType.CONQUEROR_RANKING_HARD: conqueror.previousHardRewardTime = lastRankTime; break;
            }
        }

        /// <summary>Counts for this week; the first count of a new week only begins it.</summary>
        public Task TrySetConquerorClearCount(eRankingType rankType, int count, bool needServer)
        {
            if (needServer) return Task.CompletedTask;
            var conqueror = inRanking.UserRankData.conquerorRanking;
            if (conqueror.lastConquerorRankDate < NextMonday) (conqueror.lastConquerorRankClearCount, conqueror.lastHardRankClearCount) = (0, 0);
            else if (rankType == eRankingType.CONQUEROR_RANKING) conqueror.lastConquerorRankClearCount = count;
            else conqueror.lastHardRankClearCount = count;
            conqueror.lastConquerorRankDate = NextMonday;
            return Task.CompletedTask;
        }

        private long? TimeOf(eRankingType inType) => inType switch
        {
            eRankingType.SPEED_RANKING => inRanking.UserRankData.speedRanking.previousSpeedRewardTime,
            eRankingType.SPEED_RANKING_HARD => inRanking.UserRankData.speedRanking.previousHardRewardTime,
            eRankingType.CONQUEROR_RANKING => inRanking.UserRankData.conquerorRanking.previousConquerorRewardTime,
            eRankingType.CONQUEROR_RANKING_HARD => inRanking.UserRankData.conquerorRanking.previousHardRewardTime,
            _ => null,
        };
    }
}
