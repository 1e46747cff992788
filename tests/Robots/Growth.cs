using Fair.Protocol;
using Fair.Tables;

namespace Fair.Robots;

/// <summary>How far a player has come outside the runs.</summary>
public sealed record Growth
{
    private const int FIRST_MYTH = 105203;

    /// <summary>Level of the ordinary units.</summary>
    public int UnitLevel { get; init; } = 1;

    /// <summary>The myths that are owned, with their levels.</summary>
    public IReadOnlyDictionary<int, int> Myths { get; init; } = new Dictionary<int, int> { [FIRST_MYTH] = 1 };

    public IReadOnlyDictionary<int, int> Artifacts { get; init; } = new Dictionary<int, int>();

    public GDRole ToRole(NollvikTableData inTable, int inBestWave = 0) => new()
    {
        id = 1,
        battle = { normalData = { isContentsOpen = true, bestWave = inBestWave }, hardData = { isContentsOpen = true } },
        tutorial = { clearTutorialIds = [1] },
        unit =
        {
            userUnitList =
            [
                .. inTable.UnitInfo.Values.Where(static row => row is { isUse: true, isSpawnable: true, Grade: <= 4 }).Select(row => new GDUnitData { unitId = row.Id, level = UnitLevel }),
                .. Myths.Select(static myth => new GDUnitData { unitId = myth.Key, level = myth.Value }),
            ],
        },
        artifact =
        {
            userArtifactList =
            [
                .. inTable.ArtifactInfo.Values.Where(static row => row.isUse).Select(row => new GDArtifactData { id = row.Id, level = Artifacts.GetValueOrDefault(row.Id) }),
            ],
        },
    };
}
