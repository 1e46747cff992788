namespace Fair.Game.Player;

/// <summary>
/// Rewards that the server granted and the player has not seen yet. They are shown in popups and become the player's when those close.
/// They are kept on this machine: what a crash or a new log-in came between is still shown, but not added a second time.
/// </summary>
public interface IContentsPartReward
{
    IData Data { get; }

    /// <summary>Copies of myth units that became stones, until a popup has told so.</summary>
    IReadOnlyDictionary<int, int> ExchangeUnitIdDictionary { get; }

    /// <summary>The lobby has looked at what waited since the last time. Before that nothing can be confirmed.</summary>
    bool IsLoaded { get; }

    void SetLoaded();

    void AddAssetReward(IReadOnlyList<AssetRewardLocalData> inRewards);
    void AddUnitReward(IReadOnlyList<UnitRewardLocalData> inRewards);
    void AddArtifactReward(IReadOnlyList<ArtifactRewardLocalData> inRewards);
    void AddLevelUpReward(LevelUpRewardLocalData inReward);

    /// <summary>What a run brought.</summary>
    /// <param name="isHeld">The player's state holds it already: it is only shown.</param>
    void AddRunReward(IReadOnlyList<AssetRewardLocalData> inRewards, LevelUpRewardLocalData inLevelUp, bool isHeld);

    /// <summary>Myth stones for copies of a myth unit that the player has already.</summary>
    void AddUnitExchangeReward(int inUnitId, int inUnitCount);

    void ClearUnitExchangeReward();

    /// <param name="isUpdate">The counters on the screen follow.</param>
    void ConfirmAssetReward(bool isUpdate);

    /// <inheritdoc cref="ConfirmAssetReward"/>
    void ConfirmLevelUpReward(bool isUpdate);

    void ConfirmUnitReward();
    void ConfirmArtifactReward();

    /// <summary>Queues assets and shows them; they are the player's when the popup closes, and then this ends.</summary>
    /// <param name="isOver">At once, over everything that is open.</param>
    Task ShowAssets(IReadOnlyList<AssetRewardLocalData> inRewards, bool isOver = false);

    /// <summary>Shows units that are the player's already.</summary>
    /// <inheritdoc cref="ShowAssets"/>
    Task ShowUnits(IReadOnlyList<UnitRewardLocalData> inRewards, bool isOver = false);

    /// <summary>Shows artifacts that are the player's already.</summary>
    /// <inheritdoc cref="ShowAssets"/>
    Task ShowArtifacts(IReadOnlyList<ArtifactRewardLocalData> inRewards, bool isOver = false);

    interface IData
    {
        IUserRewardData UserRewardData { get; }
    }
}

/// <summary>The rewards that wait.</summary>
public interface IUserRewardData
{
    IReadOnlyList<ArtifactRewardLocalData> UnprocessedArtifactReward { get; }
    IReadOnlyList<UnitRewardLocalData> UnprocessedUnitReward { get; }
    IReadOnlyList<AssetRewardLocalData> UnprocessedAssetReward { get; }
    LevelUpRewardLocalData UnprocessedLevelUpReward { get; }
}
