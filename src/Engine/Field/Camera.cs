using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// Where a field is seen from. It is a node of the field, so it moves and is tweened like everything else there.
/// </summary>
public sealed class Camera() : Node("Camera")
{
    private const float SHAKES_PER_SECOND = 18;

    private float shakeStrength;
    private float shakeLength;
    private float shakeTime;

    /// <summary>Half the height of what is seen, in units of the field.</summary>
    public float Size { get; set; } = 5;

    /// <summary>2 shows everything twice as large, without touching <see cref="Size"/>.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>Looks so far beside its place, without leaving it.</summary>
    public Vector2 Aside { get; set; }

    /// <summary>How far the present shake holds it off its place.</summary>
    public Vector2 ShakeOffset { get; private set; }

    /// <summary>Trembles by this many units, less and less.</summary>
    public void Shake(float inStrength, float inSeconds)
    {
        if (inStrength < shakeStrength * (1 - shakeTime / shakeLength)) return; // a strong one is not cut short by a weak one
        (shakeStrength, shakeLength, shakeTime) = (inStrength, inSeconds, 0);
    }

    /// <summary>A tween of the size, for the way from the board to the battlefield.</summary>
    public Tween SizeTo(float inSize, float inSeconds, Ease? inEase = null) => this.Count(Size, inSize, inSeconds, size => Size = size, inEase);

    protected override void OnLateUpdate()
    {
        if (shakeStrength <= 0) return;
        shakeTime += Clock.Delta;
        float rest = 1 - shakeTime / shakeLength;
        if (rest <= 0) shakeStrength = 0;
        float turn = shakeTime * SHAKES_PER_SECOND;
        ShakeOffset = shakeStrength * rest * new Vector2(MathF.Sin(turn * 5.1f), MathF.Cos(turn * 6.7f));
    }
}
