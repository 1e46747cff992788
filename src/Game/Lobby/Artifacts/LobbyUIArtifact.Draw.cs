namespace Fair.Game.Lobby;

public sealed partial class LobbyUIArtifact
{
    private async Task UpgradeArtifact()
    {
        using var payment = Hub.Assets.Pay(eAssetType.ARTIFACT_TOKEN, ArtifactDrawButton.Price);
        if (payment == null) Scene.ToastSystem.Say(Texts.NotEnoughYet);
        else await Draw(isAds: false, payment);
    }

    private async Task UpgradeAfterAds()
    {
        if (ArtifactVideoButton.SecondsLeft == 0 && await Hub.Ads.Watch("shop_ad_get_artifact", IContentsPartAds.ARTIFACT)) await Draw(isAds: true);
    }

    private async Task Draw(bool isAds, Payment? inPayment = null)
    {
        Task show;
        using (Scene.Busy())
        {
            var reply = await ArtifactService.AddArtifact(new Artifact_AddArtifact { isAds = isAds });
            if (reply.code != 0 || reply.GetData() is not { } answer)
            {
                Log.Error($"Fail Add Artifact : {reply.error}");
                Scene.ToastSystem.Say(reply.error);
                return;
            }
            inPayment?.Settle();
            if (isAds) Hub.Ads.Spend(IContentsPartAds.ARTIFACT);
            show = Take(answer);
        }
        await show;
    }

    /// <summary>Everything is the player's before he sees it.</summary>
    private Task Take(Artifact_AddArtifactR inAnswer)
    {
        Hub.Trigger.ActivateTriggerProductsWithResponse(ContentsPartSystem.ConvertToETriggerTypeDict(inAnswer.changeTriggers));
        if (inAnswer.addArtifactKey > 0) return Hub.Reward.ShowAssets([AssetRewardLocalData.Of(eAssetType.ARTIFACT_TOKEN, inAnswer.addArtifactKey)], isOver: true);
        if (inAnswer.rewardArtifact is not { } artifact) return Task.CompletedTask;
        Scene.Vibrate(isHeavy: true);
        return Reveal(new PickArtifact(artifact.id, artifact.level));
    }

    /// <summary>Behind the curtain it has taken its place on the shelf, and makes itself known there.</summary>
    private async Task Reveal(PickArtifact inFound)
    {
        await Scene.Show(inFound);
        if (views.TryGetValue(inFound.ArtifactId, out var view)) view.ScaleFrom(1.12f, 0.18f, Ease.Back);
    }
}
