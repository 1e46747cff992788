/*
 * Tells wave kinds apart by number; one left unset reads as Sine, 0.
 */
namespace Fair.Engine;

internal enum eWave
{
    Sine,
    Tri,
    Saw,
    Square,
    Noise,
    Struck,
    Pluck,
}
