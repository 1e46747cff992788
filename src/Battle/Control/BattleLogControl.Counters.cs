/*
 * Holds the running totals of a run, which other controllers raise through the Add methods, since
 * the setters are private. No counter is derived from another, so a caller that wants both a total
 * and its part raised must call both methods. Init resets them all through ResetCounters, while
 * Dispose leaves them alone, so they can still be read after it. Amounts are added unchecked and
 * must not be negative.
 */
namespace Fair.Game.Battle.Control;

/// <summary>The counters of a run. They only grow.</summary>
public partial class BattleLogControl
{
    // Spins, by how many reels matched.
    public int TotalSpinCount { get; private set; }
    /// <summary>
    /// Can rise by more than one per spin: CountSpin adds the number of symbols that reached
    /// exactly the normal count, so two such symbols add 2 while TotalSpinCount rises by 1.
    /// </summary>
    public int NormalSpinCount { get; private set; }
    /// <summary>
    /// This one and the two higher grades rise by 1 when the best match of the spin has that grade.
    /// A spin whose best match has no grade shows only in the total.
    /// </summary>
    public int RareSpinCount { get; private set; }
    public int EpicSpinCount { get; private set; }
    public int LegendarySpinCount { get; private set; }
    /// <summary>
    /// CountSpin calls this before it tests for the fifth spin, so the bonus falls on spins 5, 10
    /// and 15.
    /// </summary>
    public void AddTotalSpinCount(int inValue) => TotalSpinCount += inValue;
    public void AddNormalSpinCount(int inValue) => NormalSpinCount += inValue;
    public void AddRareSpinCount(int inValue) => RareSpinCount += inValue;
    public void AddEpicSpinCount(int inValue) => EpicSpinCount += inValue;
    public void AddLegendarySpinCount(int inValue) => LegendarySpinCount += inValue;

    // Spins that brought units, by their grade.
    public int TotalUnitSpinCount { get; private set; }
    public int NormalUnitSpinCount { get; private set; }
    public int RareUnitSpinCount { get; private set; }
    public int EpicUnitSpinCount { get; private set; }
    public int LegendUnitSpinCount { get; private set; }
    /// <summary>
    /// Raises TotalUnitSpinCount, the spins, and not a number of units on the board.
    /// </summary>
    public void AddTotalUnitCount(int inValue) => TotalUnitSpinCount += inValue;
    public void AddNormalUnitSpinCount(int inValue) => NormalUnitSpinCount += inValue;
    public void AddRareUnitSpinCount(int inValue) => RareUnitSpinCount += inValue;
    public void AddEpicUnitSpinCount(int inValue) => EpicUnitSpinCount += inValue;
    public void AddLegendUnitSpinCount(int inValue) => LegendUnitSpinCount += inValue;

    // Units that came to the board, by their grade.
    public int NormalUnitCount { get; private set; }
    public int RareUnitCount { get; private set; }
    public int EpicUnitCount { get; private set; }
    public int LegendUnitCount { get; private set; }
    public int MythUnitCount { get; private set; }
    /// <summary>
    /// There is no total for units that came to the board; whoever needs one adds up the five
    /// grades.
    /// </summary>
    public void AddNormalUnitCount(int inValue) => NormalUnitCount += inValue;
    public void AddRareUnitCount(int inValue) => RareUnitCount += inValue;
    public void AddEpicUnitCount(int inValue) => EpicUnitCount += inValue;
    public void AddLegendUnitCount(int inValue) => LegendUnitCount += inValue;
    public void AddMythUnitCount(int inValue) => MythUnitCount += inValue;

    // Units sold.
    public int UnitSellCount { get; private set; }
    /// <summary>
    /// SellUnit calls this only after the unit has gone, so a sale refused for lack of coins is not
    /// counted.
    /// </summary>
    public void AddUnitSellCount(int inValue) => UnitSellCount += inValue;

    // Spins that brought cards.
    public int TotalUpgradeSpinCount { get; private set; }
    public int EpicUpgradeCount { get; private set; }
    public int LegendaryUpgradeCount { get; private set; }
    /// <summary>
    /// Raises TotalUpgradeSpinCount; the epic and legendary counts have to be reported on their
    /// own.
    /// </summary>
    public void AddTotalUpgradeCount(int inValue) => TotalUpgradeSpinCount += inValue;
    public void AddEpicUpgradeCount(int inValue) => EpicUpgradeCount += inValue;
    public void AddLegendaryUpgradeCount(int inValue) => LegendaryUpgradeCount += inValue;

    // Items.
    public int TotalEquipCount { get; private set; }
    public int NormalEquipCount { get; private set; }
    public int MergeEquipCount { get; private set; }
    public int MountEquipCount { get; private set; }
    public void AddTotalEquipCount(int inValue) => TotalEquipCount += inValue;
    public void AddNormalEquipCount(int inValue) => NormalEquipCount += inValue;
    public void AddMergeEquipCount(int inValue) => MergeEquipCount += inValue;
    public void AddMountEquipCount(int inValue) => MountEquipCount += inValue;

    // Challenges and missions.
    public int TotalChallengeCount { get; private set; }
    public int SucceedChallengeCount { get; private set; }
    public int MissionClearCount { get; private set; }
    public void AddTotalChallengeCount(int inValue) => TotalChallengeCount += inValue;
    public void AddSucceedChallengeCount(int inValue) => SucceedChallengeCount += inValue;
    public void AddMissionClearCount(int inValue) => MissionClearCount += inValue;

    // Coins gained and paid, and spins that brought some.
    public int TotalGoldCount { get; private set; }
    public int UseGoldCount { get; private set; }
    public int TotalGoldSpinCount { get; private set; }
    /// <summary>
    /// AddCoin reports the amount after the card has changed it, so this can differ from what the
    /// caller asked to add.
    /// </summary>
    public void AddTotalGoldCount(int inValue) => TotalGoldCount += inValue;
    /// <summary>
    /// Fed by UseCoin; what RemoveCoin takes away is not included.
    /// </summary>
    public void AddUseGoldCount(int inValue) => UseGoldCount += inValue;
    public void AddTotalGoldSpinCount(int inValue) => TotalGoldSpinCount += inValue;

    /// <summary>
    /// A new counter has to be added here as well, or it carries its value over into the next run.
    /// </summary>
    private void ResetCounters()
    {
        TotalSpinCount = NormalSpinCount = RareSpinCount = EpicSpinCount = LegendarySpinCount = 0;
        TotalUnitSpinCount = NormalUnitSpinCount = RareUnitSpinCount = EpicUnitSpinCount = LegendUnitSpinCount = 0;
        NormalUnitCount = RareUnitCount = EpicUnitCount = LegendUnitCount = MythUnitCount = 0;
        UnitSellCount = 0;
        TotalUpgradeSpinCount = EpicUpgradeCount = LegendaryUpgradeCount = 0;
        TotalEquipCount = NormalEquipCount = MergeEquipCount = MountEquipCount = 0;
        TotalChallengeCount = SucceedChallengeCount = MissionClearCount = 0;
        TotalGoldCount = UseGoldCount = TotalGoldSpinCount = 0;
    }
}
