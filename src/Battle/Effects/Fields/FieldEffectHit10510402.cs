/*
 * Plays a beam in three phases and strikes the units inside its trigger box. SetField leads to
 * SetEffect, which begins the opening; only in the middle phase does the base class count down the
 * time and call Strike, and its OnComplete begins the closing, after which the beam goes back to
 * the pool. A beam given 3 seconds is thus on the field for about 4. The trigger keeps targetList
 * up to date, and Strike reads it.
 */
using System.Numerics;

namespace Fair.Game.Battle.Effects;

/// <summary>The crane's repulse beam strikes whoever touches it. It opens for half a second before its time runs, and closes for another half.</summary>
public sealed class FieldEffectHit10510402 : FieldEffectHitBase
{
    private const float LENGTH = 9;
    private const float WIDTH = 0.9f;
    private const float PHASE_SECONDS = 0.5f;

    private readonly List<UnitBase> targetList = [];
    private eBeamPhase phase;
    private float dTimeSec;

    public FieldEffectHit10510402(FieldEffectRow inRow) : base(inRow)
    {
        // The box is moved forward by half its length, 4.5, so it begins at the effect's own place
        // and reaches 9 ahead.
        var trigger = new BoxBody(new Vector2(LENGTH, WIDTH)) { Position = new Vector2(LENGTH / 2, 0) };
        trigger.Entered += Enter;
        trigger.Left += body => targetList.Remove((body.Parent as UnitBase)!);
        Add(trigger);
    }

    public override void Init()
    {
        base.Init();
        // The object is used again, so units left from its last use must not be struck by the
        // next.
        targetList.Clear();
        dTimeSec = 0;
    }

    /// <summary>It widens while it opens, and trembles.</summary>
    internal override void Paint(EffectBrush inBrush)
    {
        float rest = dTimeSec / PHASE_SECONDS;
        // Start runs from 1 down to 0 and End from 0 up to 1, while Loop swings between 0.15 and
        // 0.35. The value goes to the brush in the place of the age, with a whole life of 1, so
        // the Look reads its width from there.
        float thinness = phase switch { eBeamPhase.Start => rest, eBeamPhase.End => 1 - rest, _ => 0.25f + 0.1f * MathF.Sin(leftSec * 50) };
        inBrush.Start(WorldPosition, 1, Rotation, thinness, 1, 0);
        inBrush.Line.Add(Vector2.Zero);
        inBrush.Line.Add(Parts.Ahead(inBrush.Turn, LENGTH * Upright.PIXELS_PER_UNIT));
        Row.Look(inBrush);
    }

    protected override void SetEffect()
    {
        // A used beam still has the phase End from its last run, so each start has to set it anew.
        base.SetEffect();
        (phase, dTimeSec) = (eBeamPhase.Start, PHASE_SECONDS);
    }

    protected override void OnUpdate()
    {
        if (phase == eBeamPhase.Loop)
        {
            base.OnUpdate();
            return;
        }
        // The pause is tested first, so the phase time does not run down while the battle is
        // paused.
        if (Battle.isPause || (dTimeSec -= Clock.Delta) > 0) return;
        if (phase == eBeamPhase.Start) phase = eBeamPhase.Loop;
        else Battle.Despawn(this);
    }

    protected override void Strike()
    {
        // A hit can make a body leave the trigger, which removes it from targetList; looping over
        // a copy keeps that from breaking the loop. The check of isInBattle passes over units that
        // an earlier hit of the same strike has taken out.
        foreach (var unit in targetList.ToArray())
            if (unit.isInBattle) OnActionTargets(unit);
    }

    /// <summary>
    /// The base version would despawn the beam at once. Here the end of its time only begins the
    /// closing, and OnUpdate despawns it half a second later.
    /// </summary>
    protected override void OnComplete() => (phase, dTimeSec) = (eBeamPhase.End, PHASE_SECONDS);

    private void Enter(Body inBody)
    {
        // The side is compared on entering only. A unit already listed is not added again, so one
        // strike hits it once.
        if (inBody.Parent is UnitBase unit && unit.UnitSide == targetSide && !targetList.Contains(unit)) targetList.Add(unit);
    }
}
