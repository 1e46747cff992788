/*
 * Shows the busy sign and the scene loading page, by button or one after the other when the page
 * starts.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>The page between two scenes, and the moon that shows while the server is asked.</summary>
public sealed class WaitingPage : ShellPage
{
    public WaitingPage()
    {
        Offer(Say("Ask the server", "서버에 묻기"), Ask);
        Offer(Say("Change the scene", "장면 바꾸기"), Change);
    }

    /// <summary>
    /// The busy sign lasts for the first 2 seconds and the loading page for the next 3, so the
    /// pictures show one of each.
    /// </summary>
    public override IReadOnlyList<float> PicturesAt => [1.2f, 3];

    protected override void OnStart() => Play().Forget();

    private async Task Play()
    {
        await Ask();
        await Change();
    }

    private async Task Ask()
    {
        using var busy = Scene.Busy();
        await Waits.Milliseconds(2000, Ended);
    }

    private async Task Change()
    {
        Scene.ShowSceneLoading();
        await Waits.Milliseconds(3000, Ended);
        Scene.HideSceneLoading();
    }
}
