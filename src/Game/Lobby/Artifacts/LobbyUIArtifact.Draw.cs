/*
 * Draws one artifact, paid for with tokens or with a watched ad. Both ways end in Draw, which asks
 * the service, settles the price only after a good answer, and lets Take turn the answer into a
 * show of rewards. A found artifact ends in Reveal, which uses the views that Refresh fills.
 */
namespace Fair.Game.Lobby;

public sealed partial class LobbyUIArtifact
{
    private async Task UpgradeArtifact()
    {
        // The payment lives until this method ends, so it outlasts the awaited Draw, and only a
        // good answer there settles it.
        using var payment = Hub.Assets.Pay(eAssetType.ARTIFACT_TOKEN, ArtifactDrawButton.Price);
        if (payment == null) Scene.ToastSystem.Say(Texts.NotEnoughYet);
        else await Draw(isAds: false, payment);
    }

    private async Task UpgradeAfterAds()
    {
        if (ArtifactVideoButton.SecondsLeft == 0 && await Hub.Ads.Watch(EventLogPlacement.AdGetArtifact, IContentsPartAds.ARTIFACT)) await Draw(isAds: true);
    }

    private async Task Draw(bool isAds, Payment? inPayment = null)
    {
        // The show is started while the scene is busy but awaited after that block, so the busy
        // state does not last as long as the show.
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
        int drawn = inAnswer.rewardArtifact?.id ?? 0;
        // Tokens in the answer take precedence: a drawn artifact then goes along as SpareArtifact
        // and gets no reveal of its own. An id of 0 means none was drawn.
        if (inAnswer.addArtifactKey > 0)
        {
            AssetRewardLocalData[] keys = [AssetRewardLocalData.Of(eAssetType.ARTIFACT_TOKEN, inAnswer.addArtifactKey)];
            return Hub.Reward.ShowAssets(keys, () => Seen(Scene.ShowOver(new AssetRewards(keys, SpareArtifact: drawn))));
        }
        if (drawn == 0) return Task.CompletedTask;
        Scene.Vibrate(isHeavy: true);
        return Hub.Reward.ShowArtifacts([new ArtifactRewardLocalData(drawn, 1)], () => Seen(Reveal(new PickArtifact(drawn))));

        static async Task<bool> Seen(Task inShow)
        {
            await inShow;
            return true;
        }
    }

    /// <summary>Behind the curtain it has taken its place on the shelf, and makes itself known there.</summary>
    private async Task Reveal(PickArtifact inFound)
    {
        await Scene.Show(inFound);
        // Looked up only after the popup, because a Refresh in the meantime replaces the views.
        if (views.TryGetValue(inFound.ArtifactId, out var view)) view.ScaleFrom(1.12f, 0.18f, Ease.Back);
    }
}
