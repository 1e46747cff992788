/*
 * Tells buffs apart; an unset value is NONE, no buff.
 */
namespace Fair.Game.Battle.Units;

public enum eBuffType
{
    NONE,
    ATK_UP,
    ATK_SPD_UP,
    HP_UP,
    MOV_SPD_UP,
    DODGE_PROB_UP,
    DURATION_HEALING,
    IMMUNED,
    CLOAKING,
    DEF_WEIGHT,
    CRI_PROB_UP,
}
