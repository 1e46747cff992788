/*
 * Offers getters alone, so whoever holds this type cannot assign a stat through it; the Origin
 * members stand beside the values in force, which lets a reader tell base from bonus.
 */
namespace Fair.Game.Battle.Units;

/// <summary>A unit's stats for those who only read them.</summary>
public interface IUnitState
{
    int AttackOriginValue { get; }
    float AttackRangeOrigin { get; }
    float AtkSpdOrigin { get; }
    float MoveSpeedOrigin { get; }
    int HpOriginValue { get; }
    int AttackValue { get; }
    float AttackRange { get; }
    float AtkSpdValue { get; }
    int CriProbValue { get; }
    float CriValue { get; }
    float MoveSpeed { get; }
    float DefWeight { get; }
    float DmgRefWeight { get; }
    int HpValue { get; }
    int CurrentHp { get; }
    int SpValue { get; }
    int CurrentSp { get; }
}
