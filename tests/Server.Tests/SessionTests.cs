/*
 * Drives a running server through the Client of the base class and checks what a session keeps
 * when connections break, requests repeat or a player is sent away. Requests are numbered from
 * Sent, while the server's messages carry a seq of their own, remembered in Received. Connect with
 * isRestore keeps both numbers and the session; a plain Connect begins a new session at zero.
 * Counts such as adCompleteCount show how often a command really ran.
 */
using Fair.Protocol;
using Fair.ServerKit;

namespace Fair.Server.Tests;

public sealed class SessionTests : Guest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task AnAnswerLostOnTheWayComesAgainAndItsCommandRunsOnce(bool killed)
    {
        await Client.Ask(new Ad_AddAdCompleteCount());
        Server.HoldAnswers();
        await Client.Send(new Ad_AddAdCompleteCount());
        await Client.Send(new Role_ChangeNickName { targetNickName = "Nightcap" });
        await Client.Send(new UIM_SendMsg { convType = UIMConversationType.world, content = "all done" });
        // The owl connects to the server itself, past the door that holds the answers. Once it
        // sees the chat message, request 4, the requests 2 and 3 sent before it have arrived too.
        using (var owl = await RawClient.Enter(Server.Server.Url, "owl"))
            await Until(async () => (await owl.Ask(new UIM_GetHistory { convType = UIMConversationType.world })).Body.msgs!.Count > 0);

        // The break must come before GoOn, or the held answers would still reach the client
        // instead of being lost.
        if (killed) await Server.Kill();
        else Server.Drop();
        Server.GoOn();
        if (killed) await Server.StartAgain();

        await Client.Connect(isRestore: true);
        await Client.Send(new Ad_AddAdCompleteCount(), 2); // As clients do with what was not confirmed
        await Client.Send(new Role_ChangeNickName { targetNickName = "Nightcap" }, 3);
        var (first, count) = await Client.AnswerTo<Ad_AddAdCompleteCountR>(2);
        var (second, named) = await Client.AnswerTo<Role_ChangeNickNameR>(3);
        // Sent stood at 4 after the chat message, so this is request 5; the 4 expected below is
        // the seq of the server's message.
        var (third, next) = await Client.Ask(new Ad_AddAdCompleteCount());

        // Had request 2 run twice, the counts would be 3 here or 4 below.
        Assert.Equal((2, 2, 0), (first.seq, count.adCompleteCount, first.code));
        Assert.Equal((3, 0, "Nightcap"), (second.seq, second.code, named.role!.account.userNickname));
        Assert.Equal((4, 3), (third.seq, next.adCompleteCount));
        Assert.Empty(Client.Others);
    }

    [Fact]
    public async Task AnUnknownSessionOrTokenMustLogInAgain()
    {
        var other = await RawClient.Enter(Server.Url, "owl");
        Client.Session = other.Session;
        await Client.Connect(isRestore: true);
        // Read is used directly because AnswerTo throws on code -5.
        Assert.Equal(-5, (await Client.Read())!.code);

        // Puts the role of Client before the rest of the owl's token, from its first dot on.
        var forged = new RawClient(Server.Url, Client.Role + other.Token[other.Token.IndexOf('.')..], Client.Role);
        await forged.Connect();
        Assert.Equal(-5, (await forged.Read())!.code);
        Assert.Equal(0, (await other.Ask(new Role_Ping())).Reply.code);
    }

    [Fact]
    public async Task ASecondLogInEndsTheFirst()
    {
        var second = await RawClient.Enter(Server.Url, "moth");
        var goodbye = await Client.Read();

        Assert.Equal(("_sys/fatal", "other login"), (goodbye!.cmd, goodbye.error));
        Assert.Equal(Client.Role, second.Role);
        Assert.Equal(0, (await second.Ask(new Role_Ping())).Reply.code);
    }

    [Fact]
    public async Task PlayersAreToldWhyTheyAreSentAway()
    {
        await Server.Server.DismissAll("stopped");
        Assert.Equal(("_sys/fatal", "stopped"), ((await Client.Read())! is var goodbye ? goodbye.cmd : "", goodbye.error));
        await Client.Connect();
        Assert.Equal(0, (await Client.Ask(new Role_Ping())).Reply.code);
    }

    [Fact]
    public async Task RequestsOutOfOrderChangeNothingUntilTheyComeInOrder()
    {
        await Client.Send(new Ad_AddAdCompleteCount(), 2);
        Assert.Equal("_sys/error", (await Client.Read())!.cmd);

        // Makes the next Ask request 1; its count of 1 shows that the early request 2 did not run.
        Client.Sent = 0;
        await Client.Connect(isRestore: true);
        Assert.Equal(1, (await Client.Ask(new Ad_AddAdCompleteCount())).Body.adCompleteCount);
        await Client.Send(new Ad_AddAdCompleteCount(), 1); // A replay
        Assert.Equal(2, (await Client.Ask(new Ad_AddAdCompleteCount())).Body.adCompleteCount);
    }

    [Fact]
    public async Task HeartbeatsAreAnswered()
    {
        await Client.Send([0]);
        // The bounds are evaluated after the read, so the upper one is later than the answer.
        Assert.InRange((await Client.Read())!.time, Server.Clock.Milliseconds - 20_000, Server.Clock.Milliseconds);
        await Client.Ask(new Role_Ping());
        await Client.Send(new Request { cmd = "_sys/ack", ack = 1 });
        Assert.Equal(("_sys/ack", 1, 0), ((await Client.Read())! is var reply ? reply.cmd : "", reply.ack, reply.seq));
    }

    /// <summary>
    /// Asks up to 1000 times with pauses of 5 ms, so it gives up after about five seconds plus the
    /// time the questions take.
    /// </summary>
    private static async Task Until(Func<Task<bool>> inTrue)
    {
        for (int i = 0; i < 1000; i++)
        {
            if (await inTrue()) return;
            await Task.Delay(TimeSpan.FromMilliseconds(5), TimeProvider.System);
        }
        Assert.Fail("It did not happen");
    }
}
