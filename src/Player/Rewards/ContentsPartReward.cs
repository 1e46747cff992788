namespace Fair.Game.Player;

public sealed class ContentsPartReward(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartReward, IContentsPartReward.IData, IUserRewardData
{
    private readonly RewardQueue<ArtifactRewardLocalData> artifacts =
        new(static row => (row.artifactId, row.rewardCount), static (id, count) => new(id, count));

    private readonly RewardQueue<UnitRewardLocalData> units =
        new(static row => (row.unitId, row.rewardCount), static (id, count) => new(id, count));

    private readonly RewardQueue<AssetRewardLocalData> assets = AssetQueue(), levelUpAssets = AssetQueue();
    private readonly Dictionary<int, int> exchanged = [];
    private (int Pre, int Post) levels;
    private string? player;

    public IContentsPartReward.IData Data => this;

    public IUserRewardData UserRewardData => this;

    public IReadOnlyList<ArtifactRewardLocalData> UnprocessedArtifactReward => artifacts.Rows;
    public IReadOnlyList<UnitRewardLocalData> UnprocessedUnitReward => units.Rows;
    public IReadOnlyList<AssetRewardLocalData> UnprocessedAssetReward => assets.Rows;
    public LevelUpRewardLocalData UnprocessedLevelUpReward => new(levels.Pre, levels.Post, [.. levelUpAssets.Rows]);
    public IReadOnlyDictionary<int, int> ExchangeUnitIdDictionary => exchanged;

    public bool IsLoaded { get; private set; }

    public override void Reset() => exchanged.Clear();

    /// <summary>The rest of the player's state comes with everything that waits here; only its showing is still due.</summary>
    public void ConvertFromServer(DbUnprocessedReward inReward, string inPlayer)
    {
        if (player != inPlayer)
        {
            Restore(inPlayer);
            Add(inReward);
        }
        artifacts.SetHeld();
        units.SetHeld();
        assets.SetHeld();
        levelUpAssets.SetHeld();
        Save();
    }

    public void SetLoaded()
    {
        if (IsLoaded) return;
        IsLoaded = true;
        RewardCopy.Clear();
    }

    public void AddAssetReward(IReadOnlyList<AssetRewardLocalData> inRewards)
    {
        if (inRewards.Count == 0) return;
        assets.Add(inRewards);
        Save();
    }

    public void AddUnitReward(IReadOnlyList<UnitRewardLocalData> inRewards)
    {
        units.Add(inRewards);
        Save();
    }

    public void AddArtifactReward(IReadOnlyList<ArtifactRewardLocalData> inRewards)
    {
        artifacts.Add(inRewards);
        Save();
    }

    public void AddLevelUpReward(LevelUpRewardLocalData inReward) => AddRunReward([], inReward, isHeld: false);

    public void AddRunReward(IReadOnlyList<AssetRewardLocalData> inRewards, LevelUpRewardLocalData inLevelUp, bool isHeld)
    {
        assets.Add(inRewards, isHeld);
        levels = (inLevelUp.preLevel, inLevelUp.postLevel);
        levelUpAssets.Add(inLevelUp.rewardList, isHeld);
        Save();
    }

    /// <summary>The player's state holds these goods already: they are only shown.</summary>
    public void AddHeld(ChangeContainer inGoods)
    {
        assets.Add((inGoods.changedAssets ?? []).Select(static row => AssetRewardLocalData.Of(row.Key, row.Value)), isHeld: true);
        units.Add((inGoods.changedUnits ?? []).Select(static row => new UnitRewardLocalData(row.Key, (uint)row.Value)), isHeld: true);
        Save();
    }

    public void AddHeld(ArtifactRewardLocalData inFound)
    {
        artifacts.Add([inFound], isHeld: true);
        Save();
    }

    public void AddUnitExchangeReward(int inUnitId, int inUnitCount)
    {
        exchanged.TryAdd(inUnitId, inUnitCount);
        long stones = (long)inUnitCount * GameControl.LocalSheet.Pickup.ExchangeMyth;
        AddAssetReward([AssetRewardLocalData.Of(eAssetType.MYTH_STONE, stones)]);
    }

    public void ClearUnitExchangeReward() => exchanged.Clear();

    public void ConfirmAssetReward(bool isUpdate)
    {
        if (IsLoaded) Give(Take(assets), isUpdate);
    }

    public void ConfirmLevelUpReward(bool isUpdate)
    {
        if (IsLoaded) Give(Take(levelUpAssets), isUpdate);
    }

    public void ConfirmUnitReward()
    {
        if (IsLoaded) Hub.Unit.AddUserUnit(Take(units));
    }

    public void ConfirmArtifactReward()
    {
        if (!IsLoaded) return;
        foreach (var (id, count) in Take(artifacts)) Hub.Artifact.AddArtifactCount(id, count);
    }

    public async Task ShowAssets(IReadOnlyList<AssetRewardLocalData> inRewards, bool isOver = false)
    {
        AddAssetReward(inRewards);
        if (Hub.Screen is { } screen && await screen.ShowAssets(inRewards, isOver)) ConfirmAssetReward(isUpdate: true);
    }

    public async Task ShowUnits(IReadOnlyList<UnitRewardLocalData> inRewards, bool isOver = false)
    {
        if (Hub.Screen is { } screen && await screen.ShowUnits(inRewards, isOver)) ConfirmAssetReward(isUpdate: true); // stones for copies of myth units
    }

    public Task ShowArtifacts(IReadOnlyList<ArtifactRewardLocalData> inRewards, bool isOver = false) =>
        Hub.Screen?.ShowArtifacts(inRewards, isOver) ?? Task.CompletedTask;

    private static AssetRewardLocalData Local(AssetRewardData inReward) => new(inReward.assetId, inReward.rewardCount);

    private static RewardQueue<AssetRewardLocalData> AssetQueue() =>
        new(static row => (row.assetId, row.rewardCount), static (id, count) => new(id, count));

    private Dictionary<int, int> Take<TRow>(RewardQueue<TRow> inQueue)
    {
        var taken = inQueue.Take();
        Save();
        return taken;
    }

    private void Save()
    {
        RewardCopy.Save(PlayerPrefDefines.UNPROCESSED_REWARD_ARTIFACT, artifacts.Rows);
        RewardCopy.Save(PlayerPrefDefines.UNPROCESSED_REWARD_UNIT, units.Rows);
        RewardCopy.Save(PlayerPrefDefines.UNPROCESSED_REWARD_ASSET, assets.Rows);
        RewardCopy.Save(PlayerPrefDefines.UNPROCESSED_REWARD_LEVEL_UP, UnprocessedLevelUpReward);
    }

    private void Add(DbUnprocessedReward inReward)
    {
        artifacts.Add(inReward.unprocessedArtifactReward.Select(static row => new ArtifactRewardLocalData(row.artifactId, row.rewardCount)));
        units.Add(inReward.unprocessedUnitReward.Select(static row => new UnitRewardLocalData(row.unitId, row.rewardCount)));
        assets.Add(inReward.unprocessedAssetReward.Select(Local));
        if (inReward.unprocessedLevelUpReward is not { postLevel: > 0 } levelUp) return;
        levels = (levelUp.preLevel, levelUp.postLevel);
        levelUpAssets.Add(levelUp.rewardList.Select(Local));
    }

    /// <summary>Several players may share this machine: each finds only their own rewards.</summary>
    private void Restore(string inPlayer)
    {
        player = inPlayer;
        artifacts.Take();
        units.Take();
        assets.Take();
        levelUpAssets.Take();
        levels = default;
        if (!RewardCopy.IsOf(inPlayer)) return;
        artifacts.Add(RewardCopy.Load<List<ArtifactRewardLocalData>>(PlayerPrefDefines.UNPROCESSED_REWARD_ARTIFACT) ?? []);
        units.Add(RewardCopy.Load<List<UnitRewardLocalData>>(PlayerPrefDefines.UNPROCESSED_REWARD_UNIT) ?? []);
        assets.Add(RewardCopy.Load<List<AssetRewardLocalData>>(PlayerPrefDefines.UNPROCESSED_REWARD_ASSET) ?? []);
        if (RewardCopy.Load<LevelUpRewardLocalData>(PlayerPrefDefines.UNPROCESSED_REWARD_LEVEL_UP) is not { } levelUp) return;
        levels = (levelUp.preLevel, levelUp.postLevel);
        levelUpAssets.Add(levelUp.rewardList ?? []);
    }

    private void Give(Dictionary<int, int> inGoods, bool isUpdate)
    {
        foreach (var (id, count) in inGoods)
            switch ((eAssetType)id)
            {
                case eAssetType.USER_EXP: Hub.Account.AddExp(); break;
                case eAssetType.STAMINA: Hub.Assets.AddStamina(count, isUpdate); break;
                case eAssetType.PASS_EXP: Hub.BattlePass.AddBattlePassExp(count); break;
                case eAssetType.CASH: Hub.Assets.AddCash(count, isUpdate); break;
                case eAssetType.GOLD: Hub.Assets.AddGold(count, isUpdate); break;
                case eAssetType.MYTH_STONE: Hub.Assets.AddMythUpItem(count, isUpdate); break;
                case eAssetType.PICKUP_TOKEN: Hub.Assets.AddPickupToken(count, isUpdate: true); break;
                case eAssetType.ARTIFACT_TOKEN: Hub.Assets.AddArtifactToken(count, isUpdate); break;
                case eAssetType.TAVORA_POINT: Hub.RotateEvent.AddSpinWheelPoint(count).Forget("points for the wheel"); break;
            }
    }
}
