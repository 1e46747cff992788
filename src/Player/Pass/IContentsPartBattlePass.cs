namespace Fair.Game.Player;

/// <summary>The battle pass: a free track and one to buy, with a reward on each level.</summary>
public interface IContentsPartBattlePass
{
    IData Data { get; }

    /// <summary>The player is on the new pass, no longer on the first one.</summary>
    bool IsUpdatedTable { get; }

    Action? UpdateBattlePassCallback { get; set; }

    /// <summary>The id of the last reward taken; 0 for none.</summary>
    int GetBiggestCommonRewardWaveIndex();

    /// <inheritdoc cref="GetBiggestCommonRewardWaveIndex"/>
    int GetBiggestUpgradeRewardWaveIndex();

    /// <summary>Begins the next period if this one is over.</summary>
    Task CheckDailyUpdate();

    void AddBattlePassExp(int inGetValue);

    /// <summary>Something can be taken now.</summary>
    bool HasRewardAbleToBuy();

    bool IsAbleReward(int inLevel, bool isUpgrade);

    /// <summary>Asks the server for a level's reward and shows it; false if it is not due or the server refuses, which the player has read.</summary>
    Task<bool> ConfirmReward(int inLevel, bool isUpgrade);

    /// <summary>The same for everything that is due.</summary>
    Task<bool> TryConfirmAllReward();

    /// <param name="inSeconds">Unix time.</param>
    void SetUpdateTime(long inSeconds);

    bool ConfirmPassUpgrade();

    interface IData
    {
        IUserBattlePassData UserBattlePassData { get; }
    }
}
