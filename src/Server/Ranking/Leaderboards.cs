using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>The four boards of the week, on which all players of the server meet. While they are few, visitors of the fair fill the rest.</summary>
internal static class Leaderboards
{
    private const long WEEK_SECONDS = 7 * FairClock.DAY_SECONDS;
    private const int OTHERS = 110;

    private static readonly eRankingType[] boards = Enum.GetValues<eRankingType>();

    /// <summary>Enters a run on the boards that are open to the player.</summary>
    public static void Enter(Turn inTurn, eBattleMode inMode, int inWave, int inTimePoint)
    {
        var (speed, conqueror) = (inTurn.Role.ranking.speedRanking, inTurn.Role.ranking.conquerorRanking);
        var (speedBoard, conquerorBoard, isSpeedOpen, isConquerorOpen) = inMode == eBattleMode.HARD
            ? (eRankingType.SPEED_RANKING_HARD, eRankingType.CONQUEROR_RANKING_HARD, speed.isHardContentsOpen, conqueror.isHardContentsOpen)
            : (eRankingType.SPEED_RANKING, eRankingType.CONQUEROR_RANKING, speed.isContentsOpen, conqueror.isContentsOpen);
        if (isSpeedOpen) Note(inTurn, speedBoard, before => Math.Max(before, SpeedScore.Of(inWave, inTimePoint)));

        // In both modes the wave counts that opens the board in the normal one
        var needs = inTurn.Tables.OutGameOpenWave.Values.FirstOrDefault(row => row.OutGameType == eOutGameOpenWaveType.CONQUEROR_RANKING);
        if (isConquerorOpen && inWave >= needs?.OpenNormalWave) Note(inTurn, conquerorBoard, before => before + 1);
    }

    /// <summary>A board, the best first, and the player's own row. Its rank is 0 for whoever has done nothing.</summary>
    public static (List<GDRankingData> Rows, GDRankingData Mine) Read(Turn inTurn, eRankingType inBoard, bool isLast) =>
        Rank(inTurn, inBoard, isLast ? inTurn.Clock.ThisWeek - WEEK_SECONDS : inTurn.Clock.ThisWeek);

    /// <summary>Once a new week has begun, the mail brings what the places of the player's last one were worth.</summary>
    public static void EndWeek(Turn inTurn)
    {
        var clock = inTurn.Clock;
        var conqueror = inTurn.Role.ranking.conquerorRanking;
        long end = conqueror.lastConquerorRankDate / 1000;
        if (end > clock.Seconds) return;
        foreach (var board in boards)
        {
            Pay(inTurn, board, clock.ThisWeek); // a start with a clock far behind makes the player's last week another one
            Pay(inTurn, board, end);
        }
        conqueror.lastConquerorRankDate = (clock.ThisWeek + WEEK_SECONDS) * 1000;
    }

    private static void Pay(Turn inTurn, eRankingType inBoard, long inWeekEnd)
    {
        var (role, paid) = (inTurn.Role, $"ranking_paid_{(int)inBoard}");
        var (_, mine) = Rank(inTurn, inBoard, inWeekEnd - WEEK_SECONDS);
        if (mine.rank == 0 || role.statistics.GetValueOrDefault(paid) == inWeekEnd) return; // a clock that was ahead has ended it before
        role.statistics[paid] = inWeekEnd;
        PreviousReward(role.ranking, inBoard) = inTurn.Clock.Milliseconds;
        var (prizes, amounts) = RankingPrizes.Of(inTurn.Tables, inBoard, mine.rank);
        inTurn.Mails.SendGifts($"mail_{inBoard}".ToLowerInvariant(), LetterWords.Write("mail_ranking_text", mine.rank), prizes, amounts);
    }

    private static (List<GDRankingData> Rows, GDRankingData Mine) Rank(Turn inTurn, eRankingType inBoard, long inWeek)
    {
        var (role, players) = (inTurn.Role, inTurn.Players);
        var mine = players.Scores.Find(inBoard, inWeek, role.id);
        var rows = players.Scores.Best(inBoard, inWeek, OTHERS + 1);
        foreach (var row in rows) row.players.nickname = players.Rows.Nickname(row.players.roleId);
        int others = mine == null ? rows.Count : rows.Count - 1;
        rows = [.. rows.Concat(Rivals.Of(inBoard, inWeek, inTurn.Game).Take(OTHERS - others))
            .OrderByDescending(static row => row.score).ThenBy(static row => row.createTime)];
        for (int i = 0; i < rows.Count; i++)
        {
            rows[i].rank = i + 1;
            rows[i].wave = SpeedScore.WaveOf(rows[i].score); // None on the boards that count clears
        }
        if (mine == null) return (rows, RowOf(role));
        if (rows.Find(row => row.players.roleId == role.id) is { } placed) return (rows, placed);
        mine.rank = players.Scores.Before(inBoard, inWeek, mine) + 1; // So many players that there is no room for rivals
        return (rows, mine);
    }

    private static GDRankingData RowOf(GDRole inRole) =>
        new() { players = { roleId = inRole.id, nickname = inRole.account.userNickname, userExp = inRole.account.userExp } };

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
        var (scores, week) = (inTurn.Players.Scores, inTurn.Clock.ThisWeek);
        long before = scores.Find(inBoard, week, inTurn.Role.id)?.score ?? 0;
        if (inScore(before) is var score && score == before) return;
        var row = RowOf(inTurn.Role);
        (row.score, row.createTime) = (score, inTurn.Clock.Milliseconds);
        scores.Save(inBoard, week, row);
    }
}
