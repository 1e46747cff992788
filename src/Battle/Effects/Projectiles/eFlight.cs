/*
 * Names the ways a projectile travels, one for each ProjectileTable helper.
 */
namespace Fair.Game.Battle.Effects;

public enum eFlight
{
    Arched,
    Straight,
    Beam,
}
