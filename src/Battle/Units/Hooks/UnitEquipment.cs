/*
 * Keeps the slots of one unit, the items in them and the merge levels on which the fight hooks
 * rely. Init empties everything, and AddSlots must follow before an item can be put on, since
 * mounting looks for an existing empty slot. RefreshEquipment rebuilds the levels and Acting()
 * reads them, so the two dictionaries agree only after a refresh. UpdateEquipmentApply adds to the
 * stats as they stand, so it belongs after they have been set back; a second run on the same stats
 * would add much of it twice.
 */
namespace Fair.Game.Battle.Units;

/// <summary>The items that a myth unit wears. Of several alike that add up, the first acts for all.</summary>
public sealed partial class UnitEquipment(PlayerUnitBase inOwner) : UnitEffects(inOwner)
{
    /// <summary>
    /// A null value is an empty slot, a missing key is no slot at all. The order decides which slot
    /// is filled first and which of several alike acts.
    /// </summary>
    private readonly OrderedDictionary<int, UnitMountEquipData?> mountEquipSlotDic = [];
    /// <summary>
    /// Holds just the ids whose row has isMergeValue; for an id that is missing here, each item
    /// acts by itself.
    /// </summary>
    private readonly Dictionary<int, int> mountEquipMergeLevelDic = [];

    /// <summary>What each of its slots holds.</summary>
    public IReadOnlyDictionary<int, UnitMountEquipData?> MountEquipSlotDic => mountEquipSlotDic;

    public int GetMountEquipCount => Mounted.Count();

    private IEnumerable<UnitMountEquipData> Mounted => mountEquipSlotDic.Values.OfType<UnitMountEquipData>();

    public override void Init()
    {
        // Must come before the clearing, which loses the references to the orbs.
        foreach (var item in Mounted) DropOrb(item);
        mountEquipSlotDic.Clear();
        mountEquipMergeLevelDic.Clear();
    }

    /// <summary>Only myth units have room for items.</summary>
    public void AddSlots(int inCount)
    {
        for (int slot = 0; slot < inCount; slot++) mountEquipSlotDic[slot] = null;
    }

    public bool isMountedEquipment(int inEquipId) => Mounted.Any(item => item.Id == inEquipId);

    /// <summary>Counts those that add up and begins a new wave for all; <paramref name="isReset"/> takes the lent ones away.</summary>
    public void RefreshEquipment(bool isReset)
    {
        mountEquipMergeLevelDic.Clear();
        foreach (int slot in mountEquipSlotDic.Keys.ToArray())
        {
            if (mountEquipSlotDic[slot] is not { } item) continue;
            if (isReset && item.isConsumable)
            {
                DropOrb(item);
                mountEquipSlotDic[slot] = null;
                continue;
            }
            // Two alike end at level 2. The dictionary was cleared above, so repeated refreshes do
            // not count on.
            if (item.EquipData.isMergeValue) mountEquipMergeLevelDic[item.Id] = mountEquipMergeLevelDic.GetValueOrDefault(item.Id) + 1;
            item.Reset();
            // An orb that already floats there is kept, so a new wave does not add a second one.
            if (item.Id == ORB && item.Orb == null) MakeOrb(item);
        }
    }

    /// <summary>Each wave's ready phase.</summary>
    public void OnBattleReadyFromEquipment()
    {
        // Takes away what was lent for the last wave, which frees those slots for new offers.
        RefreshEquipment(true);
        if (!isMountedEquipment(LENDER)) return;
        // The lender is left out, so that it cannot lend itself.
        int[] offers = [.. Battle.LocalSheet.Equipment.AdvancedEquipList.Where(id => id != LENDER)];
        if (offers.Length == 0) return;
        foreach (int slot in mountEquipSlotDic.Keys.ToArray())
            if (mountEquipSlotDic[slot] == null) mountEquipSlotDic[slot] = Make(offers[Battle.Chance.Range(0, offers.Length)], true);
        // Counts the newly lent items and makes their orbs; true would remove them again at once.
        RefreshEquipment(false);
    }

    /// <summary>What the items add to the stats.</summary>
    public void UpdateEquipmentApply()
    {
        foreach (var item in Mounted)
        {
            var row = item.EquipData;
            if (row.HpWeight > 0) RaiseHpAndFill(Ratio.Of(Stat.hpOriginValue, Percent(row.HpWeight)));
            if (row.AtkWeight > 0) Stat.attackValue += Ratio.Of(Stat.attackOriginValue, Percent(row.AtkWeight));
            if (row.CriProb > 0) Stat.criProbAddValues.TryAdd($"equip_mount_{item.Id}", Percent(row.CriProb));
            // The name differs from item.Name, under which the fight puts its passing bonus, so
            // when OnUpdate removes that one this lasting one stays.
            if (row.AtkSpeedWeight > 0) AddAttackSpeed($"equip_stat_{item.Id}", Stat.atkSpdOrigin * row.AtkSpeedWeight / 100);
            if (row.DefWeight > 0) Stat.defWeight = Stat.DefWeight + row.DefWeight / 100f;
            // V(0) 200 after 5 kills adds 1000 in 1/10000, a tenth of the original attack.
            if (item.Id == KILL_ATTACK) Stat.attackValue += Ratio.Of(Stat.attackOriginValue, item.V(0) * item.StackCount);
            if (item.Id == WAVE_HP) Stat.hpValue = Stat.HpValue + Ratio.Of(Stat.hpOriginValue, item.V(0) * item.StackCount);
        }
    }

    /// <summary>
    /// Brings sheet percentages to 1/10000: 5 becomes 500.
    /// </summary>
    private static int Percent(int inHundredths) => inHundredths * (Ratio.ONE / 100);

    private static UnitMountEquipData Make(int inEquipId, bool inConsumable) => new(Battle.LocalSheet.Equipment.InfoDic[inEquipId], inConsumable);

    private static void DropOrb(UnitMountEquipData inItem)
    {
        if (inItem.Orb is { } orb) Battle.Despawn(orb);
        // An empty reference is what lets RefreshEquipment make a new orb later.
        inItem.Orb = null;
    }

    private void MakeOrb(UnitMountEquipData inItem)
    {
        // If no orb can be spawned the item stays without one: ShootOrb then starts from the unit,
        // and the next refresh tries again.
        if (Battle.Spawn<FieldEffectBase>("Effect_Equip_2017", default, inParent: Owner) is not { } orb) return;
        orb.Position = new(-0.6f, 1);
        orb.Init();
        inItem.Orb = orb;
    }

    /// <summary>Most units wear nothing, and hear of everything.</summary>
    private bool isBare
    {
        get
        {
            // Counts by index, which needs no LINQ objects; this runs in each frame.
            for (int i = 0; i < mountEquipSlotDic.Count; i++)
                if (mountEquipSlotDic.GetAt(i).Value != null) return false;
            return true;
        }
    }

    /// <summary>Those that act now, with the strength of all their equals.</summary>
    private IEnumerable<(UnitMountEquipData Item, int Level)> Acting()
    {
        var acted = new HashSet<int>();
        // Walks a copy, so an effect may change the slots meanwhile. Three alike that merge come
        // once with level 3; three that do not come three times with level 1.
        foreach (var item in Mounted.ToArray())
            if (!mountEquipMergeLevelDic.TryGetValue(item.Id, out int level)) yield return (item, 1);
            else if (acted.Add(item.Id)) yield return (item, level);
    }
}
