/*
 * Ranks the five leading units for the chosen tab. Each update fetches the sorted log and its best
 * value and passes them to the rows, which ease their gauges.
 */
namespace Fair.Game.Battle.Hud;

/// <summary>Who does most in this fight, as it goes on.</summary>
public sealed class UnitBattleLogView : Widget
{
    private const int ROWS = 5;

    private readonly Tabs tabs = new([Texts.BattleLogDealt, Texts.BattleLogTaken, Texts.BattleStatisticsHealed], icons: [Icons.Sword, Icons.Shield, Icons.Heart]);
    private readonly List<UnitBattleLogItem> spawnedBattleLogItemList = [.. Enumerable.Range(1, ROWS).Select(static place => new UnitBattleLogItem(place))];

    public UnitBattleLogView()
    {
        Add(tabs.At(24, 26, 1032, 84));
        for (int i = 0; i < ROWS; i++) Add(spawnedBattleLogItemList[i].At(24, 124 + 74 * i, 1032, 66));
        // Without this the rows would carry portraits and amounts over from the former tab.
        tabs.OnChoose = _ => Clear();
    }

    /// <summary>Nobody has done anything yet.</summary>
    public new void Clear()
    {
        // Replaces the inherited Clear for callers of this type and blanks the rows without
        // removing them.
        foreach (var row in spawnedBattleLogItemList) row.Reset();
    }

    protected override void OnUpdate()
    {
        var log = BattleManager.Instance.BattleLog;
        var units = log.GetUnitLogDataFromDescending(tabs.Chosen) ?? [];
        int best = log.GetBestLogValue(tabs.Chosen);
        // Rows past the end of the list are left as they are.
        for (int i = 0; i < Math.Min(units.Count, ROWS); i++) spawnedBattleLogItemList[i].SetItem(units[i], tabs.Chosen, best);
    }
}
