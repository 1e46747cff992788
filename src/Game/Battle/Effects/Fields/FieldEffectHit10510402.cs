/*
 * A trigger box keeps a list of the units inside it, and each strike goes through that list.
 * SetEffect starts the opening, OnUpdate counts it down and leaves the work to the base class
 * while the phase is Loop, and OnComplete starts the closing, at whose end the effect despawns.
 * One countdown, dTimeSec, serves both opening and closing.
 */
using System.Numerics;
using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Effects;

/// <summary>The crane's repulse beam strikes whoever touches it. It opens for half a second before its time runs, and closes for another half.</summary>
public sealed class FieldEffectHit10510402 : FieldEffectHitBase
{
    public const float LENGTH = 9;
    public const float WIDTH = 0.9f;

    private const float PHASE_SECONDS = 0.5f;

    private readonly List<UnitBase> targetList = [];
    private float dTimeSec;

    public FieldEffectHit10510402(FieldEffectRow inRow) : base(inRow)
    {
        var trigger = new BoxBody(new Vector2(LENGTH, WIDTH), 0) { Position = new Vector2(LENGTH / 2, 0) };
        trigger.Entered += Enter;
        trigger.Left += body => targetList.Remove((body.Parent as UnitBase)!);
        Add(trigger);
    }

    public eBeamPhase Phase { get; private set; }

    /// <summary>How far the present opening or closing is, from 0 to 1.</summary>
    public float PhaseShare => 1 - dTimeSec / PHASE_SECONDS;

    public override void Init()
    {
        base.Init();
        targetList.Clear();
        dTimeSec = 0;
    }

    protected override void SetEffect()
    {
        base.SetEffect();
        (Phase, dTimeSec) = (eBeamPhase.Start, PHASE_SECONDS);
    }

    protected override void OnUpdate()
    {
        if (Phase == eBeamPhase.Loop)
        {
            base.OnUpdate();
            return;
        }
        // In a pause the subtraction is not reached, so opening and closing stand still.
        if (Battle.isPause || (dTimeSec -= Clock.Delta) > 0) return;
        if (Phase == eBeamPhase.Start) Phase = eBeamPhase.Loop;
        else Battle.Despawn(this);
    }

    protected override void Strike()
    {
        // A copy is walked, so the trigger may change the list during a hit; a unit that has left
        // the battle meanwhile is skipped.
        foreach (var unit in targetList.ToArray())
            if (unit.isInBattle) OnActionTargets(unit);
    }

    protected override void OnComplete() => (Phase, dTimeSec) = (eBeamPhase.End, PHASE_SECONDS);

    private void Enter(Body inBody)
    {
        if (inBody.Parent is UnitBase unit && unit.UnitSide == targetSide && !targetList.Contains(unit)) targetList.Add(unit);
    }
}
