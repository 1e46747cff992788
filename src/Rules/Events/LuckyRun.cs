using Fair.Rules.Records;
using Fair.Tables;

namespace Fair.Rules;

/// <summary>
/// The race. Game and server each advance a copy of the record whenever they look at it, and must come to the same:
/// so the luck of a step depends on its moment alone, and whatever is short of a step stays for the next look.
/// </summary>
public sealed class LuckyRun(NollvikTableData inTables)
{
    private const int FALLBACK_RUNNERS = 5;
    private const int IN_RANGE_LEAST = 10;
    private static readonly TimeSpan step = TimeSpan.FromMinutes(10);

    /// <summary>The wave at which a runner is home.</summary>
    public int LuckyRunMaxWave { get; } = inTables.LuckyRunAiInfo.Values.SelectMany(static row => row.MaxWaveRange).DefaultIfEmpty().Max();

    /// <summary>A new race for the player; none if the sheets know no race.</summary>
    public UserLuckyRunData? Begin(DateTime inNow, int inUserLevel, Well512 inLuck)
    {
        var system = inTables.RotateOutGameSystem.Values.FirstOrDefault(static row => row.SystemType == eRotateOutGameType.LUCKY_RUN);
        if (system == null) return null;
        var names = inTables.AiFakeNickNames.Values.Select(static row => row.NickName).ToList();
        List<LuckyRunInfoData> runners = [new() { AIType = eDummyAIType.PLAYER, LimitWave = -1, NickName = "" }];
        for (int i = 1; i < (system.Value > 0 ? system.Value : FALLBACK_RUNNERS); i++) runners.Add(MakeRunner(inUserLevel, names, inLuck));
        for (int i = 0; i < runners.Count; i++)
        {
            int other = (int)inLuck.Next(0, runners.Count);
            (runners[i], runners[other]) = (runners[other], runners[i]);
        }
        return new UserLuckyRunData { allUserData = runners, lastUpdatedTime = inNow, targetTime = inNow.AddHours(system.CoolTime), isNew = true };
    }

    /// <summary>Lets the runners that the game plays run up to now, in the time zone of the record. Nobody runs after the end.</summary>
    public void UpdateLuckyRunAIData(UserLuckyRunData inRace, DateTime inNow)
    {
        if (inRace.allUserData is not { Count: > 0 } runners) return;
        var end = inNow < inRace.targetTime ? inNow : inRace.targetTime;
        int player = inRace.MyData?.Wave ?? 0;
        for (; end - inRace.lastUpdatedTime >= step; inRace.lastUpdatedTime += step)
        {
            var luck = new Well512(SeedOf(inRace));
            foreach (var runner in runners.Where(static runner => runner.AIType != eDummyAIType.PLAYER && runner.ConfirmRank < 0))
            {
                if (inTables.LuckyRunAiInfo.GetData(runner.TableId) is not { } kind) continue;
                runner.Wave = Math.Min(Run(runner, (int)luck.Next(kind.IncreaseValue[0], kind.IncreaseValue[1]), player), LuckyRunMaxWave);
                if (runner.Wave >= LuckyRunMaxWave) Arrive(runner, runners);
            }
        }
    }

    /// <summary>The player cleared waves. Call <see cref="UpdateLuckyRunAIData"/> first, so that whoever was home before stays before.</summary>
    public void AddMyWaves(UserLuckyRunData inRace, int inWaves)
    {
        if (inRace.MyData is not { } me) return;
        me.Wave = (int)Math.Clamp((long)me.Wave + inWaves, 0, LuckyRunMaxWave);
        if (me.Wave == LuckyRunMaxWave && me.ConfirmRank < 0) Arrive(me, inRace.allUserData!);
    }

    private static void Arrive(LuckyRunInfoData inRunner, List<LuckyRunInfoData> inRunners) =>
        inRunner.ConfirmRank = 1 + inRunners.Count(static runner => runner.ConfirmRank > 0);

    private static int Run(LuckyRunInfoData inRunner, int inWaves, int inPlayerWave) => inRunner.AIType switch
    {
        eDummyAIType.WINNABLE => inRunner.Wave + inWaves,
        eDummyAIType.ALWAYS_LESSER => Math.Clamp(inRunner.Wave + inWaves, 0, Math.Max(1, inPlayerWave - 1)),
        eDummyAIType.IN_RANGE => Math.Clamp(inRunner.Wave + inWaves, 0, Math.Max(inRunner.LimitWave, IN_RANGE_LEAST)),
        _ => inRunner.Wave,
    };

    /// <summary>The time that is left is the same in every time zone.</summary>
    private static int SeedOf(UserLuckyRunData inRace)
    {
        long left = (inRace.targetTime - inRace.lastUpdatedTime).Ticks / TimeSpan.TicksPerSecond;
        long field = inRace.allUserData!.Sum(static runner => (long)runner.LimitWave * (runner.TableId + 7));
        return unchecked((int)(left * 31 + field));
    }

    private LuckyRunInfoData MakeRunner(int inUserLevel, List<string> inNames, Well512 inLuck)
    {
        var kind = Lottery.Draw(inTables.LuckyRunAiInfo.Values, static row => row.Probability, inLuck.Below)!;
        return new LuckyRunInfoData
        {
            NickName = DrawName(inNames, inLuck),
            TableId = kind.Id,
            AIType = kind.AIType,
            Level = Math.Max(1, (int)inLuck.Next(0, 3) + inUserLevel - 1),
            LimitWave = (int)inLuck.Next(kind.MaxWaveRange[0], kind.MaxWaveRange[1] + 1),
        };
    }

    /// <summary>Most have a name of the fair, and no two the same; the others look like players who never chose one.</summary>
    private static string DrawName(List<string> inNames, Well512 inLuck)
    {
        if (inLuck.Next(1, 10001) <= 3000) return $"User_{inLuck.Next(0, 0x1000000):x6}";
        if (inNames.Count == 0) return "";
        int place = (int)inLuck.Next(0, inNames.Count);
        string name = inNames[place];
        inNames.RemoveAt(place);
        return name;
    }
}
