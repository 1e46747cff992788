using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <summary>Those whom somebody can choose from, and the ways to choose. Nobody is chosen who cannot be hit.</summary>
public interface IFindTargetModule
{
    /// <summary>At least one is still in the fight, though perhaps out of sight.</summary>
    bool HasTarget { get; }

    /// <summary>All of them, also those who have fallen since.</summary>
    IReadOnlyList<FindTargetData> Targets { get; }

    FindTargetData? RandomTarget(Vector2 inPos);

    FindTargetData? NearTarget(Vector2 inPos);

    FindTargetData? FarTarget(Vector2 inPos);

    FindTargetData? LessHpTarget(Vector2 inPos);

    FindTargetData? MoreHpTarget(Vector2 inPos);

    FindTargetData? LessHpRatioTarget(Vector2 inPos);

    FindTargetData? MoreHpRatioTarget(Vector2 inPos);

    List<FindTargetData> GetTargetsFromAcendingDistance(Vector2 inPos);

    /// <summary>
    /// Those who stand within the distance, their own size included, from the nearest on. The first who does not ends the list,
    /// even if a larger one behind would still be reached.
    /// </summary>
    List<FindTargetData> GetTargetsInDistance(float inDistance, Vector2 inPos);

    /// <summary>The choice that suits the finder's nature.</summary>
    FindTargetData? GetTarget(UnitBase inFinderUnit);
}
