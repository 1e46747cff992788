/*
 * Keeps the run's items under spawn ids, up to the room the settings allow. Store gives an item
 * its id and RemoveEquipment takes the id back for the next one, so ids are reused within a run.
 * Both AddEquipment methods sell what does not fit, and CombEquipment turns two items into one by
 * the recipe ResultOf finds. RefreshEquipmentAction is raised after an item is stored or combined.
 */
using System.Globalization;

namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IEquipmentControl"/>
public sealed partial class EquipmentControl(BattleManager inBattle) : IngameControlBase(inBattle), IEquipmentControl
{
    private const int FIRST_NORMAL = 1000, LAST_NORMAL = 1999;
    private const int MISSION_COMBINE = 6, MISSION_FOUND = 8;

    private readonly OrderedDictionary<int, int> inventoryEquipDic = [];

    /// <summary>Numbers of items that have gone, for those that come.</summary>
    private readonly Queue<int> spawnIdQueue = [];

    /// <summary>
    /// Raised before use, so the first id is 1 and 0 stays free for worn items. Init does not reset
    /// it, so ids from before are not handed out again.
    /// </summary>
    private int spawnedIdMaxValue;

    public IReadOnlyDictionary<int, int> InventoryEquipDic => inventoryEquipDic;

    public int LeftInventoryCount => Battle.Settings.InventoryMaxCount - inventoryEquipDic.Count;

    public Action? RefreshEquipmentAction { get; set; }

    public override void Init()
    {
        // Drops the listeners too, so they have to subscribe after Init.
        RefreshEquipmentAction = null;
        inventoryEquipDic.Clear();
        spawnIdQueue.Clear();
        ActiveUpgradeValue.Clear();
    }

    public override void Dispose() => Init();

    public async Task OfferEquipment(IReadOnlyList<int> inEquipmentIds)
    {
        if (inEquipmentIds.Count == 0) return;
        await Battle.Popups.ShowEquipment(inEquipmentIds);
        // Room is measured only now, after the popup's task has ended.
        AddEquipment(inEquipmentIds);
    }

    public void AddEquipment(IReadOnlyList<int> inEquipmentIds)
    {
        int tooMany = 0;
        foreach (int id in inEquipmentIds)
        {
            // With room for one and three ids, the first is stored and two are sold together
            // below, with one message.
            if (LeftInventoryCount > 0) Store(id);
            else tooMany++;
            Count(id);
            Battle.Mission.UpdateMission(MISSION_FOUND, id);
        }
        Sell(tooMany);
    }

    public void AddEquipment(int inEquipmentId)
    {
        if (LeftInventoryCount <= 0)
        {
            // Unlike an item from a list, one sold here is not counted in the battle log.
            Sell(1);
            return;
        }
        Count(inEquipmentId);
        Store(inEquipmentId);
    }

    public void RemoveEquipment(int inEquipmentSpawnId)
    {
        // An id is queued only if it was really held. Queued twice, it would make Add in Store
        // throw on a duplicate key.
        if (inventoryEquipDic.Remove(inEquipmentSpawnId)) spawnIdQueue.Enqueue(inEquipmentSpawnId);
    }

    public void CombEquipment(int selectIdx, int targetIdx)
    {
        if (selectIdx == targetIdx || !inventoryEquipDic.TryGetValue(selectIdx, out int a) || !inventoryEquipDic.TryGetValue(targetIdx, out int b)) return;
        if (ResultOf(a, b) is not { } result)
        {
            Log.Info("NO Comb Recipe exists");
            return;
        }
        Battle.Scene.Vibrate(true);
        // The result takes the target's spawn id: item 3 dropped on item 5 leaves the result as 5
        // and frees 3. Listeners are told after both changes.
        inventoryEquipDic[targetIdx] = result;
        RemoveEquipment(selectIdx);
        RefreshEquipmentAction?.Invoke();
        Battle.Scene.SendCustomAppEvent("equip_combine", new Dictionary<string, string>
        {
            ["equip_id"] = result.ToString(CultureInfo.InvariantCulture),
            ["stage"] = Battle.Wave.CurrentWave.ToString(CultureInfo.InvariantCulture),
            ["placement"] = "inventory",
        });
        Battle.BattleLog.AddMergeEquipCount(1);
        Battle.Mission.UpdateMission(MISSION_COMBINE);
    }

    public int? ResultOf(int inEquipmentId, int inOtherId) => Battle.LocalSheet.Equipment.CombDic.Values.FirstOrDefault(recipe =>
        (recipe.CombEquipId01, recipe.CombEquipId02) == (inEquipmentId, inOtherId)
        || (recipe.CombEquipId01, recipe.CombEquipId02) == (inOtherId, inEquipmentId))?.ResultEquipId;

    private static bool IsNormal(int inEquipmentId) => inEquipmentId is >= FIRST_NORMAL and <= LAST_NORMAL;

    private void Store(int inEquipmentId)
    {
        // The id freed first is used first. With 1, 2 and 3 given and 2 removed, the next items
        // get 2 and then 4.
        inventoryEquipDic.Add(spawnIdQueue.TryDequeue(out int free) ? free : ++spawnedIdMaxValue, inEquipmentId);
        RefreshEquipmentAction?.Invoke();
    }

    private void Count(int inEquipmentId)
    {
        if (IsNormal(inEquipmentId)) Battle.BattleLog.AddNormalEquipCount(1);
        Battle.BattleLog.AddTotalEquipCount(1);
    }

    /// <summary>What finds no room becomes coins.</summary>
    private void Sell(int inCount)
    {
        if (inCount > 0) Battle.Scene.Say(Texts.CoinsInstead(Battle.Asset.AddCoin(Battle.Settings.EquipmentPrice * inCount)));
    }
}
