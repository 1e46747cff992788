/*
 * Asks for three reward popups and a question over them, to show how the scene orders them. Play
 * does both at the start and then closes a popup twice, 1.2 seconds apart; the buttons repeat
 * either request.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>Main popups that wait for each other, and a secondary one over them.</summary>
public sealed class PopupQueuePage : ShellPage
{
    public PopupQueuePage()
    {
        Offer(Say("Queue three", "셋 줄 세우기"), QueueThree);
        Offer(Say("Ask over all", "맨 위에서 묻기"), AskOver);
    }

    /// <summary>
    /// These times fall before the first close at 1.2, between the two, and after the second at
    /// 2.4.
    /// </summary>
    public override IReadOnlyList<float> PicturesAt => [1, 2, 3];

    protected override void OnStart() => Play().Forget();

    private async Task Play()
    {
        QueueThree();
        AskOver();
        for (int i = 0; i < 2; i++)
        {
            await Waits.Milliseconds(1200, Ended);
            Scene.PopupSystem.ClosePopup();
        }
    }

    private void QueueThree()
    {
        // The tasks are not awaited, so all three requests are made at once and the scene has to
        // line them up.
        Scene.Show(new UnitRewards([new UnitRewardLocalData(104003, 1)])).Forget();
        Scene.Show(new AssetRewards([new AssetRewardLocalData((int)eAssetType.CASH, 300)])).Forget();
        Scene.Show(new ArtifactRewards([new ArtifactRewardLocalData(105, 1)])).Forget();
    }

    private void AskOver() => Scene.ShowOver(new DialogContext(Say("The run ends here and nothing is kept.", "여기서 끝나고 아무것도 남지 않아요."))
    {
        Title = Say("Leave?", "나갈까요?"),
        YesText = Say("Leave", "나가기"),
        NoText = Say("Stay", "머물기"),
    }).Forget();
}
