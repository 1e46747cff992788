/*
 * Indexes the account level rows by id and turns total experience into a level by climbing them in
 * order.
 */
namespace Fair.Tables;

/// <summary>The levels of an account.</summary>
public sealed class AccountLocalSheetData(DataContainer<AccountLevelSet> inLevels)
{
    public IReadOnlyDictionary<int, AccountLevelSet> AccountPerLevelDic { get; } = inLevels.Values.ToDictionary(row => row.Id);

    public (int Level, long Exp) GetAccountLevel(long inExp) => inLevels.Values.Climb(inExp, row => row.Id, row => row.NextExp);
}
