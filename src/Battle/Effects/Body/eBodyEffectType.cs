namespace Fair.Game.Battle.Effects;

/// <summary>What is seen on a unit while something is the matter with it.</summary>
public enum eBodyEffectType
{
    ATK_UP = 1000,
    ATK_SPEED_UP,
    MOVE_SPEED_UP,
    HP_UP,
    ATK_RANGE_UP,
    CRI_PROB_UP,
    DODGE_PROB_UP,
    IMMUNE,
    ATK_SPEED_DOWN = 2000,
    MOVE_SPEED_DOWN,
    POISON,
    TAUNT,
    FROZEN,
    STUN,
    ATK_DOWN,
    POISON_MUSHROOM,
    DODGE_PROB_DOWN,
    HEAL_DOWN,
    HEALING = 3000,
    SP_CHARGE,
    SMOKE = 10000,
}
