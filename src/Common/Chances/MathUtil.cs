using System.Numerics;

namespace Fair.Game.Common;

public static class MathUtil
{
    /// <summary>A number from 0 up to <paramref name="size"/>, but not the last one again.</summary>
    public static int GetRandomExcludingLast(int size, int lastNumber) =>
        Enumerable.Range(0, size).Where(number => number != lastNumber).ToArray().GetRandomValue();

    /// <summary>A place in the list; each comes as often as its weight says.</summary>
    public static int WeightedDraw(IReadOnlyList<int> rates) =>
        Lottery.DrawPlace(rates, static rate => rate, Luck.Chance.Below) is >= 0 and var place ? place : rates.Count - 1;

    /// <summary>A point on the way from start to end that bends towards the middle.</summary>
    public static Vector3 GetBezierCurvePoint(Vector3 start, Vector3 middle, Vector3 end, float ratio)
    {
        ratio = Math.Clamp(ratio, 0, 1);
        return Vector3.Lerp(Vector3.Lerp(start, middle, ratio), Vector3.Lerp(middle, end, ratio), ratio);
    }
}
