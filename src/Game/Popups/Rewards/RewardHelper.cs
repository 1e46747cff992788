/*
 * Turns the server's reward list into one array for each kind, with entries of the same item added
 * up, and hands the arrays to the Reward part. With a scene, each filled array goes along with a
 * callback that opens its popup and waits; without one, the arrays are only stored in that part.
 */
namespace Fair.Game.Popups;

/// <summary>Shows what the server granted, a popup for each kind one after another.</summary>
public static class RewardHelper
{
    /// <summary>
    /// Compared with the type of a reward; an entry of another type matches none of the three and
    /// is left out without a log.
    /// </summary>
    private const int ASSET = 1, UNIT = 2, ARTIFACT = 4;
    private const double MOMENT_MS = 150;

    /// <summary>Ends when the last popup has closed.</summary>
    public static async Task ShowRewards(IReadOnlyList<GDRewardData> rewardList)
    {
        var part = ContentsPartSystem.Instance.Reward;
        AssetRewardLocalData[] assets = Of(ASSET, static (id, count) => new AssetRewardLocalData(id, count));
        UnitRewardLocalData[] units = Of(UNIT, static (id, count) => new UnitRewardLocalData(id, count));
        ArtifactRewardLocalData[] artifacts = Of(ARTIFACT, static (id, count) => new ArtifactRewardLocalData(id, count));
        if (ScenebaseSystem.CurrentScene is not { } scene)
        {
            part.AddAssetReward(assets);
            part.AddUnitReward(units);
            part.AddArtifactReward(artifacts);
            return; // they wait for the lobby
        }

        // Read before anything is added below, so that it tells of an earlier popup and not of one
        // of these.
        bool isOver = scene.PopupSystem.CurrentAddPopup != null;
        var shown = new List<Task>();
        if (assets.Length > 0) shown.Add(part.ShowAssets(assets, () => Show("assetRewards", new AssetRewards(assets))));
        if (units.Length > 0) shown.Add(part.ShowUnits(units, () => Show("unitRewards", new UnitRewards(units))));
        if (artifacts.Length > 0) shown.Add(part.ShowArtifacts(artifacts, () => Show("artifactRewards", new ArtifactRewards(artifacts))));
        if (isOver && shown.Count > 0)
        {
            Log.Info("[RewardsHelper] 打开次级弹框");
            scene.PopupSystem.OpenAddQueuePopup().Forget();
        }
        // The calls above are started without waiting, since awaiting the first would hold back
        // the others and the opening of the queue.
        await Task.WhenAll(shown);

        // Two entries of item 5 with values 3 and 4 become one row of 7, in the place of the
        // first. The sum is a long capped at uint.MaxValue, so the cast cannot wrap around.
        TRow[] Of<TRow>(int inType, Func<int, uint, TRow> inMake) =>
            [.. rewardList.Where(reward => reward.type == inType && IsSound(reward)).GroupBy(static reward => reward.itemId, CountOf)
                .Select(rows => inMake(rows.Key, (uint)Math.Min(rows.Sum(), uint.MaxValue)))];

        async Task<bool> Show(string inKind, PopupWish inRewards)
        {
            Log.Info("[RewardsHelper]添加" + inKind);
            await scene.ShowInTurn(inRewards);
            await Stage.Current.Waits.Milliseconds(MOMENT_MS);
            return true;
        }
    }

    /// <summary>
    /// Capping each entry keeps the long sum from overflowing; negative values have been filtered
    /// out before.
    /// </summary>
    private static long CountOf(GDRewardData inReward) => Math.Min(inReward.value, uint.MaxValue);

    private static bool IsSound(GDRewardData inReward)
    {
        // Zero passes and can give a row with a count of 0.
        if (inReward.value >= 0) return true;
        Log.Error($"A reward of {inReward.value} for {inReward.itemId} is refused.");
        return false;
    }
}
