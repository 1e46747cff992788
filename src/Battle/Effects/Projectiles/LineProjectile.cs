using System.Numerics;

namespace Fair.Game.Battle.Effects;

/// <summary>A beam or a chain through its targets: it strikes at once and is seen a moment longer.</summary>
public class LineProjectile(ProjectileRow inRow) : ProjectileBase(inRow)
{
    private const float DURATION_SECONDS = 0.3f;

    private readonly List<Vector2> line = [];
    private float curSec;

    /// <summary>How fast it flickers.</summary>
    protected virtual float Speed => 1;

    public override void Init()
    {
        base.Init();
        curSec = 0;
        line.Clear();
    }

    public override void SetTarget(UnitBase inTarget) => SetTarget(WorldPosition, [inTarget]);

    public override void SetTarget(Vector2 inStartPos, List<UnitBase> inTargets)
    {
        base.SetTarget(inStartPos, inTargets);
        curSec = 0;
        line.Clear();
        line.Add(inStartPos + AsideOf(damageData.AttackerUnit));
        foreach (var unit in inTargets) line.Add(unit.WorldPosition + unit.Aside + new Vector2(0, BODY_HEIGHT));
        if (Row.IsForOne)
        {
            if (mainTarget is { } target) Hit(target);
            return;
        }
        foreach (var unit in inTargets.ToArray())
            if (unit.IsTargetAble()) Hit(unit);
    }

    /// <summary>It points at a place and strikes nobody.</summary>
    public override void SetTarget(Vector2 inTargetPos, eUnitSide inSide)
    {
        base.SetTarget(inTargetPos, inSide);
        line.Add(WorldPosition);
        line.Add(inTargetPos);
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

    internal override void Paint(EffectBrush inBrush)
    {
        if (line.Count == 0) return;
        inBrush.Start(line[0], 1, 0, curSec * Speed, DURATION_SECONDS * Speed, 0);
        foreach (var place in line) inBrush.Line.Add(EffectBrush.ToDrawing(place - line[0]));
        Row.Look(inBrush);
    }

    /// <summary>Nobody is left: it fades from now on, even in a pause.</summary>
    protected override void OnComplete() => (isPlaying, curSec) = (false, 0);
}
