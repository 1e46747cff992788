/*
 * Picks the largest or smallest of the given values by their default order; an empty list throws.
 */
namespace Fair.Game.Common;

public static class Math<T>
{
    public static T Max(params T[] values) => values.Length > 0 ? values.Max()! : throw new ArgumentException("There is no value.");

    public static T Min(params T[] values) => values.Length > 0 ? values.Min()! : throw new ArgumentException("There is no value.");
}
