/*
 * Makes random but valid moves between spins, to bring the battle into states that an orderly
 * player seldom reaches. After each spin Fiddle draws a slot and one of six actions. All draws
 * come from Battle.Chance, so an added or dropped draw shifts whatever is drawn from it later.
 */
namespace Fair.Robots;

/// <summary>Spins while there are coins, and in between does whatever comes to mind.</summary>
public sealed class Scatterbrain : Robot
{
    public override Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade) => Task.FromResult(AnyOf(inOffer));

    protected override Task<BattleEffectInfo> Choose(IReadOnlyList<BattleEffectInfo> inOffer) => Task.FromResult(AnyOf(inOffer)!);

    protected override async Task Prepare()
    {
        for (int spins = 0; CanSpin && spins < PATIENCE; spins++)
        {
            await Spin();
            Fiddle();
        }
    }

    private void Fiddle()
    {
        var slots = Battle.Slot.PlayerSlotDic;
        int slot = Battle.Chance.Below(slots.Count);
        // A case whose guard fails falls to the default, as do 4 and 5, so merging is tried most
        // often.
        switch (Battle.Chance.Below(6))
        {
            case 0 when slots[slot].UnitSellCost > 0:
                Battle.SellUnit(slot);
                break;
            case 1 when slots[slot].UnitId > 0:
                Battle.Slot.MoveSlotUnit(slot, Battle.Chance.Below(slots.Count));
                break;
            case 2:
                Battle.Unit.CombineUnit(AnyOf(Battle.Unit.CheckEnableCombine()));
                break;
            // An empty bag yields 0, which the pattern turns down.
            case 3 when AnyOf([.. Battle.Equipment.InventoryEquipDic.Keys]) is > 0 and var item:
                Battle.Slot.MountEquipSlotUnit(item, slot);
                break;
            default:
                Merge();
                break;
        }
    }

    /// <summary>
    /// An empty choice gives null or 0 and uses up no draw.
    /// </summary>
    private T? AnyOf<T>(IReadOnlyList<T> inChoice) => inChoice.Count > 0 ? inChoice[Battle.Chance.Below(inChoice.Count)] : default;
}
