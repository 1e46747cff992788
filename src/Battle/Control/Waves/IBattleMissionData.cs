/*
 * Lets readers follow a mission without setters; MissionControl writes through BattleMissionData
 * instead.
 */
namespace Fair.Game.Battle.Control;

/// <summary>One mission of the run.</summary>
public interface IBattleMissionData
{
    BattleMissionInfo InfoData { get; }

    bool isComplete { get; }

    int MaxValue { get; }

    int ProgressValue { get; }

    IReadOnlyDictionary<int, int> ProgressData { get; }
}
