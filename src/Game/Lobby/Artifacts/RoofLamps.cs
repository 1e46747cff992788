/*
 * Hangs a row of glows along an arc and lets their brightness swing, each out of step with its
 * neighbour.
 */
namespace Fair.Game.Lobby;

/// <summary>The light of the lamps along the wagon's roof, which flickers a little.</summary>
public sealed class RoofLamps : Overlay
{
    private const int LAMPS = 13;
    private const float FIRST = 36, STEP = 84, TOP = 220, SAG = 74.5f, SIZE = 84;

    public RoofLamps()
    {
        for (int i = 0; i < LAMPS; i++)
        {
            // Runs from -1 at lamp 0 over 0 at lamp 6 to 1 at lamp 12; squared, it puts the outer
            // lamps 74.5 lower than the middle one.
            float aside = 2 * i / (LAMPS - 1f) - 1;
            Add(new Glow(Colors.GoldText.At(0.7f)).At(FIRST + STEP * i - SIZE / 2, TOP + SAG * aside * aside - SIZE / 2, SIZE, SIZE));
        }
    }

    protected override void OnUpdate()
    {
        // Alpha swings between 0.1 and 1. The index relies on the lamps being the first children.
        for (int i = 0; i < LAMPS; i++) Children[i].Alpha = 0.55f + 0.45f * MathF.Sin((float)Clock.RealTime * 2.4f + 2.1f * i);
    }
}
