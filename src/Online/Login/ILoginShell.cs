namespace Fair.Game.Online;

/// <summary>What the connection needs of the screen when something happens to it.</summary>
public interface ILoginShell
{
    /// <summary>No touch does anything until the block is disposed.</summary>
    IDisposable BlockTouch();

    /// <summary>The busy moon, until it is disposed; none between two scenes.</summary>
    IDisposable? Busy();

    void ShowToast(string text);

    /// <summary>A dialog with one button, which the back key presses too. Ends when it closes; between two scenes it waits for the next.</summary>
    Task ShowDialog(string title, string message, string button);

    /// <summary>The game begins anew.</summary>
    void BackToTitle();

    /// <summary>Ends the game.</summary>
    void Quit();
}
