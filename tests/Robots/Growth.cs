/*
 * Describes a player's progress in a few numbers and turns it into the role that RobotRun loads
 * before the battle scene is shown. Presets cover typical days, and tests can set single values
 * through the init properties.
 */
namespace Fair.Robots;

/// <summary>How far a player has come outside the runs.</summary>
public sealed record Growth(string Name)
{
    /// <summary>In the order in which players usually win them.</summary>
    private static readonly int[] myths = [105203, 105106, 105204, 105202, 105212, 105208, 105205, 105007, 105104, 105211, 105206, 105209, 105201, 105210, 105207];

    /// <summary>
    /// What a preset leaves out keeps its default: the first run has level 1, one myth, no artifact
    /// levels and best wave 0, and from day 30 on no failed runs are counted.
    /// </summary>
    public static readonly Growth
        FirstRun = new("first run"),
        DayOne = new("day 1") { UnitLevel = 3, MythLevel = 3, BestWave = 14, FailedRuns = 2 },
        DaySeven = new("day 7") { UnitLevel = 5, MythLevel = 5, Myths = 3, ArtifactLevel = 1, BestWave = 25, FailedRuns = 4 },
        DayFourteen = new("day 14") { UnitLevel = 7, MythLevel = 6, Myths = 4, ArtifactLevel = 2, BestWave = 31, FailedRuns = 4 },
        DayThirty = new("day 30") { UnitLevel = 10, MythLevel = 8, Myths = 8, ArtifactLevel = 3, BestWave = 40 },
        DayNinety = new("day 90") { UnitLevel = 15, MythLevel = 13, Myths = 15, ArtifactLevel = 6, BestWave = 57 };

    public int UnitLevel { get; init; } = 1;

    public int MythLevel { get; init; } = 1;

    /// <summary>How many are owned.</summary>
    public int Myths { get; init; } = 1;

    /// <summary>Of the normal ones; those of the next grade are one lower.</summary>
    public int ArtifactLevel { get; init; }

    /// <summary>Of all artifacts he has only this one.</summary>
    public int OnlyArtifact { get; init; }

    public int BestWave { get; init; }

    /// <summary>In a row: the machine helps then.</summary>
    public int FailedRuns { get; init; }

    /// <summary>
    /// Ordinary units are the usable, spawnable rows up to grade 4, all at UnitLevel. Myths are the
    /// first ones of the list, at MythLevel; asking for more than it holds just gives them all.
    /// Every usable artifact is entered, even at level 0.
    /// </summary>
    public GDRole ToRole(NollvikTableData inTable) => new()
    {
        id = 1,
        battle =
        {
            normalData = { isContentsOpen = true, bestWave = BestWave, correctionData = { failedCount = FailedRuns } },
            hardData = { isContentsOpen = true },
        },
        tutorial = { clearTutorialIds = [1] },
        unit =
        {
            userUnitList =
            [
                .. inTable.UnitInfo.Values.Where(static row => row is { isUse: true, isSpawnable: true, Grade: <= 4 })
                    .Select(row => new GDUnitData { unitId = row.Id, level = UnitLevel }),
                .. myths.Take(Myths).Select(id => new GDUnitData { unitId = id, level = MythLevel }),
            ],
        },
        artifact =
        {
            userArtifactList =
            [
                .. inTable.ArtifactInfo.Values.Where(static row => row.isUse)
                    .Select(row => new GDArtifactData { id = row.Id, level = LevelOf(row.Id) }),
            ],
        },
    };

    /// <summary>
    /// The hundreds of the id set how much is taken off: with ArtifactLevel 3, id 105 gets 3 and id
    /// 205 gets 2, never less than 0. Once OnlyArtifact is set, ArtifactLevel no longer counts:
    /// that one has level 1, the others 0.
    /// </summary>
    private int LevelOf(int inArtifact) =>
        OnlyArtifact == 0 ? Math.Max(0, ArtifactLevel - (inArtifact / 100 - 1)) : inArtifact == OnlyArtifact ? 1 : 0;
}
