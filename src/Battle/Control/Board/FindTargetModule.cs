/*
 * Picks targets out of one list of candidates that the caller hands in. The health and distance
 * selectors go through Sorted, which leaves out those who cannot be targeted, while RandomTarget
 * filters for itself. GetTarget sends a finder to one of them by its target type. Distances are
 * written into the shared FindTargetData objects, so a query from another place also changes what
 * an earlier result shows.
 */
using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <summary>
/// Those whom a unit, a skill or an effect can choose from, as they stood when it asked.
/// Of equals, the near and the weak selectors take the first and the far and the strong ones the last.
/// </summary>
public sealed class FindTargetModule(List<FindTargetData> inTargets, Well512 inWell512) : IFindTargetModule
{
    /// <summary>
    /// Does not ask IsTargetAble, so true is no promise that a selector will find somebody.
    /// </summary>
    public bool HasTarget => inTargets.Exists(target => target.TargetUnit.isInBattle);

    public IReadOnlyList<FindTargetData> Targets => inTargets;

    public List<FindTargetData> GetTargetsFromAcendingHp => Sorted(target => target.TargetUnit.statData.CurrentHp);

    /// <summary>Whole numbers: 0 for everybody who is hurt, 1 for the others.</summary>
    public List<FindTargetData> GetTargetsFromAcendingHpRatio =>
        Sorted(target => target.TargetUnit.statData.CurrentHp / target.TargetUnit.statData.HpValue);

    public FindTargetData? RandomTarget(Vector2 inPos)
    {
        // Health is asked for as well here, which the sorted selectors do not do. With nobody left
        // it returns before drawing, so the generator does not advance.
        var able = inTargets.FindAll(target => target.TargetUnit.IsTargetAble() && target.TargetUnit.statData.CurrentHp > 0);
        return able.Count == 0 ? null : Measured(able[(int)inWell512.Next(0, able.Count)], inPos);
    }

    public FindTargetData? NearTarget(Vector2 inPos) => GetTargetsFromAcendingDistance(inPos).FirstOrDefault();

    public FindTargetData? FarTarget(Vector2 inPos) => GetTargetsFromAcendingDistance(inPos).LastOrDefault();

    public FindTargetData? LessHpTarget(Vector2 inPos) => Measured(GetTargetsFromAcendingHp.FirstOrDefault(), inPos);

    public FindTargetData? MoreHpTarget(Vector2 inPos) => Measured(GetTargetsFromAcendingHp.LastOrDefault(), inPos);

    public FindTargetData? LessHpRatioTarget(Vector2 inPos) => Measured(GetTargetsFromAcendingHpRatio.FirstOrDefault(), inPos);

    public FindTargetData? MoreHpRatioTarget(Vector2 inPos) => Measured(GetTargetsFromAcendingHpRatio.LastOrDefault(), inPos);

    public List<FindTargetData> GetTargetsFromAcendingDistance(Vector2 inPos)
    {
        // The sort reads the stored Distance, so it has to be measured from this place first.
        foreach (var target in inTargets) target.UpdateDistance(inPos);
        return Sorted(target => target.Distance);
    }

    public List<FindTargetData> GetTargetsInDistance(float inDistance, Vector2 inPos)
    {
        var near = GetTargetsFromAcendingDistance(inPos);
        // The list is cut at the first one out of reach. With inDistance 2, distances 2.3, 2.6 and
        // 2.9 and sizes 0.5, 0.5 and 1, only the first stays, as 2.6 > 2.5 ends the list.
        int end = near.FindIndex(target => target.Distance > target.TargetUnit.UnitAreaSize + inDistance);
        return end < 0 ? near : near.GetRange(0, end);
    }

    public FindTargetData? GetTarget(UnitBase inFinderUnit)
    {
        var pos = inFinderUnit.WorldPosition;
        return inFinderUnit.UnitTargetType switch
        {
            0 => RandomTarget(pos),
            2 => FarTarget(pos),
            3 => LessHpTarget(pos),
            4 => MoreHpTarget(pos),
            _ => NearTarget(pos),
        };
    }

    /// <param name="inDegree">The whole opening of the arc.</param>
    public List<FindTargetData> GetTargetsInArc(float inDistance, Vector2 inCenterDir, float inDegree, Vector2 inPos)
    {
        // Half the opening lies on each side of the centre: 90 degrees gives cos 45, about 0.71.
        // The dot product is compared with this cosine, so inCenterDir must have length 1; it is
        // not normalised here.
        float edge = MathF.Cos(inDegree * 0.5f * (MathF.PI / 180));
        return GetTargetsInDistance(inDistance, inPos)
            .FindAll(target => Vector2.Dot(inCenterDir, Direction.Between(inPos, target.TargetUnit.WorldPosition)) >= edge);
    }

    /// <summary>
    /// Choosing by health or by chance leaves Distance as some earlier query set it, so it is
    /// measured again before the target is handed out.
    /// </summary>
    private static FindTargetData? Measured(FindTargetData? inTarget, Vector2 inPos)
    {
        inTarget?.UpdateDistance(inPos);
        return inTarget;
    }

    /// <summary>Keeps the order of equals.</summary>
    private List<FindTargetData> Sorted<T>(Func<FindTargetData, T> inKey) =>
        [.. inTargets.Where(target => target.TargetUnit.IsTargetAble()).OrderBy(inKey)];
}
