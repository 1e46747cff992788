/*
 * Checks the race of LuckyRun, in which simulated runners gain waves as time passes and are ranked
 * when they reach the last one. The tests take a race either from Begin with a fixed seed or from
 * the helper Race, which sets up the runners by hand. They then pass moments to
 * UpdateLuckyRunAIData, so no real time goes by. The tables come from the game's own sheets and
 * are loaded once for the class.
 */
using Fair.Rules.Records;
using Fair.Tables;

namespace Fair.Rules.Tests;

public class LuckyRunTests
{
    private static readonly DateTime start = new(2024, 3, 1, 12, 0, 0, DateTimeKind.Utc);
    private static readonly NollvikTableData tables = Load();
    private readonly LuckyRun rules = new(tables);

    [Fact]
    public void HoweverOftenSomebodyLooksTheRaceComesOutTheSame()
    {
        // Equal seeds give equal races, so a difference at the end can only come from the number
        // of updates.
        var once = rules.Begin(start, 5, new Well512(3))!;
        var often = rules.Begin(start, 5, new Well512(3))!;
        for (int minute = 0; minute < 70 * 60; minute += 7) rules.UpdateLuckyRunAIData(often, start.AddMinutes(minute));
        rules.UpdateLuckyRunAIData(once, start.AddMinutes(70 * 60));
        // The loop stops at minute 4193, so both races need this last update to stand at the same
        // moment of 70 hours.
        rules.UpdateLuckyRunAIData(often, start.AddMinutes(70 * 60));
        Assert.Equal(once.GetSerializeData(), often.GetSerializeData());
        Assert.All(once.allUserData!, runner => Assert.Equal(runner.AIType != eDummyAIType.PLAYER, runner.Wave > 0));
    }

    [Fact]
    public void NobodyMovesBeforeTenMinutesOrAfterTheEnd()
    {
        var race = rules.Begin(start, 5, new Well512(3))!;
        // One second short of ten minutes. The time of the last update must stay at the start too,
        // or frequent looks would eat up the waiting time.
        rules.UpdateLuckyRunAIData(race, start.AddSeconds(599));
        Assert.Equal(start, race.lastUpdatedTime);
        Assert.All(race.allUserData!, runner => Assert.Equal(0, runner.Wave));
        rules.UpdateLuckyRunAIData(race, start.AddYears(1));
        // The clock of the race stops at its target time, however late the update comes.
        Assert.Equal(race.targetTime, race.lastUpdatedTime);
    }

    /// <summary>
    /// The second row shows the bond to the player: with his 40 waves the lesser runner stops at
    /// 39, though its own limit is 400. With none of his it still gets to 1.
    /// </summary>
    [Theory]
    [InlineData(eDummyAIType.ALWAYS_LESSER, 0, 400, 1)]
    [InlineData(eDummyAIType.ALWAYS_LESSER, 40, 400, 39)]
    [InlineData(eDummyAIType.IN_RANGE, 40, 7, 10)]
    public void EachKindKnowsItsLimit(eDummyAIType kind, int mine, int limit, int wave)
    {
        var race = Race(new LuckyRunInfoData { TableId = TableOf(kind), AIType = kind, LimitWave = limit });
        race.MyData!.Wave = mine;
        rules.UpdateLuckyRunAIData(race, start.AddHours(70));
        Assert.Equal(wave, race.allUserData![1].Wave);
    }

    [Fact]
    public void WhoComesHomeLaterRanksBehind()
    {
        // One wave short of the end, so a single step of ten minutes brings these runners home.
        int close = rules.LuckyRunMaxWave - 1, table = TableOf(eDummyAIType.WINNABLE);
        var race = Race(new LuckyRunInfoData { ConfirmRank = 1 }, Runner(), Runner());
        rules.UpdateLuckyRunAIData(race, start.AddMinutes(10));
        // Rank 1 was taken before the update, so the two who arrive together get 2 and 3 in list
        // order. The player, still running, has -1.
        Assert.Equal([-1, 1, 2, 3], race.allUserData!.Select(runner => runner.ConfirmRank));
        rules.AddMyWaves(race, close);
        Assert.Equal(-1, race.MyData!.ConfirmRank);
        // Adding this to the waves he has would overflow an int, so the sum has to be capped at
        // the last wave. The 5 after it may change neither wave nor rank.
        rules.AddMyWaves(race, int.MaxValue);
        rules.AddMyWaves(race, 5);
        Assert.Equal((4, rules.LuckyRunMaxWave), (race.MyData.ConfirmRank, race.MyData.Wave));

        LuckyRunInfoData Runner() => new() { TableId = table, AIType = eDummyAIType.WINNABLE, Wave = close };
    }

    private static int TableOf(eDummyAIType kind) => tables.LuckyRunAiInfo.Values.First(row => row.AIType == kind).Id;

    /// <summary>
    /// The player sits at index 0, so the runners handed in begin at index 1.
    /// </summary>
    private static UserLuckyRunData Race(params LuckyRunInfoData[] others) => new()
    {
        allUserData = [new() { AIType = eDummyAIType.PLAYER }, .. others], lastUpdatedTime = start, targetTime = start.AddHours(72),
    };

    private static NollvikTableData Load()
    {
        // The tests run from a build folder, so the search climbs until a parent holds the sheets.
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(folder!.FullName, "content", "sheets"))) folder = folder.Parent;
        var loaded = new NollvikTableData();
        var sheets = DataLoaderFactory.CreateFromFolder(Path.Combine(folder.FullName, "content", "sheets"), "*.csv", File.ReadAllText);
        // This runs while the static field is set up, so sheets that do not load fail the whole
        // class.
        Assert.True(new TableSetLoad(loaded).Run(sheets));
        return loaded;
    }
}
