namespace Fair.Game.Player;

/// <summary>The player's progress in both modes, and the way into a run and out of it.</summary>
public interface IContentsPartBattle
{
    IData Data { get; }

    CurrentBattleData CurBattleData { get; }

    ILocalBattleWaveData WaveLocalData { get; }

    /// <summary>The stamina level, or whether it can be chosen, has changed.</summary>
    Action? UpdateCurrentLevelCallback { get; set; }

    /// <summary>Switches between the speeds 1 and 2 and gives the new one.</summary>
    int ToggleBattleSpdLevel();

    /// <summary>Chooses the mode of the next run. The hard one must be open.</summary>
    void SetBattleMode(eBattleMode inMode);

    /// <summary>False at the highest level.</summary>
    bool SetUpStaminaLevel(bool isUpdate);

    /// <summary>False at the lowest level.</summary>
    bool SetDownStaminaLevel(bool isUpdate);

    bool ResetStaminaLevel(int inBoostCount, bool isUpdate);

    /// <summary>Fixes the help that the run which begins now gets.</summary>
    void SetBattleData();

    /// <summary>Enters a run into the record of its mode without the server, by the sums that the server does.</summary>
    void SaveBattleData(int inClearWave, int inPlayTimeSec, bool isWatchAd);

    /// <summary>The highest wave whose first reward was taken; 0 for none.</summary>
    int GetBiggestRewardWaveKey(eBattleMode inMode);

    /// <inheritdoc cref="GetBiggestRewardWaveKey"/>
    int GetBiggestPremiumRewardWaveKey(eBattleMode inMode);

    bool ContainPremiumWaveKey(eBattleMode inMode, int inKey);

    /// <summary>The wave was cleared and still holds a first reward, or one of the wave pass that the player has.</summary>
    bool CanClaimFirstReward(int inWave, eBattleMode inMode);

    /// <summary>
    /// Asks the server for a wave's first rewards and shows them; ends when the last popup has closed. False if it refuses, which the player has read.
    /// </summary>
    Task<bool> ConfirmFirstReward(int inRewardingWave, eBattleMode inMode);

    bool OpenStaminaBoostContents();

    void OpenHardModeContents();

    BattleInfoLogData GetInfoLogData { get; }

    /// <summary>Pays for a run. None if the server refuses; the player has read why.</summary>
    Task<BattleStartResponse?> TryBattleStart();

    /// <summary>Keeps the end of the run on this machine until the server has answered: a game that is closed before tells it at its next start.</summary>
    void KeepBattleResult(int inClearWave, int inPlayTimeSec, bool isWatchedRewardAd, RunStatistics inRun);

    /// <summary>
    /// Tells the server how the run ended, again if it got lost on the way. With the server's yes everything that a run changes moves on:
    /// its rewards wait for the lobby, records, quests, album and events are up to date.
    /// </summary>
    Task<(int Code, string Error)> TryBattleResult(int inClearWave, int inPlayTimeSec, bool isWatchedRewardAd, RunStatistics inRun);

    interface IData
    {
        IUserBattleData UserBattleData { get; }
        IUserStaminaBoostData UserStaminaBoostData { get; }

        /// <summary>None for no mode.</summary>
        IBattleModeData? GetUserBattleData(eBattleMode inMode);
    }
}
