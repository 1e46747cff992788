using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// All sparks, puffs and leaves of a field or screen: a fixed number of places, used again and again, drawn in one stroke.
/// When all places are taken, the new ones do not come.
/// </summary>
public sealed class Particles(int inMost = 1024) : Upright("Particles")
{
    private readonly Particle[] flying = new Particle[inMost];
    private readonly SheetBatch batch = new(ParticleAtlas.Image, SKMipmapMode.Linear);
    private readonly Random random = new(7); // only for the eye, so it may be the same in every fight

    public int Count { get; private set; }

    /// <summary>Throws some at once, every way. The place is on the field or the screen.</summary>
    public void Burst(ParticleStyle inStyle, Vector2 inAt, int inCount)
    {
        var place = ToInside(inAt);
        for (int i = 0; i < inCount && Count < flying.Length; i++)
        {
            float angle = random.NextSingle() * MathF.Tau;
            flying[Count++] = new Particle
            {
                Style = inStyle,
                Place = place,
                Speed = new Vector2(MathF.Sin(angle), -MathF.Cos(angle)) * Between(inStyle.Speed),
                Life = Between(inStyle.Life),
                Turn = inStyle.Spin == 0 ? 0 : random.NextSingle() * MathF.Tau,
                Spin = (random.NextSingle() * 2 - 1) * inStyle.Spin * (MathF.PI / 180),
                Color = inStyle.Colors[random.Next(inStyle.Colors.Length)],
            };
        }
    }

    public void Stop() => Count = 0;

    protected override void OnUpdate()
    {
        float delta = IsOnField ? Clock.Delta : Clock.UnscaledDelta;
        for (int i = Count - 1; i >= 0; i--)
        {
            ref var particle = ref flying[i];
            particle.Age += delta;
            if (particle.Age >= particle.Life)
            {
                particle = flying[--Count];
                continue;
            }
            particle.Speed *= MathF.Max(0, 1 - particle.Style.Drag * delta);
            particle.Speed.Y += particle.Style.Gravity * delta;
            particle.Place += particle.Speed * delta;
            particle.Turn += particle.Spin * delta;
        }
    }

    protected override void OnDraw(Painter inPainter)
    {
        for (int i = 0; i < Count; i++)
        {
            ref var particle = ref flying[i];
            float share = particle.Age / particle.Life;
            var (first, last) = particle.Style.Size;
            float fade = MathF.Min(1, 3 * (1 - share)); // only in the last third: until then its ink is full
            batch.Add(inPainter, ParticleAtlas.RoomOf(particle.Style.Shape), particle.Place, first + (last - first) * share,
                particle.Turn, particle.Color.WithAlpha((byte)(particle.Color.Alpha * fade)));
        }
        batch.Draw(inPainter);
    }

    private float Between((float Least, float Most) inRange) => inRange.Least + (inRange.Most - inRange.Least) * random.NextSingle();

    private struct Particle
    {
        public ParticleStyle Style;
        public Vector2 Place, Speed;
        public float Age, Life, Turn, Spin;
        public SKColor Color;
    }
}
