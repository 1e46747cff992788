/*
 * Creates objects, lists and arrays by reflection for an element type known only at run time.
 */
using System.Collections;

namespace Fair.Tables.Csv;

/// <summary>Makes what the cells of a type are put into.</summary>
internal sealed class Allocator(Type elementType)
{
    public object Create() => Activator.CreateInstance(elementType)!;

    public IList CreateList() => (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(elementType))!;

    /// <summary>
    /// The array has the real element type, so boxed ints end up in an int[] that the property
    /// accepts.
    /// </summary>
    public Func<ICollection, Array> CreateArrayConverter() => items =>
    {
        var array = Array.CreateInstance(elementType, items.Count);
        items.CopyTo(array, 0);
        return array;
    };
}
