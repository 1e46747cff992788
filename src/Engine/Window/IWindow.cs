using SkiaSharp;

namespace Fair.Engine;

/// <summary>What the game asks of the window it runs in. Without a window, <see cref="NoWindow"/> answers.</summary>
public interface IWindow
{
    string Clipboard { get; set; }

    /// <summary>Opens a http or https address in the player's browser; false when it is none, or nothing opened it.</summary>
    bool OpenWeb(string inAddress);

    /// <summary>Starts text input; an input method puts its list of candidates beside this place on the screen.</summary>
    void StartText(SKRect inArea);

    void StopText();

    /// <summary>The pointer is a hand over things to press.</summary>
    void ShowHand(bool isHand);

    /// <summary>Ends the game after this frame.</summary>
    void Close();
}
