using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Fair.Engine;

internal static class WholeProcessor
{
    /// <summary>
    /// Skia keeps to what a processor of 2003 can do until it is told to look, and takes twice the time.
    /// It must look before anybody draws: to change over in the middle of a picture breaks the memory.
    /// </summary>
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Nothing else comes before every drawing.")]
    internal static void Use() => SKGraphics.Init();
}
