namespace Fair.Game.Popups;

/// <summary>Shows what the server granted, a popup for each kind one after another.</summary>
public static class RewardHelper
{
    private const int ASSET = 1, UNIT = 2, ARTIFACT = 4;
    private const double MOMENT_MS = 150;

    /// <summary>Ends when the last popup has closed.</summary>
    public static async Task ShowRewards(IReadOnlyList<GDRewardData> rewardList)
    {
        var part = ContentsPartSystem.Instance.Reward;
        AssetRewardLocalData[] assets = [.. Of(ASSET).Select(static reward => new AssetRewardLocalData(reward.itemId, CountOf(reward)))];
        UnitRewardLocalData[] units = [.. Of(UNIT).Select(static reward => new UnitRewardLocalData(reward.itemId, CountOf(reward)))];
        ArtifactRewardLocalData[] artifacts = [.. Of(ARTIFACT).Select(static reward => new ArtifactRewardLocalData(reward.itemId, CountOf(reward)))];
        if (ScenebaseSystem.CurrentScene is not { } scene)
        {
            part.AddAssetReward(assets);
            part.AddUnitReward(units);
            part.AddArtifactReward(artifacts);
            return; // they wait for the lobby
        }

        bool isOver = scene.PopupSystem.CurrentAddPopup != null;
        var shown = new List<Task>();
        if (assets.Length > 0) shown.Add(part.ShowAssets(assets, () => Show("assetRewards", new AssetRewards(assets))));
        if (units.Length > 0) shown.Add(part.ShowUnits(units, () => Show("unitRewards", new UnitRewards(units))));
        if (artifacts.Length > 0) shown.Add(Show("artifactRewards", new ArtifactRewards(artifacts)));
        if (isOver && shown.Count > 0)
        {
            Log.Info("[RewardsHelper] 打开次级弹框");
            scene.PopupSystem.OpenAddQueuePopup().Forget();
        }
        await Task.WhenAll(shown);

        IEnumerable<GDRewardData> Of(int inType) => rewardList.Where(reward => reward.type == inType && IsSound(reward));

        async Task<bool> Show(string inKind, PopupWish inRewards)
        {
            Log.Info("[RewardsHelper]添加" + inKind);
            await scene.ShowInTurn(inRewards);
            await Stage.Current.Waits.Milliseconds(MOMENT_MS);
            return true;
        }
    }

    private static uint CountOf(GDRewardData inReward) => (uint)Math.Min(inReward.value, uint.MaxValue);

    private static bool IsSound(GDRewardData inReward)
    {
        if (inReward.value >= 0) return true;
        Log.Error($"A reward of {inReward.value} for {inReward.itemId} is refused.");
        return false;
    }
}
