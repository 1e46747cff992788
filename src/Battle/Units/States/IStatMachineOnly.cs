namespace Fair.Game.Battle.Units;

/// <summary>What the state machine asks of a unit; nobody else calls it.</summary>
public interface IStatMachineOnly
{
    void EnterSpawn();
    void UpdateSpawn();
    void ExitSpawn();
    void EnterIdle();
    void UpdateIdle();
    void ExitIdle();
    void EnterMove();
    void UpdateMove();
    void ExitMove();
    void EnterAttack();
    void UpdateAttack();
    void ExitAttack();
    void EnterDead();
    void UpdateDead();
    void ExitDead();
    void EnterStun();
    void UpdateStun();
    void ExitStun();
    void EnterFrozen();
    void UpdateFrozen();
    void ExitFrozen();
}
