using System.Runtime.InteropServices;

namespace Fair.Engine;

/// <summary>What the pixels of pictures lie in.</summary>
internal static class NativeMemory
{
    private const int MMAP_THRESHOLD = -3, LARGE = 256 << 10;

    /// <summary>Large pictures come and go. Linux keeps their room for later, in ever more pieces, unless it is told to take it back at once.</summary>
    public static void GiveBackAtOnce()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint library) && NativeLibrary.TryGetExport(library, "mallopt", out nint option))
            Marshal.GetDelegateForFunctionPointer<SetOption>(option)(MMAP_THRESHOLD, LARGE);
    }

    private delegate int SetOption(int inOption, int inValue);
}
