using System.Numerics;
using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Effects;

/// <summary>A beam or a chain through its targets: it strikes at once and is seen a moment longer.</summary>
public class LineProjectile(ProjectileRow inRow) : ProjectileBase(inRow)
{
    private const float DURATION_SECONDS = 0.3f;

    private float curSec;

    /// <summary>The places it was drawn through.</summary>
    protected List<Vector2> Line { get; } = [];

    public override void Init()
    {
        base.Init();
        curSec = 0;
        Line.Clear();
    }

    public override void SetTarget(UnitBase inTarget) => SetTarget(WorldPosition, [inTarget]);

    public override void SetTarget(Vector2 inStartPos, List<UnitBase> inTargets)
    {
        base.SetTarget(inStartPos, inTargets);
        curSec = 0;
        Line.Clear();
        Line.Add(inStartPos);
        foreach (var unit in inTargets) Line.Add(unit.WorldPosition);
        if (Row.IsForOne)
        {
            if (mainTarget is { } target) Hit(target);
            return;
        }
        foreach (var unit in inTargets.ToArray())
            if (unit.IsTargetAble()) Hit(unit);
    }

    protected override void OnUpdate()
    {
        if (isPlaying) base.OnUpdate();
        else if ((curSec += Clock.Delta) >= DURATION_SECONDS) Return();
    }

    protected override void Fly(float inDelta)
    {
        curSec += inDelta;
        if (curSec >= DURATION_SECONDS) Return();
    }

    /// <summary>Nobody is left: it fades from now on, even in a pause.</summary>
    protected override void OnComplete() => (isPlaying, curSec) = (false, 0);
}
