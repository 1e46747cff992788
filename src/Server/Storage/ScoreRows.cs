/*
 * Keeps leaderboard rows in a database table. The whole row is serialized into data, while score
 * and time are repeated in columns of their own, so that SQL can sort and count without reading
 * data. The statements are prepared once, and the methods bind their values by position, so the
 * order of the arguments must follow $1, $2 and so on.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

/// <summary>What players did on the leaderboards, week by week. The rows of a week that is over stay as they are.</summary>
internal sealed class ScoreRows(Database inDatabase)
{
    private readonly Statement one = inDatabase.Prepare("SELECT data FROM scores WHERE board = $1 AND week = $2 AND player = $3");
    private readonly Statement save =
        inDatabase.Prepare("REPLACE INTO scores (board, week, player, score, time, data) VALUES ($1, $2, $3, $4, $5, $6)");
    private readonly Statement best =
        inDatabase.Prepare("SELECT data FROM scores WHERE board = $1 AND week = $2 ORDER BY score DESC, time, player LIMIT $3");
    /// <summary>
    /// Of equal scores the earlier time stands first. Both comparisons are strict, so a stored row
    /// does not count itself: with 50, 40 and 40, the later 40 has two before it.
    /// </summary>
    private readonly Statement better =
        inDatabase.Prepare("SELECT COUNT(*) FROM scores WHERE board = $1 AND week = $2 AND (score > $3 OR (score = $3 AND time < $4))");

    public GDRankingData? Find(eRankingType inBoard, long inWeek, long inPlayer) =>
        QevUtils.D2O<GDRankingData>(one.One<byte[]>((int)inBoard, inWeek, inPlayer));

    public void Save(eRankingType inBoard, long inWeek, GDRankingData inRow) =>
        save.Run((int)inBoard, inWeek, inRow.players.roleId, inRow.score, inRow.createTime, QevUtils.O2D(inRow));

    public List<GDRankingData> Best(eRankingType inBoard, long inWeek, int inCount) =>
        [.. best.All<byte[]>((int)inBoard, inWeek, inCount).Select(row => QevUtils.D2O<GDRankingData>(row)!)];

    /// <summary>How many players stand before a row.</summary>
    public int Before(eRankingType inBoard, long inWeek, GDRankingData inRow) =>
        (int)better.One<long>((int)inBoard, inWeek, inRow.score, inRow.createTime);
}
