/*
 * Puts the scene together from child nodes and passes the mood of the evening on to them. The flag
 * isHard picks the front picture, goes to the backdrop and the clouds, and decides whether In
 * darkens a colour. The wheel gets In as a function, while the flags get colours already passed
 * through it. Once built, the scene has no update of its own; its children move by the clock.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The fair on its meadow, in motion: the wheel turns, lights glimmer, flags and clouds drift. Hard runs have a red moon and a darker evening.</summary>
public sealed class Fairground : Node
{
    private static readonly SKColor darkness = Colors.Of(0x171238);

    private readonly bool isHard;
    private readonly Picture front;

    public Fairground(bool isHard = false)
    {
        // Must be set before the children are made, because In reads it while the constructor
        // still runs.
        this.isHard = isHard;
        front = Pictures.Get(isHard ? "scenery/lobby-hard-front" : "scenery/lobby-front");
        // Cover follows the wheel because it paints what stands before it, and the flags and
        // lights follow Cover.
        Add(Backdrop.Fair(isHard), new ShootingStar(), new Clouds(isHard), new FerrisWheel(In), new Cover(front),
            new TentFlag(new(560, 920), 2.5f, In(Colors.Of(0xFFD84D)), In(Colors.Of(0x5B2F78))),
            new TentFlag(new(900, 908), 1.5f, In(Colors.Of(0xFF7C8C)), In(Colors.Of(0x5B2F78))),
            new FairLights());
    }

    /// <summary>A colour in the light of this evening.</summary>
    private SKColor In(SKColor inColor) => isHard ? inColor.Towards(darkness, 0.39f).WithAlpha(inColor.Alpha) : inColor;

    /// <summary>What stands before the wheel.</summary>
    private sealed class Cover(Picture inPicture) : Node
    {
        protected override void OnDraw(Painter inPainter) => inPainter.DrawPicture(inPicture, SKRect.Create(0, 540, 400, 346));
    }

    private sealed class Clouds(bool isHard) : Node
    {
        /// <summary>
        /// Speed is in radians per second: 0.11 makes a full sway in about 57 seconds, 0.08 in
        /// about 79.
        /// </summary>
        private static readonly (Vector2 Place, float Scale, float Alpha, float Speed)[] all = [(new(250, 560), 1.7f, 1, 0.11f), (new(900, 600), 1.9f, 0.79f, 0.08f)];
        private static readonly SKColor dim = Colors.Of(0xA2A4B5);
        private readonly Picture cloud = Pictures.Get("scenery/cloud");

        protected override void OnDraw(Painter inPainter)
        {
            foreach (var (place, scale, alpha, speed) in all)
            {
                // Sways up to 46 to either side. The cloud's own X serves as phase, so the two do
                // not move together.
                float drift = 46 * MathF.Sin((float)Clock.RealTime * speed + place.X);
                // Scaling comes before moving, so place and drift are not enlarged with the cloud.
                inPainter.Push(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(place + new Vector2(drift, 0)), alpha);
                inPainter.DrawPicture(cloud, cloud.Drawing.Bounds, isHard ? dim : null);
                inPainter.Pop();
            }
        }
    }
}
