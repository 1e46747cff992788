using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Effects;

/// <summary>What the looks of effects are put together from. Measures are pixels of a drawing, of which a hundred are one unit of the field.</summary>
internal static class Parts
{
    /// <summary>Half as high as broad: how circles on the ground are seen.</summary>
    private const float FLAT = 0.46f;

    private const float CHEST = 45;

    /// <summary>One shape jumps up, stands and shrinks away.</summary>
    public static Look Pop(eEffectShape inShape, SKColor inColor, float inSize, float inSeconds = 0.35f, float inTurn = 0, float inRise = 0,
        float inDelay = 0) => brush =>
    {
        float share = (brush.Age - inDelay) / inSeconds;
        if (brush.IsGround || share is < 0 or >= 1) return;
        float size = inSize * Ease.OutBack.At(Math.Min(1, 4 * share)) * Shrinking(share);
        brush.Shape(inShape, new Vector2(0, -inRise * Ease.Out.At(share)), size, inColor, inTurn + brush.Turn);
    };

    /// <summary>Some fly apart. Without a spread they go where the effect faces, else all around.</summary>
    public static Look Throw(eEffectShape inShape, SKColor[] inColors, int inCount, float inReach, float inSize, float inSeconds = 0.5f, float inSpread = 360,
        float inFall = 0, float inSpin = 0, float inDelay = 0) => brush =>
    {
        float share = (brush.Age - inDelay) / inSeconds;
        if (brush.IsGround || share is < 0 or >= 1) return;
        float way = Ease.Out.At(share);
        var depth = new Vector2(1, inSpread >= 360 ? 0.75f : 1);
        for (int i = 0; i < inCount; i++)
        {
            float angle = brush.Turn + ((i + brush.Random(i)) / inCount - 0.5f) * inSpread * (MathF.PI / 180);
            float turn = inSpin == 0 ? angle : brush.Random(i, 1) * MathF.Tau + inSpin * share;
            float size = inSize * (0.7f + 0.3f * brush.Random(i, 2)) * (1 - 0.3f * share) * Shrinking(share);
            var place = Ahead(angle, inReach * way * (0.4f + 0.6f * brush.Random(i, 3))) * depth + new Vector2(0, inFall * share * share);
            brush.Shape(inShape, place, size, inColors[i % inColors.Length], turn);
        }
    };

    /// <summary>As long as it lasts, they come up here and there around it, rise and vanish.</summary>
    public static Look Rise(eEffectShape inShape, SKColor[] inColors, int inCount, float inWidth, float inHeight, float inSize, float inSeconds = 0.8f,
        float inSpin = 0, float inTurn = 0) => brush =>
    {
        if (brush.IsGround) return;
        float gap = Math.Min(1, 0.6f * brush.Length / inSeconds); // what is soon over must not wait for its last ones
        for (int i = 0; i < inCount; i++)
        {
            float time = brush.Age / inSeconds - gap * (i * 0.618f % 1); // neighbours never come one after another
            if (time < 0) continue;
            int round = (int)time;
            float share = time - round;
            float aside = ((i + round) % inCount + brush.Random(i, round)) / inCount - 0.5f; // each round in another lane
            var place = new Vector2(aside * inWidth, (brush.Random(i, round + 99) - 0.5f) * inWidth * FLAT - inHeight * share);
            float size = inSize * Math.Min(1, 5 * share) * Shrinking(share) * brush.Presence;
            brush.Shape(inShape, place, size, inColors[i % inColors.Length], inTurn + inSpin * time);
        }
    };

    /// <summary>One shape as long as the effect lasts.</summary>
    public static Look Stay(eEffectShape inShape, SKColor inColor, float inSize, float inX = 0, float inY = 0, float inTurn = 0) => brush =>
    {
        if (!brush.IsGround) brush.Shape(inShape, new Vector2(inX, inY), inSize, Faded(inColor, 0, brush.Presence), inTurn);
    };

    /// <summary>They circle around it at some height.</summary>
    public static Look Orbit(eEffectShape inShape, SKColor inColor, int inCount, float inRadius, float inHeight, float inSize, float inSpeed = 4) => brush =>
    {
        if (brush.IsGround) return;
        for (int i = 0; i < inCount; i++)
        {
            float angle = brush.Age * inSpeed + i * MathF.Tau / inCount;
            var (sin, cos) = MathF.SinCos(angle);
            var place = new Vector2(cos * inRadius, sin * inRadius * 0.3f - inHeight);
            brush.Shape(inShape, place, inSize * (1 + 0.2f * sin), Faded(inColor, 0, brush.Presence));
        }
    };

    /// <summary>They fall into the circle that the effect reaches, one after another, and stick there for a moment.</summary>
    public static Look Fall(eEffectShape inShape, SKColor[] inColors, int inCount, float inSize, float inHeight = 320) => brush =>
    {
        const float FALL_SECONDS = 0.2f, STAY_SECONDS = 0.3f;
        if (brush.IsGround) return;
        for (int i = 0; i < inCount; i++)
        {
            float time = brush.Age - i * (brush.Length - FALL_SECONDS - STAY_SECONDS) / inCount;
            if (time is < 0 or >= FALL_SECONDS + STAY_SECONDS) continue;
            float air = Math.Max(0, 1 - time / FALL_SECONDS) * inHeight / brush.Scale;
            float angle = brush.Random(i) * MathF.Tau, far = MathF.Sqrt(brush.Random(i, 1)) * 90;
            var place = new Vector2(MathF.Cos(angle) * far - air * 0.35f, MathF.Sin(angle) * far * FLAT - air);
            brush.Shape(inShape, place, inSize, Faded(inColors[i % inColors.Length], Math.Max(0, (time - FALL_SECONDS) / STAY_SECONDS)), 1.23f);
        }
    };

    /// <summary>A blade's white trace, bent, drawn in one stroke.</summary>
    public static Look Slash(SKColor inColor, float inDegree = -35, float inLength = 90, float inWidth = 13, float inDelay = 0, float inBeside = 0) => brush =>
    {
        const int POINTS = 9;
        float share = (brush.Age - inDelay) / 0.28f;
        if (brush.IsGround || share is < 0 or >= 1) return;
        float head = Math.Min(1, share / 0.4f), tail = Math.Max(0, (share - 0.3f) / 0.7f), turn = inDegree * (MathF.PI / 180) + brush.Turn;
        Span<Vector2> points = stackalloc Vector2[POINTS];
        for (int i = 0; i < POINTS; i++)
        {
            float at = tail + (head - tail) * i / (POINTS - 1);
            points[i] = Ahead(turn, (at - 0.5f) * inLength) + Ahead(turn + MathF.PI / 2, inBeside + inLength * 0.6f * (at * (1 - at) - 0.12f));
        }
        Blade(brush, points, inWidth, inColor);
        Blade(brush, points, inWidth * 0.5f, SKColors.White);
    };

    /// <summary>Three side by side.</summary>
    public static Look Claws(SKColor inColor, float inDegree = -50, float inLength = 80) =>
        Slash(inColor, inDegree, inLength, 11, 0, -20)
        + Slash(inColor, inDegree, inLength * 1.15f, 12, 0.03f)
        + Slash(inColor, inDegree, inLength, 11, 0.06f, 20);

    /// <summary>A soft light that swells and goes.</summary>
    public static Look Flash(SKColor inColor, float inSize, float inSeconds = 0.3f, float inDelay = 0) => brush =>
    {
        float share = (brush.Age - inDelay) / inSeconds;
        if (brush.IsGround || share is < 0 or >= 1) return;
        brush.Shape(eEffectShape.Glow, Vector2.Zero, inSize * (0.6f + 0.4f * Ease.Out.At(share)), inColor.WithAlpha((byte)(inColor.Alpha * (1 - share))));
    };

    /// <summary>A circle on the ground that widens to what the effect reaches, or to so much of it.</summary>
    public static Look Ring(SKColor inColor, float inRadius = 100, float inWidth = 16, float inSeconds = 0.45f, float inDelay = 0) => brush =>
    {
        float share = (brush.Age - inDelay) / inSeconds;
        if (!brush.IsGround || share is < 0 or >= 1) return;
        float radius = inRadius * Ease.Out.At(share), width = inWidth * (1 - 0.6f * share);
        Circle(brush, radius, width, Faded(inColor, share));
        Circle(brush, radius, width * 0.3f, Faded(SKColors.White, share));
    };

    /// <summary>A patch on the ground, as wide as the effect reaches, for as long as it lasts.</summary>
    public static Look Patch(SKColor inColor, SKColor inRim) => brush =>
    {
        if (!brush.IsGround) return;
        float radius = 100 * Ease.OutBack.At(Math.Min(1, brush.Age / 0.25f));
        brush.Patch(2 * radius, Faded(inColor, 0, brush.Presence));
        Circle(brush, radius * 0.96f, 7, Faded(inRim, 0, brush.Presence));
    };

    /// <summary>A circle on the ground round somebody, for as long as it lasts.</summary>
    public static Look Halo(SKColor inColor) => brush =>
    {
        if (!brush.IsGround) return;
        Circle(brush, 58, 14, Faded(inColor, 0, 0.5f * brush.Presence));
        Circle(brush, 58, 6, Faded(inColor, 0, brush.Presence));
    };

    /// <summary>The ground splits.</summary>
    public static Look Split(float inSize = 120) => brush =>
    {
        if (brush.IsGround) brush.Shape(eEffectShape.Crack, Vector2.Zero, inSize, Faded(SKColors.White, brush.Age / brush.Length));
    };

    /// <summary>Lightning out of the sky.</summary>
    public static Look Bolt(SKColor inColor, float inHeight = 480) => brush =>
    {
        const int POINTS = 8;
        if (brush.IsGround || brush.Age > 0.4f) return;
        Span<Vector2> points = stackalloc Vector2[POINTS];
        int flicker = (int)(brush.Age * 16);
        for (int i = 0; i < POINTS; i++)
        {
            float up = 1 - i / (POINTS - 1f);
            points[i] = new Vector2((brush.Random(i, flicker) - 0.5f) * 70 * Math.Min(1, 3 * up), -inHeight * up + 40);
        }
        brush.Band(points, 22, Faded(inColor, brush.Age / 0.4f));
        brush.Band(points, 9, Faded(SKColors.White, brush.Age / 0.4f));
    };

    /// <summary>Arcs that run ahead, so many degrees wide, as sound and pressure do.</summary>
    public static Look Waves(SKColor inColor, float inDegree = 70, float inReach = 200, int inCount = 3, float inWidth = 28,
        float inGap = 0.09f) => brush =>
    {
        const int POINTS = 9;
        if (brush.IsGround) return;
        Span<Vector2> points = stackalloc Vector2[POINTS];
        for (int wave = 0; wave < inCount; wave++)
        {
            float share = (brush.Age - wave * inGap) / 0.4f;
            if (share is < 0 or >= 1) continue;
            for (int i = 0; i < POINTS; i++)
                points[i] = Ahead(brush.Turn + (i / (POINTS - 1f) - 0.5f) * inDegree * (MathF.PI / 180), inReach * (0.15f + 0.85f * share));
            float width = inWidth * (1 - 0.5f * share);
            Blade(brush, points, width, Faded(inColor, share));
            Blade(brush, points, width * 0.4f, Faded(SKColors.White, share));
        }
    };

    /// <summary>A blow that sits: a jagged star and sparks.</summary>
    public static Look Strike(SKColor inColor, float inSize = 78) =>
        Pop(eEffectShape.Burst, inColor, inSize, 0.26f) + Throw(eEffectShape.Spark, [SKColors.White, inColor], 6, inSize, inSize * 0.3f, 0.35f);

    /// <summary>Fire and smoke, as far as the effect reaches.</summary>
    public static Look Boom(SKColor inColor, SKColor inSmoke) =>
        Ring(inColor) + Flash(inColor, 260, 0.35f) + Throw(eEffectShape.Puff, [inSmoke], 11, 88, 58, 0.7f, inSpin: 0.6f, inDelay: 0.05f)
        + Pop(eEffectShape.Blaze, inColor, 130, 0.28f) + Pop(eEffectShape.Blaze, Tints.Cream, 80, 0.2f)
        + Throw(eEffectShape.Spark, [Tints.Yellow, inColor], 9, 110, 28, 0.45f);

    /// <summary>Raises what would lie at the feet to the body.</summary>
    public static Look OnBody(Look inLook) => Moved(inLook, -CHEST);

    /// <summary>Lowers what would float at the body of a unit to its feet.</summary>
    public static Look AtFeet(Look inLook) => brush => Moved(inLook, CHEST * brush.Scale)(brush);

    internal static Vector2 Ahead(float inAngle, float inDistance) => new Vector2(MathF.Cos(inAngle), MathF.Sin(inAngle)) * inDistance;

    internal static SKColor Faded(SKColor inColor, float inShare, float inPresence = 1) =>
        inColor.WithAlpha((byte)(inColor.Alpha * Math.Clamp(3 * (1 - inShare), 0, 1) * inPresence));

    /// <summary>Drawn things with an outline do not fade, they shrink.</summary>
    internal static float Shrinking(float inShare) => Math.Min(1, 3.5f * (1 - inShare));

    /// <summary>Thick in the middle, thin at both ends.</summary>
    private static void Blade(EffectBrush inBrush, Span<Vector2> inPoints, float inWidth, SKColor inColor)
    {
        int middle = inPoints.Length / 2;
        inBrush.Band(inPoints[..(middle + 1)], inWidth, inColor, isTapered: true);
        inPoints.Reverse();
        inBrush.Band(inPoints[..(middle + 1)], inWidth, inColor, isTapered: true);
    }

    private static Look Moved(Look inLook, float inDown) => brush =>
    {
        brush.Move(inDown);
        inLook(brush);
        brush.Move(-inDown);
    };

    private static void Circle(EffectBrush inBrush, float inRadius, float inWidth, SKColor inColor)
    {
        Span<Vector2> points = stackalloc Vector2[inBrush.Scale > 1.2f ? 49 : 25];
        for (int i = 0; i < points.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (points.Length - 1));
            points[i] = new Vector2(cos, sin * FLAT) * inRadius;
        }
        points[^1] = points[0];
        inBrush.Band(points, inWidth, inColor);
    }
}
