namespace Fair.Game.Battle.Control;

/// <summary>A reward that was drawn for a challenge.</summary>
/// <param name="RewardType">0 coins, 1 items, 2 cards to choose from.</param>
/// <param name="RewardId">Items: 0 for normal ones, else advanced. Cards: their grade.</param>
public readonly record struct FixedChallengeRewardData(int RewardType, int RewardId, int RewardValue);
