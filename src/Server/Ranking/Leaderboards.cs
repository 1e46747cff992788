using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

/// <summary>
/// The four boards of the week. What a player did stands in the role's statistics, by board, for the running week and the last.
/// </summary>
internal static class Leaderboards
{
    private const long WeekSeconds = 7 * FairClock.DaySeconds;
    private const int PointsPerWave = 10_000;
    private const int Hour = 60 * 60;

    private static readonly eRankingType[] boards = Enum.GetValues<eRankingType>();

    /// <summary>A higher wave beats any time; of two equal ones the faster wins.</summary>
    public static long SpeedScore(int inWave, int inSeconds) =>
        (long)inWave * PointsPerWave + (inSeconds >= Hour ? 0 : (Hour - Math.Max(0, inSeconds)) * (PointsPerWave - 1L) / Hour);

    /// <summary>Enters a run on the boards that are open to the player.</summary>
    public static void Enter(Turn inTurn, eBattleMode inMode, int inWave, int inSeconds)
    {
        var (speed, conqueror) = (inTurn.Role.ranking.speedRanking, inTurn.Role.ranking.conquerorRanking);
        var (speedBoard, conquerorBoard, isSpeedOpen, isConquerorOpen) = inMode == eBattleMode.HARD
            ? (eRankingType.SPEED_RANKING_HARD, eRankingType.CONQUEROR_RANKING_HARD, speed.isHardContentsOpen, conqueror.isHardContentsOpen)
            : (eRankingType.SPEED_RANKING, eRankingType.CONQUEROR_RANKING, speed.isContentsOpen, conqueror.isContentsOpen);
        if (isSpeedOpen) Note(inTurn, speedBoard, before => Math.Max(before, SpeedScore(inWave, inSeconds)));

        // In both modes the wave counts that opens the board in the normal one
        var needs = inTurn.Tables.OutGameOpenWave.Values.FirstOrDefault(row => row.OutGameType == eOutGameOpenWaveType.CONQUEROR_RANKING);
        if (isConquerorOpen && inWave >= needs?.OpenNormalWave) Note(inTurn, conquerorBoard, before => before + 1);
    }

    /// <summary>A board with the player in the right place, and the player's own row. Its rank is 0 for whoever has done nothing.</summary>
    public static (List<GDRankingData> Rows, GDRankingData Mine) Read(Turn inTurn, eRankingType inBoard, bool isLast) =>
        Rank(inTurn, inBoard, Entry(inBoard, isLast), isLast ? inTurn.Clock.ThisWeek - WeekSeconds : inTurn.Clock.ThisWeek);

    /// <summary>Once a new week has begun the boards are cleared, and the mail brings what the places were worth.</summary>
    public static void EndWeek(Turn inTurn)
    {
        var (role, clock) = (inTurn.Role, inTurn.Clock);
        var conqueror = role.ranking.conquerorRanking;
        var end = conqueror.lastConquerorRankDate / 1000;
        if (end > clock.Seconds) return;
        foreach (var board in boards)
        {
            var entry = Entry(board, false);
            var (_, mine) = Rank(inTurn, board, entry, end - WeekSeconds);
            role.statistics[Entry(board, true)] = end == clock.ThisWeek ? mine.score : 0;
            role.statistics[entry] = 0;
            if (mine.rank == 0) continue;
            PreviousReward(role.ranking, board) = clock.Milliseconds;
            var (prizes, amounts) = RankingPrizes.Of(inTurn.Tables, board, mine.rank);
            inTurn.Mails.SendGifts("mail_ranking_title", inTurn.Text("mail_ranking_text", mine.rank), prizes, amounts);
        }
        conqueror.lastConquerorRankDate = (clock.ThisWeek + WeekSeconds) * 1000;
    }

    private static (List<GDRankingData> Rows, GDRankingData Mine) Rank(Turn inTurn, eRankingType inBoard, string inEntry, long inWeek)
    {
        var role = inTurn.Role;
        var mine = new GDRankingData
        {
            score = role.statistics.GetValueOrDefault(inEntry),
            createTime = role.statisticsTime.GetValueOrDefault(inEntry),
            players = { roleId = role.id, nickname = role.account.userNickname, userExp = role.account.userExp },
        };
        var rows = Rivals.Of(inBoard, inWeek, inTurn.Game);
        if (mine.score > 0) rows.Insert(rows.Count(rival => rival.score > mine.score), mine);
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].rank = i + 1;
            rows[i].wave = (int)(rows[i].score / PointsPerWave); // None on the boards that count clears
        }
        return (rows, mine);
    }

    private static ref long PreviousReward(GDRanking inRanking, eRankingType inBoard)
    {
        switch (inBoard)
        {
            case eRankingType.SPEED_RANKING: return ref inRanking.speedRanking.previousSpeedRewardTime;
            case eRankingType.SPEED_RANKING_HARD: return ref inRanking.speedRanking.previousHardRewardTime;
            case eRankingType.CONQUEROR_RANKING: return ref inRanking.conquerorRanking.previousConquerorRewardTime;
            default: return ref inRanking.conquerorRanking.previousHardRewardTime;
        }
    }

    private static void Note(Turn inTurn, eRankingType inBoard, Func<long, long> inScore)
    {
        var (role, entry) = (inTurn.Role, Entry(inBoard, false));
        var before = role.statistics.GetValueOrDefault(entry);
        if (inScore(before) is var score && score == before) return;
        role.statistics[entry] = score;
        role.statisticsTime[entry] = inTurn.Clock.Milliseconds;
    }

    private static string Entry(eRankingType inBoard, bool isLast) => $"{(isLast ? "last_" : "")}{inBoard}".ToLowerInvariant();
}
