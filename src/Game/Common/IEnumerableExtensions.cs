using System.Diagnostics.CodeAnalysis;
using Fair.Rules;

namespace Fair.Game.Common;

public static class IEnumerableExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? data) => data == null || !data.Any();

    /// <summary>Any of the elements, or of those that fit; the default if there is none.</summary>
    public static T? GetRandomValue<T>(this IReadOnlyList<T> originList, Func<T, bool>? predicate = null)
    {
        if (predicate != null) originList = [.. originList.Where(predicate)];
        return originList.Count == 0 ? default : originList[(int)Luck.Well512.Next(0, originList.Count)];
    }

    /// <summary>Swaps each element with any other. Some orders come up a little more often than others; players are used to that.</summary>
    /// <param name="inLuck">A fight has a generator of its own, so that it can be repeated.</param>
    public static void Shuffle<T>(this IList<T> originList, Well512? inLuck = null)
    {
        for (int i = 0; i < originList.Count; i++)
        {
            int other = (int)(inLuck ?? Luck.Well512).Next(0, originList.Count);
            (originList[i], originList[other]) = (originList[other], originList[i]);
        }
    }
}
