/*
 * Tells how a hit turned out; an unset value is NORMAL.
 */
namespace Fair.Game.Battle.Units;

public enum eDamageType
{
    NORMAL,
    MISS,
    CRITICAL,
}
