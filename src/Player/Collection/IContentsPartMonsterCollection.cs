namespace Fair.Game.Player;

/// <summary>The album of the monsters that the player has met.</summary>
public interface IContentsPartMonsterCollection
{
    IData Data { get; }

    bool isContentsOpen { get; }

    bool UpdateContentsOpen();

    /// <summary>The monsters of each ten waves.</summary>
    IReadOnlyList<IReadOnlySet<int>> NormalMonsterCollection { get; }

    /// <inheritdoc cref="NormalMonsterCollection"/>
    IReadOnlyList<IReadOnlySet<int>> HardMonsterCollection { get; }

    /// <summary>The golems, in one set.</summary>
    IReadOnlyList<IReadOnlySet<int>> ChallengeMonsterCollection { get; }

    IMonsterCollectionData? GetUserMonsterCollection(int inMonsterId);

    /// <summary>None: the album marks its entries itself.</summary>
    List<Reactive<int>> GetRedDots();

    /// <param name="inMonsters">Kills by monster.</param>
    void ConfirmDiscover(IReadOnlyDictionary<int, int> inMonsters);

    /// <summary>
    /// Asks the server for the next reward of a monster and shows it; ends when its popup has closed. False if it refuses, which the player has read.
    /// </summary>
    Task<bool> ConfirmReward(int inMonsterId);

    bool AbleToGetReward(int inMonsterId);

    /// <summary>Those that are not in the album yet.</summary>
    IReadOnlyList<int> GetDiscoverMonsters(IReadOnlyList<int> inClearMonsters);

    /// <summary>The player has seen the entry.</summary>
    void CheckUpdatedMonsterCollection(int inMonsterId);

    interface IData
    {
        IUserMonsterCollectionData UserMonsterCollectionData { get; }
    }
}
