/*
 * Pairs a success flag with leaderboard ids; equality compares the list by reference.
 */
namespace Fair.Game.Bridge.Backend;

public sealed record RankIdsResult(bool IsSuccess, List<string> RankIds);
