using Fair.Engine;

namespace Fair.TestKit;

/// <summary>Lets particles go as long as it is active, wherever it is carried.</summary>
public sealed class Emitter(Particles inParticles, ParticleStyle inStyle, float inPerSecond) : Node
{
    private float due;

    protected override void OnUpdate()
    {
        due += inPerSecond * Clock.Delta;
        int count = (int)due;
        due -= count;
        if (count > 0) inParticles.Burst(inStyle, WorldPosition, count);
    }
}
