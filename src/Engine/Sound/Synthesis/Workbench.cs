using System.Numerics;
using System.Runtime.InteropServices;

namespace Fair.Engine;

/// <summary>
/// Where sounds are made, one on each thread. Thousands of rows come and go on the way to one sound:
/// to give the memory of each back to the system and to ask for it anew would take twice as long as all the rest.
/// </summary>
internal static unsafe class Workbench
{
    [ThreadStatic]
    private static List<(nint Start, nuint Size)>? spare;

    /// <summary>Rows that are disposed of meanwhile on this thread lend their memory to the next ones.</summary>
    public static T Use<T>(Func<T> inMake)
    {
        spare = [];
        try
        {
            return inMake();
        }
        finally
        {
            foreach (var (start, _) in spare) NativeMemory.Free((void*)start);
            spare = null;
        }
    }

    /// <summary>At least as many bytes, with anything in them.</summary>
    public static void* Take(nuint inBytes, out nuint outSize)
    {
        outSize = spare == null ? inBytes : BitOperations.RoundUpToPowerOf2(inBytes);
        for (int i = (spare?.Count ?? 0) - 1; i >= 0; i--)
        {
            var (start, size) = spare![i];
            if (size != outSize) continue;
            spare.RemoveAt(i);
            return (void*)start;
        }
        return NativeMemory.Alloc(outSize);
    }

    public static void Give(void* inStart, nuint inSize)
    {
        if (spare == null || inStart == null) NativeMemory.Free(inStart);
        else spare.Add(((nint)inStart, inSize));
    }
}
