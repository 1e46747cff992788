/*
 * Names the three successive stages of a beam, from start to end.
 */
namespace Fair.Game.Battle.Effects;

public enum eBeamPhase
{
    Start,
    Loop,
    End,
}
