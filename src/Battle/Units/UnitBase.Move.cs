using System.Numerics;

namespace Fair.Game.Battle.Units;

// Where it looks, and how it walks outside the fight.
public abstract partial class UnitBase
{
    private Tween? moveSequence;

    /// <summary>It is on its way to a place outside the fight.</summary>
    public bool IsWalking => moveSequence is { IsRunning: true };

    public void UpdateLookAtMoveDir(float inTargetPosX) => IsLookingRight = WorldPosition.X < inTargetPosX;

    public void UpdateLookAtAttackDir(float inTargetPosX) => UpdateLookAtMoveDir(inTargetPosX);

    /// <summary>The run onto the field.</summary>
    public virtual Tween WaveStartMoveUnit(float inDuration, Vector2 inTargetPos) => MoveUnit(inDuration, inTargetPos, 4);

    /// <summary>On to the next meadow.</summary>
    public virtual Tween NextWaveMoveUnit(float inDuration, Vector2 inTargetPos) => MoveUnit(inDuration, inTargetPos, 3);

    /// <summary>A walk outside the fight. It stands still in a pause; what follows can be said with <c>Then</c>.</summary>
    public virtual Tween MoveUnit(float inDuration, Vector2 inTargetPos, float inAniSpeed)
    {
        StartNonBattleRun(inTargetPos.X - WorldPosition.X, inAniSpeed);
        StopMoving();
        return moveSequence = this.MoveTo(inTargetPos, inDuration, Ease.Linear).OnGameTime().Then(StartNonBattleIdle);
    }

    /// <summary>0 keeps the way it looks.</summary>
    public void StartNonBattleRun(float inDirection, float inAniSpeed)
    {
        if (inDirection != 0) IsLookingRight = inDirection > 0;
        Body.PlayAgain(ANIMATION_NAME_MOVE, inAniSpeed);
    }

    public void StartNonBattleIdle()
    {
        unitAnimatorSpeed = 1;
        Body.PlayAgain(ANIMATION_NAME_IDLE);
        LookAhead();
    }

    /// <summary>Those who came for one wave only lie down with its end, whatever they were about.</summary>
    public virtual void StartNonBattleDead()
    {
        if (!isInBattle) return;
        activeSimulation = false;
        ClearUnitCoroutine();
        ShowHpBar(false);
        shadowTrans.IsActive = false;
        unitAnimatorSpeed = 1;
        Body.PlayAgain(ANIMATION_NAME_DEAD);
    }

    public void StopMoving()
    {
        moveSequence?.Stop();
        moveSequence = null;
    }

    private void LookAhead() => IsLookingRight = UnitSide == eUnitSide.PLAYER;

    private void UpdateMove(bool isPause)
    {
        if (moveSequence is not { IsRunning: true } || moveSequence.IsPaused == isPause) return;
        if (isPause) moveSequence.Pause();
        else moveSequence.Resume();
    }
}
