/*
 * Moves items between the backpack and the slots of a unit. MountEquipment looks up the item id
 * and hands it to UseTool for the two tools or to PutOn for anything else; both return null on
 * success or the text of a refusal. Their checks come before RemoveEquipment, which is what keeps
 * a refusal free of changes. After the slots have changed they are counted anew, and then the
 * event and the mission are reported.
 */
using System.Globalization;

namespace Fair.Game.Battle.Units;

public sealed partial class UnitEquipment
{
    private const int TAKE_OFF = 3001, EXCHANGE = 3002;
    private const int MISSION_COMBINE = 6, MISSION_MOUNT = 7;
    /// <summary>
    /// Ids up to this one are exchanged within the normal list, higher ones within the advanced
    /// list.
    /// </summary>
    private const int LAST_NORMAL = 1999;

    /// <summary>The slot whose item makes something new with one from the backpack, -1 if there is none.</summary>
    public int GetEnableCombEquipSlot(int inEquipSpawnId, out int inResultEquipId)
    {
        int id = Battle.Equipment.InventoryEquipDic[inEquipSpawnId];
        foreach (var recipe in Battle.LocalSheet.Equipment.CombDic.Values)
        {
            // Either half of a recipe finds the other: for A + B, holding B looks for a worn A. 0
            // means that the recipe does not use this item.
            int partner = id == recipe.CombEquipId01 ? recipe.CombEquipId02 : id == recipe.CombEquipId02 ? recipe.CombEquipId01 : 0;
            if (partner == 0) continue;
            foreach (var (slot, item) in mountEquipSlotDic)
            {
                // Lent items are passed over, since they vanish with the wave. The first fitting
                // recipe wins, then the first slot.
                if (item?.Id != partner || item.isConsumable) continue;
                inResultEquipId = recipe.ResultEquipId;
                return slot;
            }
        }
        inResultEquipId = 0;
        return -1;
    }

    /// <summary>Puts an item from the backpack on, combines it with a worn one, or uses a tool. A refusal says why and changes nothing.</summary>
    public bool MountEquipment(int inEquipSpawnId)
    {
        int id = Battle.Equipment.InventoryEquipDic[inEquipSpawnId];
        string? refusal = id is TAKE_OFF or EXCHANGE ? UseTool(inEquipSpawnId, id) : PutOn(inEquipSpawnId, id);
        if (refusal == null) return true;
        Battle.Scene.Say(refusal);
        return false;
    }

    private string? UseTool(int inSpawnId, int inTool)
    {
        if (GetMountEquipCount == 0) return Texts.NothingToTakeOff;
        // The tool leaves the backpack too and frees its own place, hence the 1: two free places
        // are enough for three items.
        if (Battle.Equipment.LeftInventoryCount + 1 < GetMountEquipCount) return Texts.BagTooFull;
        Battle.Equipment.RemoveEquipment(inSpawnId);
        // Walks a copy of the keys, because the loop writes to the slots.
        foreach (int slot in mountEquipSlotDic.Keys.ToArray())
        {
            if (mountEquipSlotDic[slot] is not { } item) continue;
            DropOrb(item);
            // A lent item goes nowhere; it just disappears from its slot.
            if (!item.isConsumable) Battle.Equipment.AddEquipment(inTool == EXCHANGE ? Another(item.Id) : item.Id);
            mountEquipSlotDic[slot] = null;
        }
        RefreshEquipment(false);
        TellMounted(inTool);
        return null;
    }

    private string? PutOn(int inSpawnId, int inId)
    {
        // The lender tolerates no companions: nothing joins it, and it joins nothing.
        if (isMountedEquipment(LENDER) || (inId == LENDER && GetMountEquipCount > 0)) return Texts.ItemDoesNotFit;
        int slot = GetEnableCombEquipSlot(inSpawnId, out int result);
        bool isCombined = slot >= 0;
        if (!isCombined)
        {
            result = inId;
            // The default pair has key -1, so a full unit, or one without slots, is told from slot
            // 0.
            slot = mountEquipSlotDic.FirstOrDefault(place => place.Value == null, new(-1, null)).Key;
            if (slot < 0) return Texts.ItemDoesNotFit;
        }
        // The count still includes the partner about to be used up, so more than 1 means that
        // another item stays on. The new lender may not join it and goes to the backpack.
        bool isToBackpack = isCombined && result == LENDER && GetMountEquipCount > 1;
        var made = Make(result, false);
        if (!isToBackpack && made.EquipData.isOnly && isMountedEquipment(result)) return Texts.ItemOnlyOnce;
        Battle.Equipment.RemoveEquipment(inSpawnId);
        // The partner is about to be overwritten, and its orb would remain beside the unit.
        if (mountEquipSlotDic[slot] is { } partner) DropOrb(partner);
        mountEquipSlotDic[slot] = isToBackpack ? null : made;
        if (isToBackpack) Battle.Equipment.AddEquipment(result);
        // Fills the empty slots at once instead of waiting for the next ready phase.
        if (result == LENDER) OnBattleReadyFromEquipment();
        else RefreshEquipment(true);
        TellMounted(inId);
        if (isCombined) TellCombined(result);
        return null;
    }

    /// <summary>Any other of the same class, or by chance the same.</summary>
    private static int Another(int inId)
    {
        var sheet = Battle.LocalSheet.Equipment;
        var offers = inId <= LAST_NORMAL ? sheet.NormalEquipList : sheet.AdvancedEquipList;
        return offers[(int)Battle.Well512.Next(0, offers.Count)];
    }

    /// <summary>
    /// Tools are reported here as well, under their own id, and count for the mount mission.
    /// </summary>
    private void TellMounted(int inId)
    {
        Battle.Scene.SendCustomAppEvent("equip_mount", new Dictionary<string, string>
        {
            ["equip_id"] = Text(inId), ["unit_id"] = Text(Owner.UnitId), ["unit_level"] = Text(Owner.unitLevel), ["stage"] = Text(Battle.Wave.CurrentWave),
        });
        Battle.Mission.UpdateMission(MISSION_MOUNT);
    }

    private static void TellCombined(int inResult)
    {
        Battle.Scene.SendCustomAppEvent("equip_combine", new Dictionary<string, string>
        {
            ["equip_id"] = Text(inResult), ["stage"] = Text(Battle.Wave.CurrentWave), ["placement"] = "unit",
        });
        Battle.Mission.UpdateMission(MISSION_COMBINE);
    }

    /// <summary>
    /// The invariant culture keeps the reported numbers alike whatever the language of the device.
    /// </summary>
    private static string Text(int inNumber) => inNumber.ToString(CultureInfo.InvariantCulture);
}
