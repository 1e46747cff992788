/*
 * Turns chosen upgrade cards and run modifiers into changes on the player's board. UpdateUpgrade
 * branches on the card's function type and hands the larger jobs to Fill, FillWithOneKind,
 * RemoveAnyMyth and RaiseAll, which spawn or remove units through the rest of the class. Cards
 * with a lasting effect go into ActiveUpgradeValue, where WelcomeSubscribers finds the
 * subscription again at every WaveReady. Tell comes after the changes, so that listeners see the
 * finished board.
 */
namespace Fair.Game.Battle.Control;

// What cards and modifiers do to the board.
public sealed partial class UnitControl
{
    /// <summary>A card of this kind is never kept for the units.</summary>
    private const int FOR_THE_MOMENT = 2;

    /// <summary>
    /// The meaning of UpgradeValues depends on the function type: for a subscription they are grade
    /// and count, for a single spawn the first is the unit id. The first two cases return early and
    /// so skip the shared steps at the end.
    /// </summary>
    public override void UpdateUpgrade(SelectUpgradeData inUpgrade)
    {
        var card = inUpgrade.TableData;
        int[] values = card.UpgradeValues;
        switch (card.FunctionType)
        {
            case eUpgradeType.ADD_SPAWN_NORMAL:
                bonusSpawnCount += values[0];
                UpdateBonusSpawnAction?.Invoke(bonusSpawnCount);
                return;
            case eUpgradeType.LEGEND_OTONUM:
                int legends = Battle.Chance.Range(values[0], values[1] + 1);
                Battle.Scene.Say(Texts.LegendaryUnitsArriving(legends));
                SpawnRandom(HIGHEST_OF_SPINS, legends, isRefreshMove: true);
                Tell();
                return;
            case eUpgradeType.UNIT_SUBSCRIBE:
                // Stored here without the tests at the end of the method, because
                // WelcomeSubscribers needs the card before later waves whatever its target type
                // is.
                ActiveUpgradeValue[card.FunctionType] = inUpgrade;
                SpawnRandom(values[0], values[1], isRefreshMove: true);
                break;
            case >= eUpgradeType.SPAWN_2_1 and <= eUpgradeType.SPAWN_3_7:
                SpawnPlayerUnitInGame(values[0], eArrival.Flight, isRefreshMove: true);
                break;
            case eUpgradeType.FILL_NORMAL_UNIT:
                Fill(static slot => slot.UnitGrade == 1, () => RandomOf(1), isRefreshMove: true);
                break;
            case eUpgradeType.FILL_TARGET_UNIT:
                FillWithOneKind();
                break;
            case eUpgradeType.FILL_ALL_UNIT:
                for (int grade = 1; grade <= HIGHEST_OF_SPINS; grade++)
                    foreach (int id in Battle.LocalSheet.UnitInfo.GetSpawnableUnitToGrade(grade) ?? []) SpawnPlayerUnitInGame(id, eArrival.Warp);
                break;
            case eUpgradeType.REMOVE_MYTH:
                RemoveAnyMyth();
                break;
            case eUpgradeType.UPGRADE_ALL_UNIT:
                RaiseAll();
                break;
        }
        // The range test leans on the order of the enum: a board-changing type placed outside
        // SPAWN_2_1 to UPGRADE_ALL_UNIT would go unannounced.
        if (card.FunctionType is eUpgradeType.UNIT_SUBSCRIBE or (>= eUpgradeType.SPAWN_2_1 and <= eUpgradeType.UPGRADE_ALL_UNIT)) Tell();
        // The indexer replaces an earlier card of the same function type, so the latest one
        // counts.
        if (card.UpgradeType != FOR_THE_MOMENT && card.TargetType is 10 or 20 or 21) ActiveUpgradeValue[card.FunctionType] = inUpgrade;
    }

    public override Task UpdateBattleEffect(BattleEffectInfo inBattleEffect)
    {
        if (inBattleEffect.EffectId == eBattleEffectType.START_LEGEND_UNIT) SpawnPlayerUnitInGame(RandomOf(HIGHEST_OF_SPINS), eArrival.Warp);
        return Task.CompletedTask;
    }

    /// <summary>The card for regular guests brings them before each wave.</summary>
    private void WelcomeSubscribers()
    {
        if (!ActiveUpgradeValue.TryGetValue(eUpgradeType.UNIT_SUBSCRIBE, out var card)) return;
        // Listeners to the unit count are not called here; WaveStart calls them once the wave
        // begins.
        SpawnRandom(card.TableData.UpgradeValues[0], card.TableData.UpgradeValues[1], isRefreshMove: false);
        CheckEnableCombine();
    }

    /// <summary>
    /// Draws a new kind for every unit, so a count of 3 can bring three different ones. A count of
    /// 0 brings nobody.
    /// </summary>
    private void SpawnRandom(int inGrade, int inCount, bool isRefreshMove)
    {
        for (int i = 0; i < inCount; i++) SpawnPlayerUnitInGame(RandomOf(inGrade), eArrival.Flight, isRefreshMove: isRefreshMove);
    }

    /// <summary>Slots that fit get more of their own kind, and empty ones a kind each.</summary>
    private void Fill(Func<SlotData, bool> inFits, Func<int> inKindOfEmpty, bool isRefreshMove)
    {
        foreach (var (id, slot) in Battle.Slot.PlayerSlotDic)
        {
            // Counted before anything is added, so a slot holding 1 gets 2 more and a full one
            // gets none.
            int count = slot.InUnitSpawnIdList.Count;
            if (count > 0 && !inFits(slot)) continue;
            // Asked once per empty slot, which keeps its three newcomers alike even when the kind
            // is random.
            int kind = count > 0 ? slot.UnitId : inKindOfEmpty();
            for (; count < MOST_IN_SLOT; count++) SpawnPlayerUnitInGame(kind, eArrival.Warp, inSlotId: id, isRefreshMove: isRefreshMove);
        }
    }

    private void FillWithOneKind()
    {
        // Distinct gives every kind the same chance however many units it has: with five of one
        // kind and one of another, each is drawn half the time. Myths are left out.
        int[] kinds = [.. spawnPlayerUnitDic.Values.Where(static unit => unit.UnitGrade < UnitBase.MYTH_GRADE).Select(static unit => unit.UnitId).Distinct()];
        if (kinds.Length == 0) return;
        int kind = kinds[Battle.Well512.Next(0, kinds.Length)];
        Fill(slot => slot.UnitId == kind, () => kind, isRefreshMove: false);
    }

    private void RemoveAnyMyth()
    {
        int[] myths = [.. mythUnitSlot.Values.Where(static spawnId => spawnId > 0)];
        if (myths.Length == 0) return;
        int spawnId = myths[Battle.Well512.Next(0, myths.Length)];
        // Must come before the despawn, which takes the unit out of the table and disposes it.
        ReturnItems(spawnPlayerUnitDic[spawnId]);
        DespawnPlayerUnit(spawnId);
    }

    /// <summary>All the units of a slot become the same one of the next grade.</summary>
    private void RaiseAll()
    {
        // Old units are removed and tallied first and the new ones spawned afterwards, so nobody
        // is raised twice in one pass. Two slots of 3 and 2 units that draw the same kind add up
        // to 5 of it.
        var raised = new OrderedDictionary<int, int>();
        foreach (var slot in Battle.Slot.PlayerSlotDic.Values)
        {
            if (slot.UnitGrade is < 1 or >= HIGHEST_OF_SPINS) continue;
            int kind = RandomOf(slot.UnitGrade + 1);
            // The count has to be read before RemoveUnitsOf takes the units away.
            raised[kind] = raised.GetValueOrDefault(kind) + slot.InUnitSpawnIdList.Count;
            RemoveUnitsOf(slot);
        }
        foreach (var (kind, count) in raised)
            for (int i = 0; i < count; i++) SpawnPlayerUnitInGame(kind, eArrival.Warp);
        Battle.Slot.RefreshSortSlotUnit(false);
    }

    private void Tell()
    {
        CheckEnableCombine();
        UpdatePlayerUnitCountAction?.Invoke();
    }
}
