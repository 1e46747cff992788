namespace Fair.Game.Battle.Control;

/// <summary>The run's statistics.</summary>
public interface IBattleLogControl : IIngameControlBase
{
    // Spins, by how many reels matched.
    int TotalSpinCount { get; }
    int NormalSpinCount { get; }
    int RareSpinCount { get; }
    int EpicSpinCount { get; }
    int LegendarySpinCount { get; }
    void AddTotalSpinCount(int inValue);
    void AddNormalSpinCount(int inValue);
    void AddRareSpinCount(int inValue);
    void AddEpicSpinCount(int inValue);
    void AddLegendarySpinCount(int inValue);

    // Spins that brought units, by their grade.
    int TotalUnitSpinCount { get; }
    int NormalUnitSpinCount { get; }
    int RareUnitSpinCount { get; }
    int EpicUnitSpinCount { get; }
    int LegendUnitSpinCount { get; }
    void AddTotalUnitCount(int inValue);
    void AddNormalUnitSpinCount(int inValue);
    void AddRareUnitSpinCount(int inValue);
    void AddEpicUnitSpinCount(int inValue);
    void AddLegendUnitSpinCount(int inValue);

    // Units that came to the board, by their grade.
    int NormalUnitCount { get; }
    int RareUnitCount { get; }
    int EpicUnitCount { get; }
    int LegendUnitCount { get; }
    int MythUnitCount { get; }
    void AddNormalUnitCount(int inValue);
    void AddRareUnitCount(int inValue);
    void AddEpicUnitCount(int inValue);
    void AddLegendUnitCount(int inValue);
    void AddMythUnitCount(int inValue);

    // Units sold.
    int UnitSellCount { get; }
    void AddUnitSellCount(int inValue);

    // Spins that brought cards.
    int TotalUpgradeSpinCount { get; }
    int EpicUpgradeCount { get; }
    int LegendaryUpgradeCount { get; }
    void AddTotalUpgradeCount(int inValue);
    void AddEpicUpgradeCount(int inValue);
    void AddLegendaryUpgradeCount(int inValue);

    // Items.
    int TotalEquipCount { get; }
    int NormalEquipCount { get; }
    int MergeEquipCount { get; }
    int MountEquipCount { get; }
    void AddTotalEquipCount(int inValue);
    void AddNormalEquipCount(int inValue);
    void AddMergeEquipCount(int inValue);
    void AddMountEquipCount(int inValue);

    // Challenges and missions.
    int TotalChallengeCount { get; }
    int SucceedChallengeCount { get; }
    int MissionClearCount { get; }
    void AddTotalChallengeCount(int inValue);
    void AddSucceedChallengeCount(int inValue);
    void AddMissionClearCount(int inValue);

    // Coins gained and paid, and spins that brought some.
    int TotalGoldCount { get; }
    int UseGoldCount { get; }
    int TotalGoldSpinCount { get; }
    void AddTotalGoldCount(int inValue);
    void AddUseGoldCount(int inValue);
    void AddTotalGoldSpinCount(int inValue);

    /// <summary>What each unit on the board did in this wave, by its spawn id.</summary>
    IReadOnlyDictionary<int, BattleUnitLogData> UnitBattleLogDic { get; }

    /// <summary>What each unit did in this run, also those that have left.</summary>
    IReadOnlyDictionary<int, BattleUnitLogData> UnitBattleTotalLogDic { get; }

    /// <summary>Told which values changed: 0 damage dealt, 1 damage taken, 2 healing; -1 when a unit came or went.</summary>
    Action<int>? UpdateLogValue { get; set; }

    /// <summary>The highest value of this kind in this wave; 0 when there is none.</summary>
    int GetBestLogValue(int inLogTypeId);

    /// <summary>The same for the whole run.</summary>
    int GetBestTotalLogValue(int inLogTypeId);

    /// <summary>The units by their deeds of this wave, the best first; none for an unknown kind.</summary>
    List<BattleUnitLogData>? GetUnitLogDataFromDescending(int inLogTypeId);

    /// <summary>The same for the whole run.</summary>
    List<BattleUnitLogData>? GetUnitLogTotalDataFromDescending(int inLogTypeId);

    /// <summary>A unit came to the board.</summary>
    void AddUnitLogData(int inSpawnId);

    void RemoveUnitLogData(int inSpawnId);

    void UpdateAddAttackValue(int inSpawnId, int inAddValue);

    void UpdateAddDamagedValue(int inSpawnId, int inAddValue);

    void UpdateAddHealedValue(int inSpawnId, int inAddValue);
}
