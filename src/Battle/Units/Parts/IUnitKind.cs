namespace Fair.Game.Battle.Units;

/// <summary>What a unit's mind leaves to its kind.</summary>
internal interface IUnitKind
{
    void EnterIdle();

    /// <summary>Chooses an attack and begins it.</summary>
    void EnterAttack();

    void ExitAttack();

    void EnterDead();

    /// <summary>It has fallen and lies still.</summary>
    void LeaveField();
}
