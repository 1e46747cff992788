/*
 * Looks rows up by string id, by a type or grade, or by whether they are in use, on top of what
 * DataContainer offers. The Try methods return false and a null row when nothing fits, instead of
 * throwing. Lookups by type or grade share TryGetFirst, which walks the rows.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Common;

/// <summary>Finds rows by what the game has in hand. Rows that are out of use count as missing where it says "usable".</summary>
public static class TableExtension
{
    public static bool TryGetData<T>(this DataContainer<T> table, string stringId, [NotNullWhen(true)] out T? data) where T : class, ITableData =>
        (data = table.GetData(stringId)) != null;

    public static bool TryGetData(this DataContainer<SubscribeProductInfo> table, eSubscribeType type, [NotNullWhen(true)] out SubscribeProductInfo? data) =>
        table.TryGetFirst(row => row.Type == type, out data);

    public static bool TryGetData(this DataContainer<ArtifactLevelUpInfo> table, eGradeType grade, [NotNullWhen(true)] out ArtifactLevelUpInfo? data) =>
        table.TryGetFirst(row => row.Grade == grade, out data);

    public static bool TryGetData(this DataContainer<OutGameOpenWave> table, eOutGameOpenWaveType type, [NotNullWhen(true)] out OutGameOpenWave? data) =>
        table.TryGetFirst(row => row.OutGameType == type, out data);

    public static bool TryGetData(this DataContainer<GameConfig> table, eGameSettingType type, [NotNullWhen(true)] out GameConfig? data) =>
        table.TryGetFirst(row => row.Type == type, out data);

    /// <summary>
    /// A row that exists with isUse false ends as null too, so the caller can't tell it from an
    /// unknown id.
    /// </summary>
    public static bool TryGetUsableData(this DataContainer<ArtifactInfo> table, int id, [NotNullWhen(true)] out ArtifactInfo? data) =>
        (data = table.GetData(id) is { isUse: true } row ? row : null) != null;

    /// <summary>
    /// Filters anew into a separate list at each call, so keep the result rather than asking in a
    /// loop.
    /// </summary>
    public static IReadOnlyList<ArtifactInfo> GetUsableArtifacts(this DataContainer<ArtifactInfo> table) => [.. table.Values.Where(row => row.isUse)];

    /// <summary>
    /// If several rows fit, the first in the order of Values wins.
    /// </summary>
    private static bool TryGetFirst<T>(this DataContainer<T> table, Func<T, bool> inFits, [NotNullWhen(true)] out T? data) where T : class, ITableData =>
        (data = table.Values.FirstOrDefault(inFits)) != null;
}
