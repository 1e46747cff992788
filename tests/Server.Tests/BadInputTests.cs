/*
 * Sends broken frames, senseless requests, bad web calls and false tokens to a running server. The
 * tests that could do damage take the player's role as text with Role before the attempt and hand
 * it to StillFine afterwards, which compares it and lets a newcomer in. The base class adds a
 * check at the end: the server must have noted no trouble, so bad input has to be answered as an
 * ordinary refusal and not surface as an internal error.
 */
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using Fair.Protocol;
using Fair.ServerKit;

namespace Fair.Server.Tests;

/// <summary>Whatever a stranger sends: the server answers with an error or hangs up, stays up, and changes nothing.</summary>
public sealed class BadInputTests : Guest
{
    /// <summary>
    /// Wraps the payloads below, so that it is the content that is wrong and not the wrapping.
    /// </summary>
    private static readonly IEncryptor scrambler = Encryptor.GetEncryptor(Encryptor.Encoding.X);

    [Fact]
    public async Task HostileFramesEndTheirConnectionOnly()
    {
        string before = await Role();
        // The first frame and the one of 100,000 equal bytes go out unwrapped. The last two are
        // well-formed data of the wrong shape: a number where a command name belongs, and an array
        // in place of a document.
        byte[][] frames =
        [
            [1, 2, 3, 4, 5, 6],
            scrambler.Encrypt([]),
            scrambler.Encrypt([9, 255, 255, 255, 127]),
            [.. Enumerable.Repeat((byte)'p', 100_000)],
            scrambler.Encrypt(QevUtils.Q2D(new QevDocument { { "seq", "one" }, { "cmd", 5 }, { "body", "text" } })),
            scrambler.Encrypt(QevUtils.Q2D(new QevArray())),
        ];
        foreach (byte[] frame in frames)
        {
            // A new connection for each frame, since the one before may have been closed by the
            // server.
            using var stranger = await RawClient.Enter(Server.Url, "stranger");
            try
            {
                await stranger.Send(frame);
                // If the server kept the connection, this gives it something to answer, so the
                // read below does not wait for nothing. If it hung up, the exception is just as
                // welcome.
                await stranger.Send(new Request { seq = 1, cmd = "role_ping" });
                await stranger.Read();
            }
            catch (WebSocketException)
            {
                // Sent away
            }
        }
        await StillFine(before);
    }

    [Fact]
    public async Task BadRequestsAreRefusedInTheirTurn()
    {
        string before = await Role();
        (string Name, byte[]? Body)[] requests =
        [
            ("", null), ("no_such", null), ("../../etc", null), (new string('x', 10_000), null),
            ("role_changenickname", [9, 200]), ("role_changenickname", null),
            ("mail_claimattachment", QevUtils.O2D(new Mail_ClaimAttachment { mailId = -1 })),
            ("tutorial_confirmtutorial", QevUtils.O2D(new Tutorial_ConfirmTutorial { tutorialId = int.MaxValue })),
        ];
        foreach (var (name, body) in requests)
        {
            // All requests share one connection and are numbered by hand. A refusal uses up its
            // number like a success, or the next request and the check at the end would be out of
            // step.
            await Client.Send(new Request { seq = ++Client.Sent, cmd = name, body = body });
            var reply = await Client.Read();
            Assert.True(reply is { code: > 0, error.Length: > 0, body.Length: > 0 }, $"{name}: {reply!.code}");
        }
        await StillFine(before);
    }

    [Fact]
    public async Task WhoDoesNotSayWhoConnectsIsTurnedAway()
    {
        // Without this option the socket keeps no status code, and the check below would have
        // nothing to look at.
        using var socket = new ClientWebSocket { Options = { CollectHttpResponseDetails = true } };
        // Only the scheme is exchanged, from http to ws. The parameter is a lone opening brace, so
        // it is no complete JSON.
        var address = new Uri($"ws{Server.Url["http".Length..]}/agent?p=%7B");
        await Assert.ThrowsAsync<WebSocketException>(() => socket.ConnectAsync(address, default));
        Assert.Equal(HttpStatusCode.BadRequest, socket.HttpStatusCode);
    }

    /// <summary>
    /// The last row is the address from the test above, but as a plain GET without a handshake:
    /// there it was a bad request, here it is not found.
    /// </summary>
    [Theory]
    [InlineData("GET", "/", "", HttpStatusCode.NotFound)]
    [InlineData("POST", "/login/authuser", "nonsense", HttpStatusCode.BadRequest)]
    [InlineData("POST", "/login/authuser", "px", HttpStatusCode.BadRequest)]
    [InlineData("GET", "/agent?p=%7B", "", HttpStatusCode.NotFound)]
    public async Task BadCallsAreTurnedAway(string method, string path, string body, HttpStatusCode expected)
    {
        using var http = new HttpClient();
        using var message = new HttpRequestMessage(new HttpMethod(method), Server.Url + path) { Content = new StringContent(body) };
        message.Headers.Add("Ux3-Encoding", "x");
        using var response = await http.SendAsync(message);
        Assert.Equal(expected, response.StatusCode);
    }

    /// <summary>
    /// The second host begins with the loopback address but is another name, so comparing the
    /// beginning is not enough. An Origin is refused even if it names the loopback address.
    /// </summary>
    [Theory]
    [InlineData("Host", "fair.example")]
    [InlineData("Host", "127.0.0.1.example:80")]
    [InlineData("Origin", "http://127.0.0.1")]
    public async Task WebPagesAreKeptOut(string header, string value)
    {
        using var http = new HttpClient();
        foreach (var (path, expected) in ((string, HttpStatusCode)[])[("/fennmire/version.json", HttpStatusCode.OK), ("/agent?p={}", HttpStatusCode.NotFound)])
        {
            // The same call without the header comes first, to show that the refusal below is due
            // to the header alone. The second path turns from not found to forbidden, so the
            // header is looked at before the path.
            Assert.Equal(expected, (await http.GetAsync(new Uri(Server.Url + path))).StatusCode);
            using var message = new HttpRequestMessage(HttpMethod.Get, Server.Url + path) { Headers = { { header, value } } };
            Assert.Equal(HttpStatusCode.Forbidden, (await http.SendAsync(message)).StatusCode);
        }
    }

    [Fact]
    public async Task LogInsAndTokensThatAreNoneOpenNothing()
    {
        foreach (string? info in (string?[])[null, "", "{}", "{", "[]", """{"id":""}"""])
            Assert.True((await RawClient.Post(Server.Url, new Login_AuthUser { info = info })).code > 0, info);
        foreach (string token in (string[])["", ".", Client.Role.ToString(), $"{Client.Role}.", $"{Client.Role}.{new string('0', 64)}"])
        {
            // A command without a login gets a negative code and no body, unlike the positive
            // codes of refused logins. It is asked again in each round, so a failed login must not
            // have opened anything.
            Assert.True((await RawClient.Post(Server.Url, new Role_RefreshUser())) is { code: < 0, body: null });
            Assert.True((await RawClient.Post(Server.Url, new Login_SAuth { token = token, roleId = Client.Role })).code > 0);
        }
        // The real token for the same role is accepted, so the refusals above were about the
        // tokens and not about the way of asking.
        Assert.Equal(0, (await RawClient.Post(Server.Url, new Login_SAuth { token = Client.Token, roleId = Client.Role })).code);
    }

    [Fact]
    public async Task AHundredWhoNeverSpeakAreInNobodysWay()
    {
        string before = await Role();
        // The list is needed: a lazy query would make new clients when it is gone through again
        // for disposal.
        var silent = Enumerable.Range(0, 100).Select(_ => new TcpClient()).ToList();
        await Task.WhenAll(silent.Select(one => one.ConnectAsync(IPAddress.Loopback, new Uri(Server.Url).Port)));
        await StillFine(before);
        // They may be closed only now, since the server had to serve others while all hundred were
        // open.
        foreach (var one in silent) one.Dispose();
    }

    /// <summary>
    /// The whole role as JSON, so a change in any serialized entry shows up in the comparison.
    /// </summary>
    private async Task<string> Role() => QevUtils.O2J((await Client.Ask(new Role_RefreshUser())).Body.role);

    /// <summary>
    /// The old player has to be served on his existing connection, and a new one must still be able
    /// to connect and log in.
    /// </summary>
    private async Task StillFine(string inBefore)
    {
        Assert.Equal(inBefore, await Role());
        using var next = await RawClient.Enter(Server.Url, "next");
        Assert.Equal(0, (await next.Ask(new Role_Login())).Reply.code);
    }
}
