/*
 * Counts down a wait and then lets one burst of sparks go at a scattered place. The rocket's
 * number picks its colours, its place and the wait for the next one. Particles, added as a child,
 * takes over the sparks, and hiding the node stops them.
 */
using System.Numerics;

namespace Fair.Game.Look;

/// <summary>Rockets that burst over the fair, one after another.</summary>
public sealed class Fireworks : Node
{
    private const float LEAST_WAIT = 0.25f, MOST_WAIT = 0.7f;
    private const int SPARKS = 42;

    private static readonly ParticleStyle[] styles =
    [
        Sparks(0xFFE27A, 0xFFAE2B), Sparks(0xFF9CB0, 0xFF5566), Sparks(0x8FE0FF, 0x5FC8FF), Sparks(0xB7F26B, 0x8AF0A8), Sparks(0xE0B8FF, 0xB968F2),
    ];

    private readonly Particles particles = new(512);
    /// <summary>
    /// Starts at 0, so the first update already sends a rocket.
    /// </summary>
    private float wait;
    private int rockets;

    public Fireworks() => Add(particles);

    protected override void OnUpdate()
    {
        // Unscaled time keeps the rockets' pace apart from the game's speed.
        wait -= Clock.UnscaledDelta;
        if (wait > 0) return;
        rockets++;
        wait = float.Lerp(LEAST_WAIT, MOST_WAIT, Scatter.Of(rockets, 5));
        var place = new Vector2(float.Lerp(80, 1000, Scatter.Of(rockets, 3)), float.Lerp(160, 620, Scatter.Of(rockets, 7)));
        // The styles take turns. Counting begins at 1, so the second style comes first.
        particles.Burst(styles[rockets % styles.Length], place, SPARKS);
    }

    protected override void OnHide() => particles.Stop();

    private static ParticleStyle Sparks(uint inLight, uint inDark) => new()
    {
        Shape = eParticleShape.Spark,
        Colors = [Colors.Of(inLight), Colors.Of(inDark), Colors.White],
        Speed = (380, 560),
        Life = (0.8f, 1.4f),
        Size = (46, 10),
        Gravity = 130,
        Drag = 2.2f,
        Spin = 90,
    };
}
