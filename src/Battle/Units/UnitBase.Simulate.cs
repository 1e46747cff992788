namespace Fair.Game.Battle.Units;

public abstract partial class UnitBase
{
    private const float COOLING_PER_ATTACK_SPEED = 0.6f;

    /// <summary>Starts a routine of the fight in place of the one that runs under its name. It stands still in a pause and ends with the fight.</summary>
    public void StartUnitCoroutine(string inKey, IEnumerable<Step> inCoroutine) => StartRoutine(inKey, inCoroutine);

    public void StopUnitCoroutine(string inKey) => StopRoutine(inKey);

    public void ClearUnitCoroutine() => StopRoutines();

    /// <summary>Routines that waited when the pause began take their next step at once when it ends.</summary>
    public void PauseSimulate(bool inPause)
    {
        HoldAnimator(inPause);
        if (!activeSimulation) return;
        if (inPause) PauseRoutines();
        else ResumeRoutines();
    }

    protected virtual void OnSimulateUpdaterFromBuff() => UpdateBuffs(Clock.Delta);

    protected virtual void OnSimulateUpdaterFromDebuff() => UpdateDebuffs(Clock.Delta);

    protected override void OnUpdate()
    {
        bool isPause = Battle.isPause;
        UpdateMove(isPause);
        DrawOrder = Field.OrderAt(Y + Aside.Y);
        if (!activeSimulation)
        {
            BreatheAfterSpawn();
            return;
        }
        if (!isPause)
        {
            stateMachine.Update();
            attackCoolTime -= Clock.Delta * statData.AtkSpdValue * COOLING_PER_ATTACK_SPEED;
            UpdateTexts(Clock.Delta);
        }
        ForceActionController.OnUpdate(isPause, Clock.Delta);
    }

    private IEnumerable<Step> StartUnitUpdater()
    {
        yield return Step.EndOfFrame; // what the fight begins with comes first
        while (activeSimulation && isInBattle)
        {
            OnUnitUpdater();
            OnSimulateUpdaterFromBuff();
            OnSimulateUpdaterFromDebuff();
            yield return Step.EndOfFrame;
        }
    }
}
