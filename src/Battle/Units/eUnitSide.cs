/*
 * Tells the two sides apart; an unset value is NONE, neither.
 */
namespace Fair.Game.Battle.Units;

public enum eUnitSide
{
    NONE,
    PLAYER,
    ENEMY,
}
