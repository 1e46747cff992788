using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>How a lane of the race runs over the hill, seen from where its middle line begins at the left edge.</summary>
internal static class RaceLane
{
    public const float FIRST = 692, APART = 266;

    /// <summary>The wave at which the flag stands.</summary>
    public const float TARGET_WAVE = 500;

    private const float SLOPE = -0.062f, START = 128, LENGTH = 826;

    /// <summary>Where a runner stands who has cleared so many waves.</summary>
    public static Vector2 PlaceOf(float inWave) => At(START + LENGTH * Math.Clamp(inWave / TARGET_WAVE, 0, 1), 6);

    /// <summary>A place so far along the lane and so far below its middle.</summary>
    public static Vector2 At(float inX, float inBelow) => new(inX, SLOPE * inX + inBelow);

    /// <summary>The player's own path.</summary>
    public sealed record Golden() : Paint(new Vector2(1080, 1))
    {
        protected override float Overhang => 90;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillPath("M0-20L1080-86.96V-40.96L0 26Z", Shade.Of(0xFFE9A8, 0xF2B94E));
    }

    /// <summary>A lamp by the wayside; it lights up when its runner has passed.</summary>
    public sealed record Lamp(bool IsLit) : Paint(new Vector2(100, 134))
    {
        /// <summary>Where it stands on the ground.</summary>
        public static readonly Vector2 Foot = new(50, 132);

        protected override float Overhang => 0;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.Translate(Foot.X, Foot.Y);
            var bulb = new Vector2(0, -82);
            inCanvas.StrokePath("M0-26v-46", Colors.Ink, 7);
            if (IsLit) inCanvas.Glow(bulb, 46, Colors.Of(0xFFE08A).At(0.95f));
            inCanvas.FillCircle(bulb, IsLit ? 13 : 11, Colors.Of(IsLit ? 0xFFF3B8u : 0x5A6F98u));
            inCanvas.StrokeCircle(bulb, IsLit ? 13 : 11, Colors.Ink, 4);
        }
    }
}
