/*
 * Turns the contents of the slots into places on the field and moves the units there. PlacesIn
 * pairs the units of a slot with places that depend on how many ids the slot holds, so a change to
 * a list has to be followed by SetPlayerSlotUnitPosition. Sorting and moving change only the id
 * lists; the SlotData objects, and with them the upgrades, stay with their stones. WaveEnd sends
 * the survivors ahead, and WaveReady sets everybody back on his stone.
 */
using System.Numerics;

namespace Fair.Game.Battle.Control;

// Who stands where on his stone, and who has to walk there.
public partial class SlotControl
{
    /// <summary>Seconds for each unit of distance.</summary>
    private const float WALK = 0.1f;

    private const float WALK_ANIMATION = 4, WARP_SECONDS = 0.5f;
    private const int GAIN_EFFECT = 1;

    /// <summary>Everybody is back on his stone. Stones that grow, grow; stones that pay, pay.</summary>
    public override void WaveReady()
    {
        // The level stored for a growing stone goes up by one at each call, whether or not anybody
        // stands there.
        foreach (var (id, slot) in playerSlotDic)
        {
            SetPlayerSlotUnitPosition(id, 0, false);
            foreach (var growing in (eUpgradeType[])[eUpgradeType.HEALTHY_SLOT, eUpgradeType.WARRIORS_SLOT])
                if (slot.ActiveSlotUpgradeDic.ContainsKey(growing)) slot.ActiveSlotUpgradeDic[growing]++;
            // Paying comes last in the loop, because this skips the rest for a stone that does not
            // pay or is empty.
            if (!slot.ActiveSlotUpgradeDic.ContainsKey(eUpgradeType.MONEY_SLOT) || slot.InUnitSpawnIdList.Count == 0) continue;
            // Each id in the slot pays the first value of the sheet, whatever the level: three
            // units at a value of 5 bring 15 coins.
            int coins = slot.InUnitSpawnIdList.Count * Battle.LocalSheet.Upgrade.InfoDic[eUpgradeType.MONEY_SLOT].UpgradeValues[0];
            Battle.Texts.PlayCoinEffect(Battle.Asset.AddCoin(coins, GAIN_EFFECT), Battle.PlayerSpawnSlotList[id].WorldPosition);
        }
    }

    /// <summary>The survivors walk to the same stones of the next meadow.</summary>
    public override Task WaveEnd(float inRunSec)
    {
        // Only X counts, so everybody keeps his row: with sides at -10 and 10, a place at (-12, 1)
        // becomes (8, 1).
        var way = new Vector2(Battle.BattleCamera.EnemySidePosition.X - Battle.BattleCamera.PlayerSidePosition.X, 0);
        foreach (var (id, slot) in playerSlotDic)
            foreach (var (unit, place) in PlacesIn(id, slot))
                if (unit.isInBattle) unit.NextWaveMoveUnit(inRunSec, place + way);
        // The task is complete at once and does not wait for the walk of inRunSec.
        return Task.CompletedTask;
    }

    /// <summary>
    /// The slot must exist, or the indexer throws. The sign of inMoveSec picks the case and its
    /// size the pace: -0.1 over a distance of 3 is a walk of 0.3 seconds for one already walking,
    /// while the others are set down at once.
    /// </summary>
    public virtual void SetPlayerSlotUnitPosition(int inSlotId, float inMoveSec, bool inPlayEffect)
    {
        foreach (var (unit, place) in PlacesIn(inSlotId, playerSlotDic[inSlotId]))
        {
            // Comes before the move, so the effect appears where the unit stood until now.
            if (inPlayEffect) ShowWarp(unit);
            if (inMoveSec > 0 || (inMoveSec < 0 && unit.IsWalking))
            {
                unit.MoveUnit(Math.Abs(inMoveSec) * Vector2.Distance(unit.WorldPosition, place), place, WALK_ANIMATION);
                continue;
            }
            unit.StopMoving();
            unit.WorldPosition = place;
        }
    }

    public void SetEnemySlotUnitPosition(int inSlotId)
    {
        if (!enemySlotDic.TryGetValue(inSlotId, out var slot)) return;
        var ids = slot.InUnitSpawnIdList;
        // The place follows from the index of the id, so an id without a unit leaves its place
        // empty.
        for (int i = 0; i < ids.Count; i++)
            if (Battle.Unit.GetSpawnedEnemyUnit(ids[i]) is { } unit) unit.WorldPosition = Battle.EnemySpawnSlotList[inSlotId].PlaceOf(i, ids.Count);
    }

    public virtual void RefreshSortSlotUnit(bool inPlayEffect)
    {
        foreach (var (id, slot) in playerSlotDic)
        {
            var units = slot.InUnitSpawnIdList;
            if (units.Count == 0) continue;
            if (units.Count < MOST_IN_SLOT && slot.UnitGrade < UnitBase.MYTH_GRADE)
            {
                // Earlier slots of the kind are full by now, so units come from later ones. Slots
                // with 2, 2 and 1 of a kind become 3, 1, 1 and then 3, 2, 0.
                foreach (var (otherId, other) in playerSlotDic)
                {
                    var others = other.InUnitSpawnIdList;
                    if (other == slot || others.Count >= MOST_IN_SLOT || other.UnitId != slot.UnitId) continue;
                    while (others.Count > 0 && units.Count < MOST_IN_SLOT)
                    {
                        // The one who came first leaves first and joins at the end. UnitId and
                        // UnitGrade are read from the first id, so they hold while the slot fills.
                        units.Add(others[0]);
                        others.RemoveAt(0);
                    }
                    SetPlayerSlotUnitPosition(otherId, WALK, inPlayEffect);
                }
                // Reached only by slots that were not full before this pass.
                if (units.Count >= MOST_IN_SLOT)
                    foreach (var unit in UnitsOf(slot)) unit.Upgrades.ShowActiveUpgradeMask(eUpgradeType.NONE);
            }
            SetPlayerSlotUnitPosition(id, WALK, inPlayEffect);
        }
    }

    public void MoveSlotUnit(int inStartSlotId, int inTargetSlotId)
    {
        if (!playerSlotDic.TryGetValue(inStartSlotId, out var start) || !playerSlotDic.TryGetValue(inTargetSlotId, out var target)) return;
        if (start.InUnitSpawnIdList.Count == 0 || start == target) return;
        // A copy is needed, because the list of the start slot is emptied before its ids are added
        // to the target.
        int[] moving = [.. start.InUnitSpawnIdList];
        start.InUnitSpawnIdList.Clear();
        start.InUnitSpawnIdList.AddRange(target.InUnitSpawnIdList);
        target.InUnitSpawnIdList.Clear();
        target.InUnitSpawnIdList.AddRange(moving);
        SetPlayerSlotUnitPosition(inTargetSlotId, WALK, false);
        SetPlayerSlotUnitPosition(inStartSlotId, WALK, false);
    }

    /// <summary>
    /// The array fixes units and places before the first one moves, so callers do not walk over a
    /// live id list.
    /// </summary>
    private IEnumerable<(PlayerUnitBase Unit, Vector2 Place)> PlacesIn(int inSlotId, SlotData inSlot) =>
        UnitsOf(inSlot).Select((unit, i) => (unit, Battle.PlayerSpawnSlotList[inSlotId].PlaceOf(i, inSlot.InUnitSpawnIdList.Count))).ToArray();

    private void ShowWarp(UnitBase inUnit)
    {
        var effect = Battle.Spawn<SpawnEffectWarp>($"Fx_Spawn_Warp_{inUnit.UnitGrade:00}", inUnit.WorldPosition);
        effect?.PlayEffect(WARP_SECONDS);
    }
}
