/*
 * Opens the login, policy and video windows over the shell scene, by button or in a timed run at
 * the start. Play closes the first two after 1.2 seconds each and leaves the video open.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>The windows of the platform: who plays, a policy, the little show for a reward.</summary>
public sealed class PlatformPage : ShellPage
{
    public PlatformPage()
    {
        Offer(Say("Log in", "들어가기"), () => Open(new AskWhoPlays()));
        Offer(Say("Policy", "약관"), OpenPolicy);
        Offer(Say("Show", "영상"), () => Open(new WatchVideo()));
    }

    /// <summary>
    /// 1 falls into the login window, 2 into the policy, and 5 and 9.5 into the video, which opens
    /// at about 2.4.
    /// </summary>
    public override IReadOnlyList<float> PicturesAt => [1, 2, 5, 9.5f];

    protected override void OnStart() => Play().Forget();

    private async Task Play()
    {
        foreach (var open in (Action[])[() => Open(new AskWhoPlays()), OpenPolicy])
        {
            open();
            await Waits.Milliseconds(1200, Ended);
            Scene.PopupSystem.ClosePopup();
        }
        Open(new WatchVideo());
    }

    private void OpenPolicy() => Open(new ReadPage(Texts.PolicyTermsTitle, Texts.PolicyTermsText));

    private void Open(PopupWish inWish) => Scene.ShowOver(inWish).Forget();
}
