using SkiaSharp;

namespace Fair.Engine;

/// <summary>Stands in for the window in tests and tools, and remembers what it was asked.</summary>
public sealed class NoWindow : IWindow
{
    public string Clipboard { get; set; } = "";

    /// <summary>The last address that a browser would show.</summary>
    public string? OpenedAddress { get; private set; }

    /// <summary>Where text goes; none while nothing is written.</summary>
    public SKRect? TextArea { get; private set; }

    public bool IsHandShown { get; private set; }

    public bool IsClosed { get; private set; }

    public bool OpenWeb(string inAddress)
    {
        if (!WebAddress.IsSafe(inAddress)) return false;
        OpenedAddress = inAddress;
        return true;
    }

    public void StartText(SKRect inArea) => TextArea = inArea;

    public void StopText() => TextArea = null;

    public void ShowHand(bool isHand) => IsHandShown = isHand;

    public void Close() => IsClosed = true;
}
