using System.Numerics;

namespace Fair.Game.Battle.Control;

// How units come to the board: by spins, by merging three, by a recipe.
public sealed partial class UnitControl
{
    private const int FULL_BOARD_GAIN = 1, HIGHEST_OF_SPINS = 4;
    private const int COLLECT = 1, SET = 2, KINDS = 3, MYTHS = 4, SAME_MYTHS = 5;
    private const double SPIN_RESULT_WAIT = 0.1;
    private const float MERGE_LIGHT = 0.7f, WARP_SECONDS = 0.5f, MYTH_SECONDS = 1.5f, AS_THEY_WALK = -0.1f;

    private readonly SpawnVoice voice = new(inBattle);

    private int bonusSpawnCount;

    public int spawnUnitCount { get; private set; }

    public int BonusSpawnCount => bonusSpawnCount;

    public Action<int>? UpdateBonusSpawnAction { get; set; }

    public Action<List<int>>? EnableCombUnitCallback { get; set; }

    /// <summary>The first three. The first battle's lesson begins with units of its own.</summary>
    public override void SetBattle()
    {
        int[] units = Battle.Player.IsTutorialRunning ? [.. LessonScript.FirstUnits] : [RandomOf(1), RandomOf(1), RandomOf(1)];
        foreach (int id in units) SpawnPlayerUnitInGame(id, eArrival.Flight, isStarting: true);
        CheckEnableCombine();
    }

    /// <summary>So many reels showed units: one of their grade comes, and with it those that cards have promised.</summary>
    public async Task SpinConfirm(int inMatchCount)
    {
        if (inMatchCount is < 3 or > 6) return;
        Battle.BattleLog.AddTotalUnitCount(1);
        int id = UnitOfSpin(inMatchCount);
        if (id < 1) return;
        int count = bonusSpawnCount + 1;
        for (int i = 0; i < count; i++)
        {
            if (i > 0) await Battle.Wait(SPIN_RESULT_WAIT);
            SpawnPlayerUnitInGame(id, eArrival.Flight, isRefreshMove: true);
            CheckEnableCombine();
        }
        spawnUnitCount += count;
        await Battle.Wait(SPIN_RESULT_WAIT);
        bonusSpawnCount = 0;
        UpdateBonusSpawnAction?.Invoke(0);
    }

    public void AddUnit(IReadOnlyList<int> inUnitIds, eArrival inArrival)
    {
        foreach (int id in inUnitIds) SpawnPlayerUnitInGame(id, inArrival);
        CheckEnableCombine();
        UpdatePlayerUnitCountAction?.Invoke();
    }

    /// <summary>The units of a slot become one of the next grade. Nothing happens to an empty slot or a myth.</summary>
    public void MergeUnit(int inSlotId)
    {
        if (Battle.Slot.GetPlayerSlotData(inSlotId) is not { UnitGrade: > 0 and < UnitBase.MYTH_GRADE } slot) return;
        int id = RandomOf(Math.Min(HIGHEST_OF_SPINS, slot.UnitGrade + 1));
        if (Battle.Player.Lesson.Merged is > 0 and var expected) id = expected;
        var friends = new Gathering(slot.InUnitSpawnIdList.Select(GetSpawnedPlayerUnit).OfType<PlayerUnitBase>());
        RemoveUnitsOf(slot);
        if (SpawnPlayerUnitInGame(id, eArrival.None) is { } unit) Become(unit, friends);
        CheckEnableCombine();
        Battle.Slot.RefreshSortSlotUnit(false);
        Battle.Scene.PlaySFX("ingame_ui_merge");
    }

    /// <summary>The myths that the units on the board can make, of those the player owns.</summary>
    public List<int> CheckEnableCombine()
    {
        List<int> result =
        [
            .. Battle.Table.UnitCombinationInfo.Values
                .Where(recipe => recipe.isUse && Battle.Player.GetUnitLevel(recipe.Id) > 0 && MaterialsOf(recipe) != null)
                .Select(static recipe => recipe.ResultUnitId),
        ];
        EnableCombUnitCallback?.Invoke(result);
        return result;
    }

    /// <summary>Makes a myth; 0, and nobody is lost, when somebody is missing or there is no place for it.</summary>
    public int CombineUnit(int inTargetUnitId)
    {
        if (Battle.Table.UnitCombinationInfo.GetData(inTargetUnitId) is not { } recipe || MaterialsOf(recipe) is not { } materials) return 0;
        if (GetEmptyMythSlotCount == 0 && !materials.Any(static unit => unit.UnitGrade >= UnitBase.MYTH_GRADE)) return Refuse(Texts.NoMythPlace);
        if (!CheckCombineEmptySlot(materials)) return Refuse(Texts.NoFreePlace);
        foreach (var unit in materials)
        {
            ReturnItems(unit);
            DespawnPlayerUnit(unit.spawnId);
        }
        Battle.Slot.RefreshSortSlotUnit(false);
        SpawnMyth(Battle.Slot.GetEmptySlotId(), inTargetUnitId);
        Battle.Scene.Vibrate(isHeavy: true);
        return inTargetUnitId;

        int Refuse(string inReason)
        {
            Battle.Scene.Say(inReason);
            return 0;
        }
    }

    /// <summary>Puts a unit on the board. When the board is full, its price comes instead.</summary>
    /// <param name="inUnitLevel">0 for the level at which the player owns it.</param>
    /// <param name="inSlotId">The slot; -1 for the one that suits it.</param>
    /// <param name="isRefreshMove">Those of the slot who are on their way walk on to their new places.</param>
    /// <param name="isStarting">It does not count.</param>
    /// <param name="inSpawnPos">Where it begins when there is a fight; without one, anywhere on its side.</param>
    public PlayerUnitBase? SpawnPlayerUnitInGame(
        int inUnitId, eArrival inArrival, int inUnitLevel = 0, int inSlotId = -1, bool isRefreshMove = false, bool isStarting = false, Vector2 inSpawnPos = default)
    {
        if (!Battle.LocalSheet.UnitInfo.UnitDic.TryGetValue(inUnitId, out var row)) return null;
        int slotId = inSlotId >= 0 ? inSlotId : Battle.Slot.GetEnableUnitSlotId(inUnitId);
        if (slotId < 0) slotId = Battle.Slot.GetEmptySlotId();
        if (slotId < 0)
        {
            Battle.Scene.Say(Texts.CoinsInstead(Battle.Asset.AddCoin(Battle.Settings.UnitSellPrice[row.Grade - 1], FULL_BOARD_GAIN)));
            return null;
        }
        var unit = SpawnPlayerUnit(inUnitId, inUnitLevel > 0 ? inUnitLevel : OwnedLevel(inUnitId), one =>
        {
            TakePlace(one, slotId);
            if (Battle.Scene is { IsMarchPhase: false, IsSimulatePhase: false }) Battle.Slot.SetPlayerSlotUnitPosition(slotId, isRefreshMove ? AS_THEY_WALK : 0, false);
            else one.WorldPosition = inSpawnPos != default ? inSpawnPos : new Vector2(Battle.Chance.Range(-4f, -3f), Battle.Chance.Range(-2f, 3f));
        });
        if (unit == null) return null;
        if (!isStarting) Count(unit.UnitGrade);
        foreach (int mission in (int[])[COLLECT, SET, KINDS]) Battle.Mission.UpdateMission(mission);
        UpdatePlayerUnitCountAction?.Invoke();
        Appear(unit, inArrival);
        return unit;
    }

    private void SpawnMyth(int inSlotId, int inUnitId)
    {
        var unit = SpawnPlayerUnit(inUnitId, OwnedLevel(inUnitId), one =>
        {
            TakePlace(one, inSlotId);
            Battle.Slot.SetPlayerSlotUnitPosition(inSlotId, 0, false);
        });
        if (unit == null) return;
        Count(unit.UnitGrade);
        Battle.Spawn<SpawnEffectWarp>("Fx_Spawn_Myth", unit.WorldPosition)?.PlayEffect(MYTH_SECONDS);
        mythUnitSlot[mythUnitSlot.First(static slot => slot.Value == 0).Key] = unit.spawnId;
        Battle.Scene.PlaySFX("ingame_summon_myth_appear");
        UpdatePlayerUnitCountAction?.Invoke();
        CheckEnableCombine();
        foreach (int mission in (int[])[COLLECT, SET, MYTHS, SAME_MYTHS]) Battle.Mission.UpdateMission(mission);
    }

    private void TakePlace(PlayerUnitBase inUnit, int inSlotId)
    {
        Battle.BattleLog.AddUnitLogData(inUnit.spawnId);
        Battle.Slot.AddSpawnPlayerUnitInSlot(inSlotId, inUnit.spawnId);
    }

    /// <summary>One that flies in is seen when its light has arrived.</summary>
    private void Appear(PlayerUnitBase inUnit, eArrival inArrival)
    {
        int grade = inUnit.UnitGrade, spawnId = inUnit.spawnId;
        if (inArrival == eArrival.Warp) Battle.Spawn<SpawnEffectWarp>($"Fx_Spawn_Warp_{grade:00}", inUnit.WorldPosition)?.PlayEffect(WARP_SECONDS);
        if (inArrival != eArrival.Flight || Battle.Spawn<SpawnEffectTail>($"Fx_Spawn_Projectile_{grade:00}", inUnit.WorldPosition) is not { } light) return;
        inUnit.IsSeen = false;
        light.PlayEffect(inUnit.WorldPosition, () =>
        {
            if (inUnit.spawnId == spawnId) ShowArrived(inUnit); // it may have left meanwhile
        });
    }

    /// <summary>Those who were merged become the light that brings it. The higher its grade, the more light there is.</summary>
    private void Become(PlayerUnitBase inUnit, Gathering inFriends)
    {
        int grade = inUnit.UnitGrade, spawnId = inUnit.spawnId;
        inUnit.IsSeen = false;
        inFriends.Start(() =>
        {
            if (inUnit.spawnId != spawnId) return;
            Show("Effect_Merge", inFriends.WorldPlace);
            Battle.Spawn<SpawnEffectTail>($"Fx_Spawn_Merge_{grade:00}", inFriends.WorldPlace)?.PlayEffect(inUnit.WorldPosition, Land, inFriends.WorldPlace);
        });

        void Land()
        {
            if (inUnit.spawnId != spawnId) return;
            ShowArrived(inUnit);
            inUnit.Bounce();
            Show("Effect_Merged", inUnit.WorldPosition);
        }

        void Show(string inEffect, Vector2 inPlace)
        {
            if (Battle.Spawn<FieldEffectBase>($"{inEffect}_{grade}", inPlace) is not { } effect) return;
            effect.Init();
            effect.SetField(MERGE_LIGHT);
        }
    }

    private void ShowArrived(PlayerUnitBase inUnit)
    {
        inUnit.IsSeen = true;
        Battle.Scene.PlaySFX("ingame_summon_appear");
        Battle.Scene.PlaySFX(inUnit.UnitGrade >= UnitBase.MYTH_GRADE ? "ingame_summon_myth_appear" : voice.Next());
    }

    /// <summary>Drawn by the game's own generator; 0 when the grade has none.</summary>
    private int RandomOf(int inGrade) => Battle.LocalSheet.UnitInfo.GetRandomSpawnableUnitId(inGrade, 0);

    /// <summary>One that is not owned fights at the first level.</summary>
    private int OwnedLevel(int inUnitId) => Math.Max(1, Battle.Player.GetUnitLevel(inUnitId));

    private int UnitOfSpin(int inMatchCount)
    {
        if (Battle.Player.Lesson is { Win: eSpinType.UNIT } lesson && lesson.WinCount == inMatchCount) return lesson.Unit;
        var log = Battle.BattleLog;
        Action<int> count = inMatchCount switch
        {
            3 => log.AddNormalUnitSpinCount,
            4 => log.AddRareUnitSpinCount,
            5 => log.AddEpicUnitSpinCount,
            _ => log.AddLegendUnitSpinCount,
        };
        count(1);
        return RandomOf(inMatchCount - 2);
    }

    private void Count(int inGrade)
    {
        var log = Battle.BattleLog;
        Action<int> count = inGrade switch
        {
            1 => log.AddNormalUnitCount,
            2 => log.AddRareUnitCount,
            3 => log.AddEpicUnitCount,
            4 => log.AddLegendUnitCount,
            _ => log.AddMythUnitCount,
        };
        count(1);
    }

    /// <summary>The units that a recipe would take; none if somebody is missing.</summary>
    private List<PlayerUnitBase>? MaterialsOf(UnitCombinationInfo inRecipe)
    {
        List<PlayerUnitBase> materials = [];
        foreach (int id in inRecipe.CombinationUnitIds)
        {
            if (spawnPlayerUnitDic.Values.FirstOrDefault(unit => unit.UnitId == id && !materials.Contains(unit)) is not { } unit) return null;
            materials.Add(unit);
        }
        return materials;
    }

    /// <summary>A slot is empty once these have left and the others have moved together.</summary>
    private bool CheckCombineEmptySlot(List<PlayerUnitBase> inLeaving)
    {
        int taken = spawnPlayerUnitDic.Values.Except(inLeaving).GroupBy(static unit => unit.UnitId)
            .Sum(static kind => kind.First().UnitGrade >= UnitBase.MYTH_GRADE ? kind.Count() : (kind.Count() + MOST_IN_SLOT - 1) / MOST_IN_SLOT);
        return taken < Battle.Slot.PlayerSlotDic.Count;
    }

    /// <summary>What a myth wears goes back to the backpack, except what it only borrowed.</summary>
    private void ReturnItems(PlayerUnitBase inUnit)
    {
        foreach (var item in inUnit.Equipment.MountEquipSlotDic.Values)
            if (item is { isConsumable: false }) Battle.Equipment.AddEquipment(item.Id);
    }

    private void RemoveUnitsOf(ISlotData inSlot)
    {
        foreach (int spawnId in inSlot.InUnitSpawnIdList.ToArray()) DespawnPlayerUnit(spawnId, isSorting: false);
    }
}
