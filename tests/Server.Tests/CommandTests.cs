/*
 * Checks single commands of a player against a running server: the first login, nicknames, the
 * language of refusals, tutorials and the turn of the day. A test asks through the client and
 * looks at the code of the reply, where 0 means success, and at the role in the body. Refused
 * commands bring the role along too, so the tests can see that nothing has changed.
 */
using Fair.Protocol;
using Fair.ServerKit;

namespace Fair.Server.Tests;

public sealed class CommandTests : Guest
{
    [Fact]
    public async Task ANewPlayerHasAllEntriesThatTheGameWillUpdate()
    {
        var (reply, body) = await Client.Ask(new Role_Login { platform = "desktop" });

        Assert.Equal((0, 1, 1, 1), (reply.code, reply.seq, reply.resp, reply.ack));
        var role = body.role!;
        Assert.Equal(Client.Role, role.id);
        Assert.Equal((30, 500, 50, 10), (role.asset.stamina, role.asset.gold, role.asset.cash, role.asset.pickupToken));
        // The expected units are read from the server's own tables, so new rows need no change
        // here. Order counts: the spawnable ones up to grade 4 as the table lists them, then
        // 105203.
        var first = Server.Server.Game.Tables.UnitInfo.Values.Where(row => row is { isSpawnable: true, Grade: <= 4 }).Select(row => row.Id);
        Assert.Equal([.. first, 105203], role.unit.userUnitList.Select(unit => unit.unitId));
        Assert.All(role.unit.userUnitList, unit => Assert.Equal(1, unit.level));
        // Artifacts in use are there from the start at level 0, before the player has a single
        // copy.
        Assert.Equal(Server.Server.Game.Tables.ArtifactInfo.Values.Count(row => row.isUse), role.artifact.userArtifactList.Count);
        Assert.All(role.artifact.userArtifactList, artifact => Assert.Equal(0, artifact.level));
        // The name given at first keeps to the rule for chosen ones, 2 to 8 letters, digits or
        // underscores.
        Assert.Matches(@"^\w{2,8}$", role.account.userNickname);
        Assert.NotEmpty(role.monsterCollection.monsterCollectionList);
        Assert.Empty(role.unprocessedReward.unprocessedAssetReward);
    }

    /// <summary>
    /// Length is judged with 2001: 8 characters pass, 9 or 1 do not. 2002 refuses blanks and
    /// hyphens, while Hangul and the underscore are fine. 2004 is a name in use, and case makes no
    /// difference: OWLET collides with Owlet.
    /// </summary>
    [Theory]
    [InlineData("Nightcap", 0)]
    [InlineData("달토끼_7", 0)]
    [InlineData("x", 2001)]
    [InlineData("Nightcaps", 2001)]
    [InlineData("", 2001)]
    [InlineData("a b", 2002)]
    [InlineData("a-b", 2002)]
    [InlineData("OWLET", 2004)]
    public async Task NamesAreShortPlainAndOnesOwn(string name, int code)
    {
        using var owl = await RawClient.Enter(Server.Url, "owl");
        Assert.Equal(0, (await owl.Ask(new Role_ChangeNickName { targetNickName = "Owlet" })).Reply.code);
        string before = (await Client.Ask(new Role_RefreshUser())).Body.role!.account.userNickname;

        var (reply, body) = await Client.Ask(new Role_ChangeNickName { targetNickName = name });

        Assert.Equal(code, reply.code);
        Assert.Equal(code == 0 ? name : before, body.role!.account.userNickname);
        // Asking for the name one already bears has a code of its own, so it is not mistaken for a
        // name taken by somebody else.
        if (code == 0) Assert.Equal(2003, (await Client.Ask(new Role_ChangeNickName { targetNickName = name })).Reply.code);
    }

    [Fact]
    public async Task ANameGivenUpIsFree()
    {
        await Client.Ask(new Role_ChangeNickName { targetNickName = "Owlet" });
        await Client.Ask(new Role_ChangeNickName { targetNickName = "Nightcap" });
        using var owl = await RawClient.Enter(Server.Url, "owl");
        // This would be refused with 2004 if the first player's old name were still held for him.
        Assert.Equal(0, (await owl.Ask(new Role_ChangeNickName { targetNickName = "Owlet" })).Reply.code);
    }

    /// <summary>
    /// Languages without a text of their own, here zh-Hans and the empty one, fall back to English.
    /// </summary>
    [Theory]
    [InlineData("ko", "스태미나")]
    [InlineData("zh-tw", "體力")]
    [InlineData("zh-Hans", "stamina")]
    [InlineData("", "stamina")]
    public async Task ARefusalSpeaksThePlayersLanguage(string language, string word)
    {
        // The language is told on connecting, so the player has to connect anew.
        await Client.Connect(inLanguage: language);
        // The refusal is forced, since a new player has 30 stamina and would not run into it. The
        // 30 must still be there afterwards.
        Server.Refuse<Battle_StartBattle>(GameServerError.BATTLE_START_NOT_ENOUGH_STAMINA);
        var (reply, body) = await Client.Ask(new Battle_StartBattle());
        Assert.Equal(8004, reply.code);
        Assert.Contains(word, reply.error);
        Assert.Equal(30, body.role!.asset.stamina);
    }

    /// <summary>
    /// A missing text shows by its key coming back unchanged, so a new error code without an
    /// English text fails here.
    /// </summary>
    [Fact]
    public void EveryRefusalHasAText() => Assert.All(Enum.GetValues<GameServerError>(), code =>
        Assert.NotEqual(Refusal.TextOf(code), Server.Server.Game.Text(Refusal.TextOf(code), "en")));

    [Fact]
    public async Task ATutorialIsClearedOnce()
    {
        Assert.Equal([1], (await Client.Ask(new Tutorial_ConfirmTutorial { tutorialId = 1 })).Body.role!.tutorial.clearTutorialIds);
        var (reply, body) = await Client.Ask(new Tutorial_ConfirmTutorial { tutorialId = 1 });
        // The second attempt is refused, and the id is not entered twice.
        Assert.Equal((12001, 1), (reply.code, body.role!.tutorial.clearTutorialIds.Count));
    }

    [Fact]
    public async Task TheDayBeginsAtMidnightOfTheFair()
    {
        var clock = Server.Clock;
        // Puts the clock one minute before the next midnight, whatever the real time is.
        clock.Offset += TimeSpan.FromSeconds(clock.Tomorrow - clock.Seconds - 60);
        var (day, week) = (clock.Today, clock.ThisWeek);
        // Midnight of the fair is 16:00 UTC, eight hours ahead of it. That is why the start of the
        // week needs 8 hours added before its weekday is read.
        Assert.Equal(16, DateTimeOffset.FromUnixTimeSeconds(day).Hour);
        Assert.Equal(DayOfWeek.Monday, DateTimeOffset.FromUnixTimeSeconds(week).AddHours(8).DayOfWeek);
        clock.Offset += TimeSpan.FromMinutes(2);
        Assert.Equal(day + FairClock.DAY_SECONDS, clock.Today);
        // The upper bound is read after the reply has come, so the server's time cannot lie beyond
        // it. The 20 seconds allow for a slow reply.
        Assert.InRange((await Client.Ask(new Role_Ping())).Reply.time, clock.Milliseconds - 20_000, clock.Milliseconds);
    }
}
