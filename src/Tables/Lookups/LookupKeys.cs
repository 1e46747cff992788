/*
 * Collects messages about sheet rows that would break the look-ups built later: keys shared by
 * several rows, on which ToDictionary would throw, and pickup or challenge settings that are
 * missing. NollvikTableData.Validate joins the messages into its result.
 */
namespace Fair.Tables;

/// <summary>What the look-ups take for granted. A set of sheets that breaks it does not load.</summary>
internal static class LookupKeys
{
    /// <summary>
    /// PickupLocalSheetData uses these rows without a null check and reads its costs at position 0
    /// of Values, hence the test for at least one value.
    /// </summary>
    private static readonly string[] pickups = ["pickup_base", "artifact_base", "pickup_unit", "pickup_gold", "pickup_cash", "pickup_myth"];

    private static readonly string[] challengeSettings =
        ["first_wave", "success_cooltime_wave", "faild_cooltime_wave", "gold_type_prob", "equip_type_prob", "upgrade_type_prob"];

    /// <summary>
    /// The isUse filters match those of the look-ups, so a row out of use may share its key.
    /// </summary>
    public static IEnumerable<string> FindFaults(NollvikTableData inTables) =>
    [
        .. Twins(inTables.BattleUpgradeInfo.Values.Where(row => row.isUse), row => row.FunctionType),
        .. Twins(inTables.EquipCombinationInfo.Values.Where(row => row.isUse), row => row.ResultEquipId),
        .. Twins(inTables.LegacyBattlePassInfo.Values, row => row.Level),
        .. Twins(inTables.BattlePassInfo.Values, row => row.Level),
        .. Twins(inTables.MonsterCollectionInfo.Values, row => row.Grade),
        .. pickups.Where(id => inTables.PickupSet.GetData(id) is not { Values.Length: > 0 })
            .Select(id => $"PickupSet has no values for {id}"),
        .. challengeSettings.SelectMany(id => (string[])[id + "_n", id + "_h"])
            .Where(id => inTables.ChallengeWaveSet.GetData(id) is null).Select(id => "ChallengeWaveSet has no " + id),
    ];

    /// <summary>
    /// If the rows with ids 3 and 7 both have level 5, one message names both ids and the 5.
    /// </summary>
    private static IEnumerable<string> Twins<T, TKey>(IEnumerable<T> inRows, Func<T, TKey> inKey) where T : ITableData
        => inRows.GroupBy(inKey).Where(rows => rows.Count() > 1)
            .Select(rows => $"{typeof(T).Name}: rows {string.Join(", ", rows.Select(row => row.Id))} share {rows.Key}");
}
