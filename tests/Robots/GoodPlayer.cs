/*
 * Plays the ready phase in a fixed order: tidy, spin and tidy again while coins last, then items,
 * line-up and golem. Offers are judged by CardSense, after a pause in game time. Items go before
 * the line-up because they are mounted by slot number, which moving units would upset.
 */
namespace Fair.Robots;

/// <summary>
/// Knows the game: makes myths as soon as it can, keeps free stones for new guests, merges from the bottom, puts the strong arms in front,
/// gives every item to somebody, faces golems and takes the card that suits its board.
/// </summary>
public sealed class GoodPlayer : Robot
{
    /// <summary>So many free stones are enough to go on spinning.</summary>
    private const int ELBOW_ROOM = 5;

    private const double THINKS = 3, GLANCES = 1;

    /// <summary>
    /// Follows the latest challenge only, so one win brings back the full step.
    /// </summary>
    private bool hasLostToGolem;

    public eMerging Merging { get; init; }

    public bool IsUsingItems { get; init; } = true;

    private bool IsNarrow => Battle.Slot.PlayerSlotDic.Values.Count(static slot => slot.UnitId == 0) <= ELBOW_ROOM;

    public override async Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade)
    {
        await Take(THINKS);
        return inOffer.MaxBy(WorthOf);
    }

    public override Task ShowChallengeResult(bool isWin, ChallengeWaveInfo inChallenge)
    {
        hasLostToGolem = !isWin;
        return Task.CompletedTask;
    }

    protected override async Task<BattleEffectInfo> Choose(IReadOnlyList<BattleEffectInfo> inOffer)
    {
        await Take(THINKS);
        return inOffer.MaxBy(static effect => CardSense.WorthOf(effect.EffectId))!;
    }

    protected override async Task Prepare()
    {
        await Take(THINKS);
        await Tidy();
        for (int spins = 0; CanSpin && spins < PATIENCE; spins++)
        {
            // A full board gets one slot cleared before the spin, so that a new unit finds a
            // place.
            if (Battle.Slot.GetEmptySlotId() < 0) SellWeakest();
            await Spin();
            await Tidy();
        }
        if (IsUsingItems) UseItems();
        LineUp();
        FaceGolem();
    }

    /// <summary>Myths first, then merges from the lowest grade on while it is getting narrow.</summary>
    private async Task Tidy()
    {
        while (MakeMyth() || (Merging != eMerging.Never && (Merging == eMerging.AtOnce || IsNarrow) && Merge())) await Take(GLANCES);
    }

    private bool MakeMyth()
    {
        if (Battle.Unit.GetEmptyMythSlotCount == 0) return false;
        var here = Battle.Unit.SpawnedPlayerUnits.Select(static unit => unit.UnitId).ToHashSet();
        // Kinds already on the board are skipped. Exists stops at the first combine that succeeds,
        // so one call makes at most one myth, and Tidy calls again until none is left.
        return Battle.Unit.CheckEnableCombine().Exists(id => !here.Contains(id) && Battle.Unit.CombineUnit(id) > 0);
    }

    private void SellWeakest()
    {
        // Grade weighs ten times a unit: three of grade 1 score 13 and go before a single one of
        // grade 2 with 21.
        var (id, slot) = Battle.Slot.PlayerSlotDic.Where(static slot => slot.Value.UnitSellCost > 0)
            .OrderBy(static slot => slot.Value.UnitGrade * 10 + slot.Value.InUnitSpawnIdList.Count).FirstOrDefault();
        // The whole slot is sold, one call for each unit counted at the start; with nothing to
        // sell the count is 0.
        for (int i = slot?.InUnitSpawnIdList.Count ?? 0; i > 0; i--) Battle.SellUnit(id);
    }

    private void UseItems()
    {
        var bag = Battle.Equipment;
        int[] myths = [.. Battle.Slot.PlayerSlotDic.Where(static slot => slot.Value.UnitGrade >= UnitBase.MYTH_GRADE).Select(static slot => slot.Key)];
        // Goes over a copy of the keys, since combining and mounting may change the bag meanwhile.
        foreach (int item in bag.InventoryEquipDic.Keys.ToArray())
        {
            if (!bag.InventoryEquipDic.TryGetValue(item, out int id)) continue;
            // Combining comes before mounting. When no partner is found the default pair has key
            // 0, which fails the pattern, and the item is tried on each myth until one takes it.
            if (bag.InventoryEquipDic.FirstOrDefault(other => other.Key != item && bag.ResultOf(id, other.Value) != null) is { Key: > 0 } partner) bag.CombEquipment(item, partner.Key);
            else foreach (int myth in myths)
                if (Battle.Slot.MountEquipSlotUnit(item, myth)) break;
        }
    }

    /// <summary>Whoever has to come near stands in front.</summary>
    private void LineUp()
    {
        var slots = Battle.Slot.PlayerSlotDic;
        for (int place = 0; place < slots.Count; place++)
        {
            // Sorts by selection: slots before this place are settled, and the shortest range
            // among the rest comes here. It relies on slot keys that count up from 0, and ends
            // when no unit is left from here on.
            var (next, slot) = slots.Where(slot => slot.Key >= place && slot.Value.UnitId > 0)
                .OrderBy(slot => Battle.LocalSheet.UnitInfo.UnitDic[slot.Value.UnitId].AtkRange).FirstOrDefault();
            if (slot == null) return;
            if (next != place) Battle.Slot.MoveSlotUnit(next, place);
        }
    }

    private void FaceGolem()
    {
        var golems = Battle.Challenge;
        if (golems.CurChallengeLevel < 1 || golems.ChallengeWaveCooltime > 0) return;
        // After a loss one step lower, but not below 1: level 4 gives 3, level 1 stays 1.
        int step = Math.Max(1, golems.CurChallengeLevel - (hasLostToGolem ? 1 : 0));
        // Takes the last fitting row in table order, so rows must be sorted by rising step to
        // yield the hardest one allowed.
        var row = Battle.Table.ChallengeWaveInfo.Values.Where(row => row.ChallengeMode == (int)Battle.CurBattleMode && row.ChallengeType == golems.CurChallengeTypeId)
            .LastOrDefault(row => row.ChallengeStep <= step);
        if (row != null) golems.SetChallengeWave(row);
    }

    private float WorthOf(SelectUpgradeData inCard)
    {
        // Each grade counts three times the one below: three units of grade 1 and one of grade 3
        // make 3 + 9 = 12.
        float board = Battle.Unit.SpawnedPlayerUnits.Sum(static unit => MathF.Pow(3, unit.UnitGrade - 1));
        return CardSense.WorthOf(inCard.TableData, board);
    }
}
