using Fair.Protocol;

namespace Fair.Server;

/// <summary>How each order was answered, so that none is paid or handed over twice. A refused one has done nothing, and may be asked for again.</summary>
internal sealed class OrderRows(Database inDatabase)
{
    private const int LONGEST_NAME = 100;

    /// <summary>A game asks again for what it did not hear of before it orders much else.</summary>
    private const int MOST_KEPT = 200;

    private readonly Statement find = inDatabase.Prepare("SELECT answer FROM answers WHERE player = $1 AND name = $2");
    private readonly Statement add = inDatabase.Prepare("INSERT INTO answers (player, name, answer) VALUES ($1, $2, $3)");
    private readonly Statement forget = inDatabase.Prepare(
        "DELETE FROM answers WHERE player = $1 AND id <= (SELECT id FROM answers WHERE player = $1 ORDER BY id DESC LIMIT 1 OFFSET $2)");

    /// <param name="outAnswer">Filled by the rule, or as it was the first time.</param>
    public void DoOnce(long inPlayer, string inName, RespBase outAnswer, Action inRule)
    {
        if (inName.Length > LONGEST_NAME) throw new Refusal(GameServerError.COMMON_TABLE_ERROR);
        if (find.One<byte[]>(inPlayer, inName) is { } kept)
        {
            QevUtils.D2O(kept, outAnswer, outAnswer.GetType());
            return;
        }
        inRule();
        add.Run(inPlayer, inName, QevUtils.O2D(outAnswer));
        forget.Run(inPlayer, MOST_KEPT);
    }
}
