namespace Fair.Game.Common;

public static class MathUtil
{
    /// <summary>A number from 0 up to <paramref name="size"/>, but not the last one again.</summary>
    public static int GetRandomExcludingLast(int size, int lastNumber) =>
        Enumerable.Range(0, size).Where(number => number != lastNumber).ToArray().GetRandomValue();
}
