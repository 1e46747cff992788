using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>
/// Who else is on the leaderboards: visitors of the fair whose names and results follow from the week alone,
/// so that everyone meets the same ones whenever they look.
/// </summary>
internal static class Rivals
{
    private const int COUNT = 110;
    private const int BEST_WAVE = 58;
    private const int MOST_CLEARS = 150; // Whoever empties a full tank twice a day clears 84 in a week
    private const int LONGEST_NAME = 8;

    /// <summary>The best first.</summary>
    /// <param name="inWeek">When the week began, Unix seconds.</param>
    public static List<GDRankingData> Of(eRankingType inBoard, long inWeek, Game inGame)
    {
        var luck = new Well512(SeedOf(inBoard, inWeek));
        var names = new HashSet<string>();
        var visitors = inGame.Tables.AiFakeNickNames.Values.Select(row => row.NickName).Where(name => name.Length < LONGEST_NAME).ToList();
        while (names.Count < COUNT)
        {
            string name = visitors[(int)luck.Next(0, visitors.Count)];
            names.Add(name + luck.Next(1, (int)Math.Pow(10, Math.Min(3, LONGEST_NAME - name.Length))));
        }
        return [.. names.Select((name, i) => new GDRankingData
        {
            score = ScoreOf(inBoard, luck),
            createTime = (inWeek + luck.Next(0, (int)FairClock.DAY_SECONDS)) * 1000,
            players = { roleId = -1 - i, nickname = name, userExp = luck.Next(500, 40_000) },
        }).OrderByDescending(static rival => rival.score)];
    }

    /// <summary>Few are very good.</summary>
    private static long ScoreOf(eRankingType inBoard, Well512 inLuck)
    {
        double talent = inLuck.Next(0, 1000) * inLuck.Next(0, 1000) / 1_000_000.0;
        if (inBoard is eRankingType.CONQUEROR_RANKING or eRankingType.CONQUEROR_RANKING_HARD) return 1 + (long)(talent * MOST_CLEARS);
        int wave = (inBoard == eRankingType.SPEED_RANKING ? 10 : 1) + (int)(talent * (BEST_WAVE - 10));
        return SpeedScore.Of(wave, SpeedScore.TimePointOf((int)inLuck.Next(wave * 10, wave * 22))); // seconds that good players fight
    }

    private static int SeedOf(eRankingType inBoard, long inWeek) => (int)(inWeek / FairClock.DAY_SECONDS) * 100 + (int)inBoard;
}
