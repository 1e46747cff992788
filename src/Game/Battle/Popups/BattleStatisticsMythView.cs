/*
 * Builds a card for each entry of MythUnitSlot once, on construction, finding the unit by its
 * spawn id and showing the slot key plus 1.
 */
namespace Fair.Game.Battle.Popups;

/// <summary>A card for each place of a myth.</summary>
public sealed class BattleStatisticsMythView : Column
{
    public BattleStatisticsMythView() : base(gap: 16, padding: new Sides(20, 16, 20, 40), align: eAlign.Fill)
    {
        foreach (var (place, spawnId) in BattleManager.Instance.Unit.MythUnitSlot) Add(new MythStatisticsListItem(place + 1, BattleManager.Instance.Unit.GetSpawnedPlayerUnit(spawnId)));
    }
}
