using Fair.Protocol;
using Fair.ServerKit;

namespace Fair.Server.Tests;

public sealed class CommandTests : IAsyncLifetime
{
    private GameServer server = null!;
    private RawClient client = null!;

    public async ValueTask InitializeAsync()
    {
        server = await GameServer.Start(new ServerOptions { Seed = 1 });
        client = await RawClient.Enter(server.Url, "moth");
    }

    public async ValueTask DisposeAsync()
    {
        client.Dispose();
        await server.StopAsync();
    }

    [Fact]
    public async Task ANewPlayerHasAllEntriesThatTheGameWillUpdate()
    {
        var (reply, body) = await client.Ask(new Role_Login { platform = "desktop" });

        Assert.Equal((0, 1, 1, 1), (reply.code, reply.seq, reply.resp, reply.ack));
        var role = body.role!;
        Assert.Equal(client.Role, role.id);
        Assert.Equal((30, 500, 50, 10), (role.asset.stamina, role.asset.gold, role.asset.cash, role.asset.pickupToken));
        Assert.Equal(13, role.unit.userUnitList.Count);
        Assert.Contains(role.unit.userUnitList, unit => unit is { unitId: 105203, level: 1 });
        Assert.Equal(server.Game.Tables.ArtifactInfo.Values.Count(row => row.isUse), role.artifact.userArtifactList.Count);
        Assert.All(role.artifact.userArtifactList, artifact => Assert.Equal(0, artifact.level));
        Assert.Matches(@"^\w{2,8}$", role.account.userNickname);
        Assert.NotEmpty(role.monsterCollection.monsterCollectionList);
        Assert.Empty(role.unprocessedReward.unprocessedAssetReward);
    }
}
