/*
 * Declares the calls that claim a rank reward, refresh the last one and fetch a ranking. The
 * ranking's type and period together choose the list, and its answer alone carries no role.
 */
namespace Fair.Protocol;

public sealed class Rank_GetLuckyRankReward : ReqBase<Rank_GetLuckyRankRewardR>
{
    public int rankLevel;
}

public sealed class Rank_GetLuckyRankRewardR : RespBase
{
    public GDRole? role;
    public long lastRankUpdatedTicks; // Unix seconds
}

public sealed class Rank_RefreshLastReward : ReqBase<Rank_RefreshLastRewardR>;

public sealed class Rank_RefreshLastRewardR : RespBase
{
    public GDRole? role;
}

public sealed class Rank_ScoreList : ReqBase<Rank_ScoreListR>
{
    public EMRankingType rankType;
    public bool isLast; // The list of the period before
}

public sealed class Rank_ScoreListR : RespBase
{
    public List<GDRankingData>? rankList;
    /// <summary>
    /// Apart from rankList, and null when the message leaves it out.
    /// </summary>
    public GDRankingData? myRank;
}
