/*
 * Turns upgrade cards and battle effects into items for inventoryEquipDic. Items drawn here mostly
 * go through OfferEquipment, which shows them before they are stored. Cards that work again at
 * later waves stay in ActiveUpgradeValue, and WaveReady goes through them. Cards roll
 * Battle.Chance, while AnyNormal and AnyAdvanced, which the battle effects use, roll
 * Battle.Well512.
 */
namespace Fair.Game.Battle.Control;

public sealed partial class EquipmentControl
{
    private EquipmentLocalSheetData Sheet => Battle.LocalSheet.Equipment;

    public override void WaveReady()
    {
        foreach (var (type, card) in ActiveUpgradeValue)
        {
            // Pays for each item held: a value of 5 with 4 items gives 20 coins, and an empty
            // inventory gives 0.
            if (type == eUpgradeType.INVENTORY_SLOT_COST) Battle.Asset.AddCoin(card.TableData.UpgradeValues[0] * inventoryEquipDic.Count);
            // The type is tested first, so that WAVE_COUNT is read only from conversion cards. A
            // card that has run down to 0 stays held and is passed over.
            if (type != eUpgradeType.ALL_ITEM_CONVERSION || card.DataDic[CardNotes.WAVE_COUNT] <= 0) continue;
            Convert();
            card.DataDic[CardNotes.WAVE_COUNT]--;
        }
    }

    public override void UpdateUpgrade(SelectUpgradeData inUpgrade)
    {
        var type = inUpgrade.TableData.FunctionType;
        int[] values = inUpgrade.TableData.UpgradeValues;
        switch (type)
        {
            case eUpgradeType.COMBINATION_ITEM_RARE or eUpgradeType.COMBINATION_ITEM:
                // A lesson step with an item gives exactly that one. The popup is not awaited, so
                // the items arrive after this method has returned.
                OfferEquipment(Battle.Player.Lesson.Item is > 0 and var item ? [item] : Draw(Sheet.NormalEquipList, values[0], Battle.Chance.Below)).Forget();
                break;
            case eUpgradeType.COMPLETION_ITEM:
                OfferEquipment(Draw(Sheet.AdvancedEquipList, values[0], Battle.Chance.Below)).Forget();
                break;
            case eUpgradeType.ALL_COMBINATION_ITEM:
                OfferEquipment(Sheet.NormalEquipList).Forget();
                break;
            case eUpgradeType.ALL_ITEM_CONVERSION:
                Convert();
                // The held notes have to be copied before the sum reads them: 2 waves left and a
                // value of 3 make 5.
                if (ActiveUpgradeValue.TryGetValue(type, out var held)) inUpgrade.CopyDataDic(held.DataDic);
                inUpgrade.DataDic[CardNotes.WAVE_COUNT] = inUpgrade.Noted(CardNotes.WAVE_COUNT) + values[0];
                ActiveUpgradeValue[type] = inUpgrade;
                break;
            case eUpgradeType.ITEM_DISARM or eUpgradeType.ITEM_CONVERSION:
                // Here the value is an equipment id, not a count, and the item goes in without a
                // popup.
                AddEquipment(values[0]);
                break;
            case eUpgradeType.INVENTORY_SLOT_COST:
                ActiveUpgradeValue.TryAdd(type, inUpgrade);
                break;
        }
    }

    public override Task UpdateBattleEffect(BattleEffectInfo inBattleEffect)
    {
        switch (inBattleEffect.EffectId)
        {
            case eBattleEffectType.START_EQUIP:
                OfferEquipment(AnyNormal(inBattleEffect.UpgradeValues[0])).Forget();
                break;
            case eBattleEffectType.TWIN_COMPLETION_EQUIP:
                // Draws once and repeats the result, so a value of 2 gives two of the same item.
                OfferEquipment([.. Enumerable.Repeat(AnyAdvanced(1)[0], inBattleEffect.UpgradeValues[0])]).Forget();
                break;
            case eBattleEffectType.ALL_COMBINATION_EQUIP:
                OfferEquipment(Sheet.NormalEquipList).Forget();
                break;
        }
        return Task.CompletedTask;
    }

    public IReadOnlyList<int> AnyNormal(int inCount) => Draw(Sheet.NormalEquipList, inCount, Battle.Well512.Below);

    public IReadOnlyList<int> AnyAdvanced(int inCount) => Draw(Sheet.AdvancedEquipList, inCount, Battle.Well512.Below);

    /// <summary>
    /// Draws with replacement, so an id can come twice. inRoll has to return an index from 0 to one
    /// below the pool's size.
    /// </summary>
    private static int[] Draw(IReadOnlyList<int> inPool, int inCount, Func<int, int> inRoll) =>
        [.. Enumerable.Range(0, inCount).Select(_ => inPool[inRoll(inPool.Count)])];

    /// <summary>Every simple item becomes any other, or by chance the same.</summary>
    private void Convert()
    {
        // Walks a copy of the keys, because the loop writes to the dictionary. Each item keeps its
        // spawn id.
        foreach (int spawnId in inventoryEquipDic.Keys.ToArray())
            if (IsNormal(inventoryEquipDic[spawnId])) inventoryEquipDic[spawnId] = Sheet.NormalEquipList[Battle.Chance.Below(Sheet.NormalEquipList.Count)];
        RefreshEquipmentAction?.Invoke();
    }
}
