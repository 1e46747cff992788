/*
 * Describes one row of a ranking table: the result and the player who reached it.
 */
namespace Fair.Protocol;

public sealed class GDRankingData : DataBase
{
    public int wave;
    public int rank;
    public long score;
    public long createTime;
    public long playTime;
    /// <summary>
    /// One player in spite of its plural name.
    /// </summary>
    public GDRankingPlayerData players = new();
}

public sealed class GDRankingPlayerData : DataBase
{
    public long roleId;
    public string avatarUrl = "";
    public string nickname = "";
    public long userExp;
}
