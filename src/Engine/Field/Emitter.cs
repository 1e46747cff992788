namespace Fair.Engine;

/// <summary>Lets particles go as long as it is active, wherever it is carried.</summary>
public sealed class Emitter(Particles inParticles, ParticleStyle inStyle, float inPerSecond) : Node
{
    private float due;

    public float PerSecond { get; set; } = inPerSecond;

    /// <summary>The way they fly, like a clock's hand; 0 is upwards.</summary>
    public float Angle { get; set; }

    protected override void OnUpdate()
    {
        due += PerSecond * (IsOnField ? Clock.Delta : Clock.UnscaledDelta);
        int count = (int)due;
        due -= count;
        if (count > 0) inParticles.Burst(inStyle, WorldPosition, count, Angle);
    }
}
