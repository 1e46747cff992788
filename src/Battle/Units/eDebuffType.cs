/*
 * Tells debuffs apart; an unset value is NONE, no debuff.
 */
namespace Fair.Game.Battle.Units;

public enum eDebuffType
{
    NONE,
    ATK_DOWN,
    ATK_SPD_DOWN,
    MOV_SPD_DOWN,
    MOV_SPD_DOWN_STK,
    TAUNTED,
    POISON,
    POISON_MUSHROOM,
    HEAL_REDUCTION,
}
