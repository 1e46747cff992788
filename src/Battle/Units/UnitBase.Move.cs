using System.Numerics;

namespace Fair.Game.Battle.Units;

public abstract partial class UnitBase
{
    private static readonly Vector2 lookLeft = new(1, 1);
    private static readonly Vector2 lookRight = new(-1, 1);

    private Tween? moveSequence;

    public bool IsLookingRight
    {
        get => dirContainer.Scale.X < 0;
        set
        {
            if (value == IsLookingRight) return;
            dirContainer.Scale = value ? lookRight : lookLeft;
            unitGO.X = -unitGO.X; // it is shown where it was
        }
    }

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
        PlayAgain(ANIMATION_NAME_MOVE, inAniSpeed);
    }

    public void StartNonBattleIdle()
    {
        unitAnimatorSpeed = 1;
        PlayAgain(ANIMATION_NAME_IDLE);
        LookAhead();
    }

    /// <summary>Those who came for one wave only lie down with its end, whatever they were about.</summary>
    public virtual void StartNonBattleDead()
    {
        if (!isInBattle) return;
        activeSimulation = false;
        ClearUnitCoroutine();
        ShowHpBar(false);
        unitAnimatorSpeed = 1;
        PlayAgain(ANIMATION_NAME_DEAD);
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
