using Fair.Protocol;

namespace Fair.Server;

/// <summary>What each order at the till brought, so that none is paid or handed over twice.</summary>
internal sealed class OrderRows(Database inDatabase)
{
    public const int LongestId = 64;

    private readonly Statement find = inDatabase.Prepare("SELECT data FROM orders WHERE player = $1 AND id = $2");
    private readonly Statement add = inDatabase.Prepare("INSERT INTO orders (player, id, data) VALUES ($1, $2, $3)");

    public OChangeContainer? Find(long inPlayer, string inId) => QevUtils.D2O<OChangeContainer>(find.One<byte[]>(inPlayer, inId));

    public void Add(long inPlayer, string inId, OChangeContainer inChanges) => add.Run(inPlayer, inId, QevUtils.O2D(inChanges));
}
