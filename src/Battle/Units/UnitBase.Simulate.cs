namespace Fair.Game.Battle.Units;

// Its time: once a frame, and the routines that it starts.
public abstract partial class UnitBase
{
    /// <summary>Starts a routine of the fight in place of the one that runs under its name. It stands still in a pause and ends with the fight.</summary>
    public void StartUnitCoroutine(string inKey, IEnumerable<Step> inCoroutine) => StartRoutine(inKey, inCoroutine);

    public void StopUnitCoroutine(string inKey) => StopRoutine(inKey);

    public void ClearUnitCoroutine() => StopRoutines();

    /// <summary>What waited when the pause began waits for the rest of its time after it.</summary>
    public void PauseSimulate(bool inPause)
    {
        Body.Hold(inPause);
        if (!activeSimulation) return;
        if (inPause) PauseRoutines();
        else ResumeRoutines();
    }

    protected override void OnUpdate()
    {
        bool isPause = Battle.isPause;
        UpdateMove(isPause);
        DrawOrder = Field.OrderAt(Y + Aside.Y);
        if (!activeSimulation)
        {
            if (CurrentState == SpawnState.Instance) Mind.Breathe(); // nobody leads it on from its arrival yet
            return;
        }
        if (!isPause)
        {
            Mind.Update(Clock.Delta);
            Numbers.Update(Clock.Delta);
        }
        ForceActionController.OnUpdate(isPause, Clock.Delta);
    }

    private IEnumerable<Step> StartUnitUpdater()
    {
        yield return Step.EndOfFrame; // what the fight begins with comes first
        while (activeSimulation && isInBattle)
        {
            OnUnitUpdater();
            Buffs.Update(Clock.Delta);
            Debuffs.Update(Clock.Delta);
            yield return Step.EndOfFrame;
        }
    }
}
