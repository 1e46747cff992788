/*
 * Gives the tests a logged-in player and the steps they share: asking, being refused, getting
 * goods, playing a run and letting time pass. Requests made through Try, and so through Ask and
 * Refused, renew Role whenever the reply carries one, and Belongings turns that state into text
 * for comparison. Goods and runs go through the same protocol as a game would use, apart from the
 * mail that the server is told to send.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server.Tests;

/// <summary>A server with one player on it who can be made rich, play runs and let time pass.</summary>
public abstract class Visitor : Guest
{
    /// <summary>The player as the last answer left it.</summary>
    protected GDRole Role { get; set; } = null!;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await Ask(new Role_Login());
    }

    protected async Task<(int Code, TReply Body)> Try<TReply>(ReqBase<TReply> inRequest) where TReply : RespBase
    {
        var (reply, body) = await Client.Ask(inRequest);
        // Reply types differ in whether they have a role, so the field is looked up by name.
        // Without it, or with null in it, Role stays as it was and may be older than the server's
        // state.
        if (typeof(TReply).GetField("role")?.GetValue(body) is GDRole role) Role = role;
        return (reply.code, body);
    }

    protected async Task<TReply> Ask<TReply>(ReqBase<TReply> inRequest) where TReply : RespBase
    {
        var (code, body) = await Try(inRequest);
        Assert.True(code == 0, $"{inRequest.GetType().Name} is refused with {(GameServerError)code}");
        return body;
    }

    protected Task Refused<TReply>(GameServerError inCode, ReqBase<TReply> inRequest) where TReply : RespBase =>
        Refused((int)inCode, inRequest);

    /// <summary>Asks in vain: nothing the player has may change.</summary>
    protected async Task Refused<TReply>(int inCode, ReqBase<TReply> inRequest) where TReply : RespBase
    {
        string before = Belongings();
        Assert.Equal((GameServerError)inCode, (GameServerError)(await Try(inRequest)).Code);
        // A refusal need not bring a role, so the state is fetched anew; otherwise the comparison
        // could hold Role against itself.
        await Ask(new Role_RefreshUser());
        Assert.Equal(before, Belongings());
    }

    /// <summary>
    /// Covers assets, units, artifacts and both kinds of experience. Changes to the shop, quests or
    /// subscriptions do not show here.
    /// </summary>
    protected string Belongings() =>
        QevUtils.O2J(Role.asset) + QevUtils.O2J(Role.unit) + QevUtils.O2J(Role.artifact) + Role.battlePass.passExp + Role.account.userExp;

    protected Task GetAsset(eAssetType inAsset, int inAmount) => Get(eGoodsType.ASSET, (int)inAsset, inAmount);

    /// <summary>Goods come by mail.</summary>
    protected async Task Get(eGoodsType inGoods, int inId, int inAmount)
    {
        var gift = new UMailAttachment { type = $"{(int)inGoods}", id = $"{inId}", num = inAmount };
        await Server.Server.SendMail(new UMailUserMail { roleId = Client.Role, category = 7, attachments = [gift] });
        await Ask(new Mail_ClaimAllAttachment { category = 7 });
    }

    protected async Task<Battle_SetBattleResultR> Play(
        int inWave, eBattleMode inMode = eBattleMode.NORMAL, Action<Battle_SetBattleResult>? inChange = null)
    {
        // Pays for the start below, so a run leaves the stamina as it was.
        await GetAsset(eAssetType.STAMINA, 5);
        await Ask(new Battle_StartBattle { battleMode = (int)inMode, useStaminaLevel = 1 });
        var result = new Battle_SetBattleResult { battleMode = (int)inMode, clearWave = inWave, playTime = 30 * inWave, costRatio = 1 };
        // Runs last, so a test can override any value or keep the object for later.
        inChange?.Invoke(result);
        return await Ask(result);
    }

    protected void Pass(int inDays = 0, int inHours = 0, int inMinutes = 0) =>
        Server.Clock.Offset += new TimeSpan(inDays, inHours, inMinutes, 0);

    protected override void BeforeEntering()
    {
        // Nine and a half days after the start of this week is Wednesday noon of the next. It lies
        // ahead on whatever day the test runs, and far enough from midnight and the turn of the
        // week that neither falls into a test by chance.
        long wednesdayNoon = Server.Clock.ThisWeek + 9 * FairClock.DAY_SECONDS + FairClock.DAY_SECONDS / 2;
        Server.Clock.Offset += TimeSpan.FromSeconds(wednesdayNoon - Server.Clock.Seconds);
    }
}
