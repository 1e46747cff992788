/*
 * Tells a unit's stats apart; without a NONE, an unset value is HP.
 */
namespace Fair.Game.Battle.Units;

public enum eUnitStatType
{
    HP,
    SP,
    MOV_SPEED,
    ATK_VALUE,
    ATK_SPEED,
    ATK_RANGE,
    CRI_PROB,
    CRI_VALUE,
    DEF_WEIGHT,
    DMG_REFLECTION,
    ATK_STEAL,
    SP_CHARGE,
}
