using Fair.Protocol;

namespace Fair.Server;

/// <summary>By now the mail has brought what last week was worth.</summary>
public sealed class RankRefreshLastReward : Rule<Rank_RefreshLastReward, Rank_RefreshLastRewardR>
{
    protected override void Answer(Rank_RefreshLastReward inAsked, Rank_RefreshLastRewardR outAnswer, Turn inTurn) { }
}
