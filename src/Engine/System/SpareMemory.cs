using System.Runtime.InteropServices;

namespace Fair.Engine;

/// <summary>What the pixels of pictures lie in.</summary>
internal static class SpareMemory
{
    private const int TRIM_THRESHOLD = -1, MMAP_THRESHOLD = -3, SPARE = 4 << 20, LARGE = 64 << 10;

    /// <summary>
    /// Large pictures come and go, and so do hundreds of parts of figures. Linux keeps their room for later, in ever more pieces, unless it is told to take it back at once.
    /// A little is left, or it would be taken back and asked for again in every frame.
    /// </summary>
    public static void GiveBackAtOnce()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out nint library) || !NativeLibrary.TryGetExport(library, "mallopt", out nint option)) return;
        var set = Marshal.GetDelegateForFunctionPointer<SetOption>(option);
        set(MMAP_THRESHOLD, LARGE);
        set(TRIM_THRESHOLD, SPARE);
    }

    private delegate int SetOption(int inOption, int inValue);
}
