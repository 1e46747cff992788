/*
 * Drives a running test server with two raw clients, moth and owl, that xUnit's lifetime hooks
 * connect anew before a test and dispose of afterwards. Send passes a message on without waiting
 * for an answer, Ask waits for the reply, and Read takes the next message from the connection. The
 * tests look at chat from both sides, at what a deleted role leaves behind, and at a connection
 * that ends and is restored.
 */
using Fair.Protocol;
using Fair.ServerKit;

namespace Fair.Server.Tests;

/// <summary>What two players say to each other, and what is left when one of them goes.</summary>
public sealed class PartingTests : IAsyncLifetime
{
    private TestServer server = null!;
    private RawClient moth = null!, owl = null!;

    public async ValueTask InitializeAsync()
    {
        server = await TestServer.Start();
        (moth, owl) = (await RawClient.Enter(server.Url, "moth"), await RawClient.Enter(server.Url, "owl"));
    }

    public async ValueTask DisposeAsync()
    {
        moth.Dispose();
        owl.Dispose();
        await server.DisposeAsync();
        // Checked after the server has stopped, so that troubles reported while it shuts down fail
        // the test too.
        Assert.Empty(server.Troubles);
    }

    [Fact]
    public async Task WordsReachWhomTheyAreForAndAreRemembered()
    {
        await Say(UIMConversationType.world, "good evening");
        // The sender and a role 7 stand beside the owl in the list; still, both histories must
        // show the words once.
        await Say(UIMConversationType.peer, "bring a lantern", owl.Role, moth.Role, 7);
        // Empty text and text of 501 characters must leave no trace in the history or in the owl's
        // news.
        await Say(UIMConversationType.world, "");
        await Say(UIMConversationType.world, new string('z', 501));
        // Say does not wait for an answer. The ping does, and the checks below rely on the earlier
        // words having been handled by then.
        await moth.Ask(new Role_Ping());

        Assert.Equal(["good evening"], await History(owl, UIMConversationType.world));
        Assert.Equal(["good evening", "bring a lantern"], owl.Others.Select(news => QevUtils.D2O<UIM_NewMsgNotify>(news.body)!.msg!.content));
        Assert.Equal(["bring a lantern"], await History(owl, UIMConversationType.peer, moth.Role));
        Assert.Equal(["bring a lantern"], await History(moth, UIMConversationType.peer, owl.Role));

        Assert.Equal([moth.Role], (await owl.Ask(new UIM_GetConversationList())).Body.convs!.Select(talk => talk.oppId));
        // The owl drops the talk for itself; the moth's copy must stay.
        await owl.Send(new UIM_DelConversation { id = moth.Role });
        Assert.Empty((await owl.Ask(new UIM_GetConversationList())).Body.convs!);
        Assert.Equal(["bring a lantern"], await History(moth, UIMConversationType.peer, owl.Role));
    }

    [Fact]
    public async Task WhoeverIsDeletedIsGoneAndNobodyElse()
    {
        await moth.Ask(new Role_ChangeNickName { targetNickName = "Nightcap" });
        foreach (long role in (long[])[moth.Role, owl.Role]) await server.Server.SendMail(new UMailUserMail { roleId = role });
        await Say(UIMConversationType.world, "farewell");
        await Say(UIMConversationType.peer, "keep the lantern", owl.Role);
        // The owl's role as JSON, compared as a whole after the moth has gone.
        string before = QevUtils.O2J((await owl.Ask(new Role_RefreshUser())).Body.role!);

        // Another player's role id must be refused; the moth can delete just itself.
        Assert.NotEqual(0, (await moth.Ask(new Role_DeleteByRoleId { roleId = (int)owl.Role })).Reply.code);
        Assert.Equal(0, (await moth.Ask(new Role_DeleteByRoleId { roleId = (int)moth.Role })).Reply.code);
        Assert.Equal(-5, (await moth.Read())!.code);
        Assert.NotEqual(0, (await RawClient.Post(server.Url, new Login_SAuth { token = moth.Token, roleId = moth.Role })).code);

        Assert.Equal(before, QevUtils.O2J((await owl.Ask(new Role_RefreshUser())).Body.role!));
        Assert.Single((await owl.Ask(new Mail_List())).Body.list!);
        Assert.Empty(await History(owl, UIMConversationType.world));
        Assert.Equal(["keep the lantern"], await History(owl, UIMConversationType.peer, moth.Role));
        // The moth held this name, so success shows that the deletion has set it free.
        Assert.Equal(0, (await owl.Ask(new Role_ChangeNickName { targetNickName = "Nightcap" })).Reply.code);

        using var newcomer = await RawClient.Enter(server.Url, "moth");
        Assert.NotEqual(moth.Role, newcomer.Role);
        Assert.Empty((await newcomer.Ask(new Mail_List())).Body.list!);
    }

    [Fact]
    public async Task AGoodbyeEndsTheConnectionAndNothingElse()
    {
        await moth.Ask(new Ad_AddAdCompleteCount());
        await moth.Send(new Role_Disconnect());
        // Read may throw or return null. The inner NotNull turns null into an exception, so both
        // ways of ending pass.
        await Assert.ThrowsAnyAsync<Exception>(async () => Assert.NotNull(await moth.Read()));
        await moth.Connect(isRestore: true);
        // One count before the goodbye and one after it make 2, so the restored connection has
        // kept the state.
        Assert.Equal(2, (await moth.Ask(new Ad_AddAdCompleteCount())).Body.adCompleteCount);
    }

    [Fact]
    public async Task NoVersionIsTooOldForItsOwnServer()
    {
        var manifest = QevUtils.D2O<Login_ManifestR>((await RawClient.Post(server.Url, new Login_Manifest { version = "1.1.6" })).body)!;
        Assert.Equal(("1.1.6", false), (manifest.bundleVersion, manifest.isUpgrade));
    }

    private Task Say(UIMConversationType inType, string inText, params long[] inTo) =>
        moth.Send(new UIM_SendMsg { convType = inType, toIds = [.. inTo], content = inText });

    private static async Task<IEnumerable<string>> History(RawClient inWho, UIMConversationType inType, long inWith = 0) =>
        (await inWho.Ask(new UIM_GetHistory { convType = inType, id = inWith })).Body.msgs!.Select(message => message.content);
}
