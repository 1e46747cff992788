/*
 * Checks which way a service call takes, the connection or http, and that the table of commands
 * agrees with the services. The services are built over a sender that only notes what it is given
 * and answers at once, so a call ends without a server or a passing frame. The test then compares
 * the note with the way, the command and the options asked for.
 */
namespace Fair.Game.Tests.Online;

public sealed class CommandTests
{
    public CommandTests() => _ = new Stage();

    private static readonly Dictionary<string, string> headers = new() { ["From"] = "here" };

    /// <summary>
    /// A null leaves the choice to the command: the login then goes by http and the shop by the
    /// connection. A true or false overrules that, except that the shop's false names the way it
    /// takes anyway.
    /// </summary>
    [Theory]
    [InlineData("login_authuser", null, "http")]
    [InlineData("login_authuser", false, "connection")]
    [InlineData("shop_checkdaily", null, "connection")]
    [InlineData("shop_checkdaily", false, "connection")]
    [InlineData("shop_checkdaily", true, "http")]
    public void ACommandTakesItsUsualWayUnlessToldOtherwise(string inCommand, bool? inHttp, string inWay)
    {
        var sender = new Notes();
        var commands = new Isolate(sender);
        var option = new CmdOption { useHttp = inHttp, httpTimeout = 7000, httpHeaders = headers };
        var call = inCommand == "login_authuser"
            ? commands.LoginService.AuthUser(new Login_AuthUser(), option) as Task
            : commands.ShopService.CheckDaily(new Shop_CheckDaily(), option);
        Assert.True(call.IsCompletedSuccessfully);
        var (way, msg) = Assert.Single(sender.Sent);
        Assert.Equal((inWay, inCommand), (way, msg.cmd));
        if (inHttp == true) Assert.Equal((7000, headers), (msg.timeout, msg.headers));
        // The option carries 7000 and the headers in each row, but a message for the connection
        // must have dropped both.
        if (way == "connection") Assert.Equal((0, null), (msg.timeout, msg.headers));
    }

    [Fact]
    public void EveryCommandHasItsService() => Assert.All(CommandTable.All, static command =>
    {
        // Services are found by name, so a missing property or method turns into null along the
        // chain and fails the comparison for that command.
        object? service = typeof(Services).GetProperty($"{command.Module}Service")?.GetValue(null);
        Assert.Equal(command.Request, service?.GetType().GetMethod(command.Action)?.GetParameters()[0].ParameterType);
    });

    private sealed class Notes : ISender
    {
        public List<(string Way, SendMsg Msg)> Sent { get; } = [];

        public Task<bool> Connect(ConnectOptions options) => Task.FromResult(true);

        public void Send(SendMsg sendMsg) => Sent.Add(("one way", sendMsg));

        public Task<ReceiveMsg> SendAsync(SendMsg sendMsg) => Note("connection", sendMsg);

        public Task<ReceiveMsg> SendHttpAsync(SendMsg sendMsg) => Note("http", sendMsg);

        private Task<ReceiveMsg> Note(string inWay, SendMsg inMsg)
        {
            Sent.Add((inWay, inMsg));
            return Task.FromResult(new ReceiveMsg());
        }
    }
}
