using Fair.Protocol;

namespace Fair.Server;

/// <summary>
/// What players say. Of a talk between two, each has a copy of their own, under the other's id.
/// What is said to all is kept once, for nobody, under the id of who said it.
/// </summary>
internal sealed class MessageRows(Database inDatabase)
{
    public const long NOBODY = 0;

    private const string PAGE = "AND ($2 = 0 OR id < $2) ORDER BY id DESC LIMIT 50";

    private readonly Statement add = inDatabase.Prepare("INSERT INTO messages (player, opponent, data) VALUES ($1, $2, x'') RETURNING id");
    private readonly Statement save = inDatabase.Prepare("UPDATE messages SET data = $2 WHERE id = $1");
    private readonly Statement toAll = inDatabase.Prepare($"SELECT data FROM messages WHERE player = $1 {PAGE}");
    private readonly Statement between = inDatabase.Prepare($"SELECT data FROM messages WHERE player = $1 AND opponent = $3 {PAGE}");
    private readonly Statement last =
        inDatabase.Prepare("SELECT data FROM messages WHERE id IN (SELECT MAX(id) FROM messages WHERE player = $1 GROUP BY opponent) ORDER BY id DESC");
    private readonly Statement delete = inDatabase.Prepare("DELETE FROM messages WHERE player = $1 AND opponent = $2");

    /// <summary>Numbers a new message and keeps it.</summary>
    public void Add(long inPlayer, long inOpponent, UIMMsg inMessage)
    {
        inMessage.id = add.One<long>(inPlayer, inOpponent);
        save.Run(inMessage.id, QevUtils.O2D(inMessage));
    }

    /// <summary>The newest said to all, or those before a given one; the oldest first.</summary>
    public List<UIMMsg> ToAll(long inBefore) => Read(toAll, NOBODY, inBefore);

    /// <inheritdoc cref="ToAll"/>
    public List<UIMMsg> Between(long inPlayer, long inOpponent, long inBefore) => Read(between, inPlayer, inBefore, inOpponent);

    /// <summary>The last message of each talk, the newest first.</summary>
    public IEnumerable<UIMMsg> Last(long inPlayer) => Read(last, inPlayer).AsEnumerable().Reverse();

    public void Delete(long inPlayer, long inOpponent) => delete.Run(inPlayer, inOpponent);

    private static List<UIMMsg> Read(Statement inStatement, params ReadOnlySpan<object> inValues) =>
        [.. inStatement.All<byte[]>(inValues).Select(message => QevUtils.D2O<UIMMsg>(message)!).Reverse()];
}
