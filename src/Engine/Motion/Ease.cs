/*
 * Maps the share of time that has passed to the share of the way that is done. The In curves are
 * written out; Mirror and Both derive the Out and InOut ones from them. Static fields fill from
 * top to bottom, so a curve must stand above those derived from it, and all of them above the
 * table of names.
 */
namespace Fair.Engine;

/// <summary>How a movement spends its time: from 0 to 1, and a little beyond where it swings over.</summary>
public sealed class Ease(Func<float, float> inCurve)
{
    public static readonly Ease Linear = new(t => t);

    public static readonly Ease InSine = new(t => 1 - MathF.Cos(t * MathF.PI / 2));
    public static readonly Ease InQuad = new(t => t * t);
    public static readonly Ease InCubic = new(t => t * t * t);
    public static readonly Ease InQuart = new(t => t * t * t * t);
    /// <summary>
    /// Dips below 0 before it rises: t = 0.5 gives 0.25 * (1.2 - 1.4) = -0.05.
    /// </summary>
    public static readonly Ease InBack = new(t => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT));

    public static readonly Ease OutQuad = Mirror(InQuad);
    public static readonly Ease OutCubic = Mirror(InCubic);
    public static readonly Ease OutQuart = Mirror(InQuart);
    public static readonly Ease OutBack = Mirror(InBack);
    public static readonly Ease OutElastic = new(Ring);

    public static readonly Ease InOutSine = Both(InSine);
    public static readonly Ease InOutQuad = Both(InQuad);
    public static readonly Ease InOutCubic = Both(InCubic);

    /// <summary>What the interface uses: things arrive softly and leave quickly.</summary>
    public static readonly Ease Out = OutCubic;
    public static readonly Ease In = InCubic;
    public static readonly Ease Back = OutBack;

    private const float OVERSHOOT = 1.4f;

    /// <summary>
    /// Takes in public fields only, aliases such as Out among them; names must match in case.
    /// </summary>
    private static readonly Dictionary<string, Ease> named = typeof(Ease).GetFields()
        .Where(field => field.IsStatic && field.FieldType == typeof(Ease))
        .ToDictionary(field => field.Name, field => (Ease)field.GetValue(null)!);

    public float At(float inTime) => inCurve(inTime);

    /// <summary>The easing of this name, as content files write it.</summary>
    public static bool TryFind(string inName, out Ease outEase) => named.TryGetValue(inName, out outEase!);

    private static Ease Mirror(Ease inEase) => new(t => 1 - inEase.At(1 - t));

    /// <summary>
    /// Squeezes the curve into the first half and its mirror image into the second: InOutQuad gives
    /// 0.125 at 0.25 and 0.875 at 0.75.
    /// </summary>
    private static Ease Both(Ease inEase) => new(t => t < 0.5f ? inEase.At(2 * t) / 2 : 1 - inEase.At(2 - 2 * t) / 2);

    /// <summary>
    /// At t = 1 the formula would give about 1.0005, so both ends are pinned to exactly 0 and 1.
    /// </summary>
    private static float Ring(float t) => t is <= 0 or >= 1
        ? Math.Clamp(t, 0, 1)
        : 1 + MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * (2 * MathF.PI / 3));
}
