namespace Fair.Game.Player;

/// <summary>
/// Rewards that the server granted and the player has not seen yet. They are his already, but the counters leave them out until the popup
/// that shows them has closed. They are kept on this machine, so that after a crash they are still shown.
/// </summary>
public interface IContentsPartReward
{
    IData Data { get; }

    /// <summary>Copies of myth units that became stones, until a popup has told so.</summary>
    IReadOnlyDictionary<int, int> ExchangeUnitIdDictionary { get; }

    /// <summary>The lobby has opened. Before that nothing can be confirmed.</summary>
    bool IsLoaded { get; }

    void SetLoaded();

    /// <summary>The saved game has gone back to an earlier day: what waited to be shown is not in it.</summary>
    void Forget();

    /// <summary>How much of a currency the player has yet to see.</summary>
    long Unseen(eAssetType inAsset);

    void AddAssetReward(IReadOnlyList<AssetRewardLocalData> inRewards);
    void AddUnitReward(IReadOnlyList<UnitRewardLocalData> inRewards);
    void AddArtifactReward(IReadOnlyList<ArtifactRewardLocalData> inRewards);
    void AddLevelUpReward(LevelUpRewardLocalData inReward);

    /// <summary>Myth stones for copies of a myth unit that the player has already.</summary>
    void AddUnitExchangeReward(int inUnitId, int inUnitCount);

    void ClearUnitExchangeReward();

    /// <param name="isUpdate">The counters on the screen follow.</param>
    void ConfirmAssetReward(bool isUpdate);

    /// <inheritdoc cref="ConfirmAssetReward"/>
    void ConfirmLevelUpReward(bool isUpdate);

    void ConfirmUnitReward();
    void ConfirmArtifactReward();

    /// <summary>Shows what waits, as the Show operations below do. What comes meanwhile goes on waiting.</summary>
    Task ShowWaitingArtifacts();

    /// <inheritdoc cref="ShowWaitingArtifacts"/>
    Task ShowWaitingUnits();

    /// <inheritdoc cref="ShowWaitingArtifacts"/>
    Task ShowWaitingAssets();

    /// <summary>Shows assets; they are counted when the popup has closed, and then this ends. What cannot be shown waits for the lobby.</summary>
    /// <param name="isOver">At once, over everything that is open.</param>
    Task ShowAssets(IReadOnlyList<AssetRewardLocalData> inRewards, bool isOver = false);

    /// <param name="inShow">Shows them in its own way; false if nobody has seen them.</param>
    /// <inheritdoc cref="ShowAssets(IReadOnlyList{AssetRewardLocalData}, bool)"/>
    Task ShowAssets(IReadOnlyList<AssetRewardLocalData> inRewards, Func<Task<bool>> inShow);

    /// <summary>Shows units that have come.</summary>
    /// <inheritdoc cref="ShowAssets(IReadOnlyList{AssetRewardLocalData}, bool)"/>
    Task ShowUnits(IReadOnlyList<UnitRewardLocalData> inRewards, bool isOver = false);

    /// <inheritdoc cref="ShowAssets(IReadOnlyList{AssetRewardLocalData}, Func{Task{bool}})"/>
    Task ShowUnits(IReadOnlyList<UnitRewardLocalData> inRewards, Func<Task<bool>> inShow);

    /// <summary>Shows artifacts that are the player's already.</summary>
    /// <inheritdoc cref="ShowAssets(IReadOnlyList{AssetRewardLocalData}, bool)"/>
    Task ShowArtifacts(IReadOnlyList<ArtifactRewardLocalData> inRewards, bool isOver = false);

    /// <inheritdoc cref="ShowAssets(IReadOnlyList{AssetRewardLocalData}, Func{Task{bool}})"/>
    Task ShowArtifacts(IReadOnlyList<ArtifactRewardLocalData> inRewards, Func<Task<bool>> inShow);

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
