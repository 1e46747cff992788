using System.Numerics;

namespace Fair.Engine;

/// <summary>Figures whose eyes are parts of their own blink, and can look at something.</summary>
public sealed partial class Figure
{
    private const float BLINK_SECONDS = 0.13f, BETWEEN_BLINKS = 3.7f, CLOSED = 0.12f;

    /// <summary>How far a pupil goes, how far away something is when it goes all the way, and how fast it follows.</summary>
    private const float ROLL = 2.6f, FAR = 160, SWIFTNESS = 14;

    private static readonly Vector2 face = new(-8, -74);

    private Vector2 gaze;

    /// <summary>To call in each frame: the eyes follow the pointer, and rest when there is none.</summary>
    public void LookAt(Pointer inPointer)
    {
        var way = inPointer.In(this) - face;
        float length = way.Length();
        var to = float.IsFinite(length) && length > 0 ? way / length * ROLL * MathF.Min(1, length / FAR) : Vector2.Zero;
        gaze += (to - gaze) * MathF.Min(1, SWIFTNESS * Clock.UnscaledDelta);
    }

    private Matrix3x2 EyesMatrix(string inPart) => inPart switch
    {
        "eye-back" or "eye-front" when Clock.RealTime % BETWEEN_BLINKS < BLINK_SECONDS => Matrix3x2.CreateScale(1, CLOSED),
        "pupil-back" or "pupil-front" => Matrix3x2.CreateTranslation(gaze),
        _ => Matrix3x2.Identity,
    };
}
