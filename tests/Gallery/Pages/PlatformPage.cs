using Fair.Engine;
using Fair.Game.Shell;
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>The windows of the platform: who plays, a policy, the little show for a reward.</summary>
public sealed class PlatformPage : ShellPage
{
    public PlatformPage()
    {
        Offer(Say("Log in", "들어가기"), () => Open(ePopupType.PLATFORM_LOGIN));
        Offer(Say("Policy", "약관"), OpenPolicy);
        Offer(Say("Show", "영상"), () => Open(ePopupType.PLATFORM_VIDEO));
    }

    public override IReadOnlyList<float> PicturesAt => [1, 2, 5, 9.5f];

    protected override void OnStart() => Play().Forget();

    private async Task Play()
    {
        foreach (var open in (Action[])[() => Open(ePopupType.PLATFORM_LOGIN), OpenPolicy])
        {
            open();
            await Waits.Milliseconds(1200, Ended);
            Scene.PopupSystem.ClosePopup();
        }
        Open(ePopupType.PLATFORM_VIDEO);
    }

    private void OpenPolicy() => Open(ePopupType.PLATFORM_PAGE, Texts.PolicyTermsTitle, Texts.PolicyTermsText);

    private void Open(ePopupType inPopup, params object[] inData) => Scene.PopupSystem.OpenAddPopup(new PopupRegistData(inPopup, null, inData)).Forget();
}
