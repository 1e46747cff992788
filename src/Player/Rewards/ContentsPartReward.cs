/*
 * Keeps rewards that the player has yet to see, in separate queues for artifacts, units, assets
 * and the assets of a level-up. The Add methods queue goods for later, while the Show methods take
 * them through a popup and put them back if nobody saw it. Changes are followed by Save, so that
 * Restore can refill the queues when the same player returns after a restart. Confirm methods
 * empty a queue without a popup. For assets, Tell then informs the account, the battle pass or the
 * purse, so counters move only once the goods count as seen.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartReward(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartReward, IContentsPartReward.IData, IUserRewardData
{
    private readonly RewardQueue<ArtifactRewardLocalData> artifacts =
        new(static row => (row.artifactId, row.rewardCount), static (id, count) => new(id, count));

    private readonly RewardQueue<UnitRewardLocalData> units =
        new(static row => (row.unitId, row.rewardCount), static (id, count) => new(id, count));

    /// <summary>
    /// Assets of a level-up have their own queue, because they are confirmed apart from the others;
    /// Unseen adds the two together.
    /// </summary>
    private readonly RewardQueue<AssetRewardLocalData> assets = AssetQueue(), levelUpAssets = AssetQueue();
    /// <summary>
    /// Lives in memory only: Save does not write it, and Reset or ClearUnitExchangeReward empties
    /// it.
    /// </summary>
    private readonly Dictionary<int, int> exchanged = [];
    private (int Pre, int Post) levels;
    /// <summary>
    /// Whose rewards the queues hold. Null makes the next ConvertFromServer load them anew, even
    /// for the same player.
    /// </summary>
    private string? player;

    public IContentsPartReward.IData Data => this;

    public IUserRewardData UserRewardData => this;

    public IReadOnlyList<ArtifactRewardLocalData> UnprocessedArtifactReward => artifacts.Rows;
    public IReadOnlyList<UnitRewardLocalData> UnprocessedUnitReward => units.Rows;
    public IReadOnlyList<AssetRewardLocalData> UnprocessedAssetReward => assets.Rows;
    /// <summary>
    /// Built anew on each read with a copy of the rows, so a value held by a caller does not follow
    /// later changes.
    /// </summary>
    public LevelUpRewardLocalData UnprocessedLevelUpReward => new(levels.Pre, levels.Post, [.. levelUpAssets.Rows]);
    public IReadOnlyDictionary<int, int> ExchangeUnitIdDictionary => exchanged;

    /// <summary>
    /// Once true it stays true, as nothing in the class sets it back; until then the Confirm
    /// methods leave their queues alone.
    /// </summary>
    public bool IsLoaded { get; private set; }

    public override void Reset() => exchanged.Clear();

    public long Unseen(eAssetType inAsset) => assets.CountOf((int)inAsset) + levelUpAssets.CountOf((int)inAsset);

    /// <summary>What waits here goes on waiting, unless it is another player who comes.</summary>
    public void ConvertFromServer(DbUnprocessedReward inReward, string inPlayer)
    {
        // For the player already here the server's list is ignored, so rewards still in the queues
        // are not added a second time.
        if (player == inPlayer) return;
        // Must come before Add, because it clears the queues and would throw the server's rewards
        // away.
        Restore(inPlayer);
        Add(inReward);
        Save();
    }

    public void SetLoaded() => IsLoaded = true;

    /// <summary>
    /// The queues in memory keep their rows; they are cleared by Restore when the next player is
    /// taken in.
    /// </summary>
    public void Forget()
    {
        player = null;
        RewardCopy.Clear();
    }

    public void AddAssetReward(IReadOnlyList<AssetRewardLocalData> inRewards)
    {
        if (inRewards.Count == 0) return;
        Hub.Purse.TakeNews();
        assets.Add(inRewards);
        Save();
    }

    public void AddUnitReward(IReadOnlyList<UnitRewardLocalData> inRewards)
    {
        // The units become the player's now and the queue only serves to show them. Whoever shows
        // queued units must therefore go to Show directly, since ShowUnits would hand them over
        // again.
        Welcome(inRewards);
        units.Add(inRewards);
        Save();
    }

    public void AddArtifactReward(IReadOnlyList<ArtifactRewardLocalData> inRewards)
    {
        artifacts.Add(inRewards);
        Save();
    }

    public void AddLevelUpReward(LevelUpRewardLocalData inReward)
    {
        Hub.Purse.TakeNews();
        levels = (inReward.preLevel, inReward.postLevel);
        levelUpAssets.Add(inReward.rewardList);
        Save();
    }

    /// <summary>Goods that nobody could show when they came.</summary>
    public void Add(ChangeContainer inGoods)
    {
        // A missing map counts as empty, and with no assets AddAssetReward returns at once.
        AddAssetReward([.. (inGoods.changedAssets ?? []).Select(static row => AssetRewardLocalData.Of(row.Key, row.Value))]);
        AddUnitReward([.. (inGoods.changedUnits ?? []).Select(static row => new UnitRewardLocalData(row.Key, (uint)row.Value))]);
    }

    public void AddUnitExchangeReward(int inUnitId, int inUnitCount)
    {
        exchanged.TryAdd(inUnitId, inUnitCount);
        // The cast makes the product a long: 50,000 units at a rate of 50,000 give 2,500,000,000,
        // more than an int can hold.
        long stones = (long)inUnitCount * GameControl.LocalSheet.Pickup.ExchangeMyth;
        AddAssetReward([AssetRewardLocalData.Of(eAssetType.MYTH_STONE, stones)]);
    }

    public void ClearUnitExchangeReward() => exchanged.Clear();

    public void ConfirmAssetReward(bool isUpdate)
    {
        if (IsLoaded) Tell(Take(assets), isUpdate);
    }

    public void ConfirmLevelUpReward(bool isUpdate)
    {
        if (IsLoaded) Tell(Take(levelUpAssets), isUpdate);
    }

    public void ConfirmUnitReward()
    {
        // Nothing is told here, as the units were handed to the unit part when they came.
        if (IsLoaded) Take(units);
    }

    public void ConfirmArtifactReward()
    {
        if (IsLoaded) Take(artifacts);
    }

    /// <summary>
    /// The rows leave the queue first, since Show enters the same rows again through BeginShow.
    /// </summary>
    public Task ShowWaitingArtifacts() => artifacts.Rows.Count == 0 ? Task.CompletedTask : ShowArtifacts(artifacts.Take());

    public Task ShowWaitingUnits()
    {
        if (units.Rows.Count == 0) return Task.CompletedTask;
        var waiting = units.Take(); // they were welcomed when they came
        return Show(units, waiting, () => OnScreen(screen => screen.ShowUnits(waiting, isOver: false)));
    }

    public Task ShowWaitingAssets() => assets.Rows.Count == 0 ? Task.CompletedTask : ShowAssets(assets.Take());

    public Task ShowAssets(IReadOnlyList<AssetRewardLocalData> inRewards, bool isOver = false) =>
        ShowAssets(inRewards, () => OnScreen(screen => screen.ShowAssets(inRewards, isOver)));

    public async Task ShowAssets(IReadOnlyList<AssetRewardLocalData> inRewards, Func<Task<bool>> inShow)
    {
        Hub.Purse.TakeNews();
        // If the popup was not seen, nobody is told yet; that happens when the assets are shown or
        // confirmed later.
        if (await Show(assets, inRewards, inShow)) Tell(inRewards, isUpdate: true);
    }

    public Task ShowUnits(IReadOnlyList<UnitRewardLocalData> inRewards, bool isOver = false) =>
        ShowUnits(inRewards, () => OnScreen(screen => screen.ShowUnits(inRewards, isOver)));

    /// <summary>
    /// The units are handed over before the popup, so they belong to the player even if it fails or
    /// nobody sees it.
    /// </summary>
    public Task ShowUnits(IReadOnlyList<UnitRewardLocalData> inRewards, Func<Task<bool>> inShow)
    {
        Welcome(inRewards);
        return Show(units, inRewards, inShow);
    }

    public Task ShowArtifacts(IReadOnlyList<ArtifactRewardLocalData> inRewards, bool isOver = false) =>
        ShowArtifacts(inRewards, () => OnScreen(screen => screen.ShowArtifacts(inRewards, isOver)));

    public Task ShowArtifacts(IReadOnlyList<ArtifactRewardLocalData> inRewards, Func<Task<bool>> inShow) => Show(artifacts, inRewards, inShow);

    private static AssetRewardLocalData Local(AssetRewardData inReward) => new(inReward.assetId, inReward.rewardCount);

    private static RewardQueue<AssetRewardLocalData> AssetQueue() =>
        new(static row => (row.assetId, row.rewardCount), static (id, count) => new(id, count));

    /// <summary>
    /// Without a screen the answer is false, which Show treats as not seen.
    /// </summary>
    private Task<bool> OnScreen(Func<IPlayerScreen, Task<bool>> inShow) => Hub.Screen is { } screen ? inShow(screen) : Task.FromResult(false);

    /// <summary>Until the popup has closed they are kept for the next start. What nobody could see waits for the lobby.</summary>
    private async Task<bool> Show<TRow>(RewardQueue<TRow> inQueue, IReadOnlyList<TRow> inRewards, Func<Task<bool>> inShow)
    {
        inQueue.BeginShow(inRewards);
        // Saved before the popup opens, so that a game closed in the middle still finds the
        // rewards at its next start.
        Save();
        bool isSeen = false;
        try
        {
            // The flag is set only when the popup returns. If it throws, isSeen stays false, the
            // finally block still ends the show, and the exception goes on to the caller.
            return isSeen = await inShow();
        }
        finally
        {
            inQueue.EndShow(inRewards, isSeen);
            Save();
        }
    }

    /// <summary>
    /// Rows of the same unit are summed first, because ToDictionary throws on a duplicate key: unit
    /// 7 with 2 and then 3 is handed over as 5. The sum is capped so that it fits an int.
    /// </summary>
    private void Welcome(IEnumerable<UnitRewardLocalData> inUnits) => Hub.Unit.AddUserUnit(
        inUnits.GroupBy(static row => row.unitId).ToDictionary(static rows => rows.Key, static rows => (int)Math.Min(rows.Sum(static row => row.rewardCount), int.MaxValue)));

    private IReadOnlyList<TRow> Take<TRow>(RewardQueue<TRow> inQueue)
    {
        var taken = inQueue.Take();
        // Without this, the saved copy would bring the taken rows back at the next start.
        Save();
        return taken;
    }

    /// <summary>
    /// Writes all four copies whichever queue changed, so a caller need not know which one it
    /// touched.
    /// </summary>
    private void Save()
    {
        RewardCopy.Save(PlayerPrefDefines.UNPROCESSED_REWARD_ARTIFACT, artifacts.Unseen);
        RewardCopy.Save(PlayerPrefDefines.UNPROCESSED_REWARD_UNIT, units.Unseen);
        RewardCopy.Save(PlayerPrefDefines.UNPROCESSED_REWARD_ASSET, assets.Unseen);
        RewardCopy.Save(PlayerPrefDefines.UNPROCESSED_REWARD_LEVEL_UP, UnprocessedLevelUpReward);
    }

    private void Add(DbUnprocessedReward inReward)
    {
        artifacts.Add(inReward.unprocessedArtifactReward.Select(static row => new ArtifactRewardLocalData(row.artifactId, row.rewardCount)));
        units.Add(inReward.unprocessedUnitReward.Select(static row => new UnitRewardLocalData(row.unitId, row.rewardCount)));
        assets.Add(inReward.unprocessedAssetReward.Select(Local));
        // No level-up, or one with a level of 0, leaves the levels that Restore may have loaded.
        if (inReward.unprocessedLevelUpReward is not { postLevel: > 0 } levelUp) return;
        levels = (levelUp.preLevel, levelUp.postLevel);
        levelUpAssets.Add(levelUp.rewardList.Select(Local));
    }

    /// <summary>Several players may share this machine: each finds only their own rewards.</summary>
    private void Restore(string inPlayer)
    {
        player = inPlayer;
        // Cleared before the owner of the saved copy is checked, so that rewards of the previous
        // player never stay when the copy belongs to someone else.
        artifacts.Clear();
        units.Clear();
        assets.Clear();
        levelUpAssets.Clear();
        levels = default;
        if (!RewardCopy.IsOf(inPlayer)) return;
        // A copy that loads as null counts as an empty list.
        artifacts.Add(RewardCopy.Load<List<ArtifactRewardLocalData>>(PlayerPrefDefines.UNPROCESSED_REWARD_ARTIFACT) ?? []);
        units.Add(RewardCopy.Load<List<UnitRewardLocalData>>(PlayerPrefDefines.UNPROCESSED_REWARD_UNIT) ?? []);
        assets.Add(RewardCopy.Load<List<AssetRewardLocalData>>(PlayerPrefDefines.UNPROCESSED_REWARD_ASSET) ?? []);
        if (RewardCopy.Load<LevelUpRewardLocalData>(PlayerPrefDefines.UNPROCESSED_REWARD_LEVEL_UP) is not { } levelUp) return;
        levels = (levelUp.preLevel, levelUp.postLevel);
        levelUpAssets.Add(levelUp.rewardList ?? []);
    }

    /// <summary>The player has seen them: whatever counts them moves.</summary>
    private void Tell(IReadOnlyList<AssetRewardLocalData> inSeen, bool isUpdate)
    {
        // One call for each kind of asset, not for each row: three rows of the same asset inform
        // its counter once.
        foreach (var asset in inSeen.Select(static row => row.AssetType).Distinct())
            switch (asset)
            {
                case eAssetType.USER_EXP: Hub.Account.AddExp(); break;
                case eAssetType.PASS_EXP: Hub.BattlePass.UpdateBattlePassCallback?.Invoke(); break;
                // Pickup tokens are told as an update even when the caller passes false.
                default: Hub.Purse.Tell(asset, isUpdate || asset == eAssetType.PICKUP_TOKEN); break;
            }
    }
}
