/*
 * Groups the abilities by unit in sheet order; a unit without any has no entry rather than an
 * empty list.
 */
namespace Fair.Tables;

/// <summary>The skills of each unit.</summary>
public sealed class UnitAbilityLocalSheetData(DataContainer<UnitAbilitySet> inAbilities)
{
    public DataContainer<UnitAbilitySet> SheetData => inAbilities;

    public IReadOnlyDictionary<int, IReadOnlyList<UnitAbilitySet>> UnitAbilityDic { get; } = inAbilities.Values.ToLists(row => row.UnitId);
}
