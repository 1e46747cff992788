/*
 * Checks the records that hold a player's state, with neither server nor stage: the values they
 * start with, the small rules they apply themselves, and their way to and from JSON. The records
 * are built by hand and asked directly, so a failure points at the record and not at a service.
 * The event tests belong together: rows read by DbRotateEvent and role data converted by QevUtils
 * must both end in a usable UserLuckyRunData.
 */
using System.Text.Json;

namespace Fair.Game.Tests.Player;

public sealed class RecordTests
{
    private static readonly DateTime friday = new(2024, 3, 1, 17, 30, 0, DateTimeKind.Utc);

    [Fact]
    public void NewRecordsBeginWithTheRightDay()
    {
        Assert.Equal(new DateTime(2024, 3, 2), new DbRanking(friday).conquerorRanking.lastConquerorRankDate);
        // As DateTime ticks this is midnight of 15 March 2024, 14 days after the midnight with
        // which friday began.
        Assert.Equal(638460576000000000, new DbBattlePass(friday).updateTimeTicks);
        Assert.Equal((true, false), (new DbBattle().normalData.isContentsOpen, new DbBattle().hardData.isContentsOpen));
    }

    /// <summary>
    /// The end, 10 here, still belongs to the offer: at 10 it can be bought, at 11 no longer. An
    /// earlier purchase does not close it, only the count does: bought with 1 left is allowed,
    /// bought with 0 left is refused.
    /// </summary>
    [Theory]
    [InlineData(true, false, 1, 10, true)]
    [InlineData(true, false, 1, 11, false)]
    [InlineData(false, false, 1, 10, false)]
    [InlineData(true, true, 0, 10, false)]
    [InlineData(true, true, 1, 10, true)]
    public void AnOfferCanBeBoughtWhileItShowsAndRuns(bool shows, bool bought, int left, long now, bool able) =>
        Assert.Equal(able, new UserTriggerData("P", 10) { isShowing = shows, isPurchased = bought, ablePurchaseCount = left }.IsAbleToBuy(now));

    /// <summary>
    /// The first level adds 5, further ones 1 each: 30 at level 0, 30 + 5 = 35 at level 1, 30 + 5 +
    /// 2 * 1 = 37 at level 3.
    /// </summary>
    [Theory]
    [InlineData(0, 30)]
    [InlineData(1, 35)]
    [InlineData(3, 37)]
    public void TheArtifactRaisesTheMostStamina(int level, int stamina) => Assert.Equal(stamina, AssetUtil.GetMaxStamina(30, 5, 1, level));

    [Fact]
    public void KillsAreCountedUpToTheWidestNumber()
    {
        var collection = new DbMonsterCollection();
        Assert.True(collection.UpdateCollection(new Dictionary<int, int> { [101] = 7 }));
        // 7 + int.MaxValue would overflow, so the count stops at int.MaxValue. The call after it
        // changes nothing and therefore returns false.
        Assert.True(collection.UpdateCollection(new Dictionary<int, int> { [101] = int.MaxValue }));
        Assert.False(collection.UpdateCollection(new Dictionary<int, int> { [101] = 5 }));
        var met = Assert.Single(collection.monsterCollectionList);
        Assert.Equal((101, int.MaxValue, true, false), (met.id, met.killCount, met.discoverList[0], met.discoverList[1]));
    }

    [Fact]
    public void ChangesAddUpButAnOfferKeepsItsFirstEnd()
    {
        var changes = new ChangeContainer();
        // A count of zero leaves no trace; not even the collection is created.
        changes.AddUnit(1001, 0);
        Assert.Null(changes.changedUnits);
        changes.AddAsset(eAssetType.GOLD, 100);
        changes.AddAsset(eAssetType.GOLD, -30);
        changes.AddTrigger(eTriggerType.TAVORA_1, 5);
        changes.AddTrigger(eTriggerType.TAVORA_1, 9);
        Assert.Equal((70, 5), (changes.changedAssets![eAssetType.GOLD], changes.changedTrigger![eTriggerType.TAVORA_1]));
    }

    [Fact]
    public void EventsAreRebuiltFromTheirJson()
    {
        // Broken JSON under NONE must not be parsed at all, an unknown type is passed over, and of
        // two rows of one type the first counts. The unknown member "new" does no harm.
        var events = new DbRotateEvent
        {
            serializedData =
            [
                new(eRotateOutGameType.NONE, "{"),
                new(eRotateOutGameType.LUCKY_RUN, """{"allUserData":[{"AIType":2},{"AIType":1,"NickName":"one"},{"AIType":1}],"targetTime":1700000000000,"new":5}"""),
                new(eRotateOutGameType.LUCKY_RUN, "{}"),
                new(eRotateOutGameType.SPIN_WHEEL, """{"spinPoint":3,"targetTime":"2023-11-14T22:13:20Z"}"""),
                new((eRotateOutGameType)3, "{}"),
            ],
        };
        events.Deserialize();
        Assert.Equal([eRotateOutGameType.LUCKY_RUN, eRotateOutGameType.SPIN_WHEEL], events.rotateEventData.Keys);
        // The player is the first entry with AIType 1, so "one" is found behind the AIType 2 and
        // before the nameless second. A rank that the JSON leaves out is -1, not 0.
        var race = (UserLuckyRunData)events.rotateEventData[eRotateOutGameType.LUCKY_RUN];
        Assert.Equal(("one", -1), (race.MyData!.NickName, race.MyData.ConfirmRank));
        Assert.Equal(new DateTime(2023, 11, 14, 22, 13, 20), race.targetTime);
        // A time may come as Unix milliseconds or as ISO text; both rows name the same moment.
        Assert.Equal(race.targetTime, events.rotateEventData[eRotateOutGameType.SPIN_WHEEL].targetTime);

        events.serializedData = [new(eRotateOutGameType.SPIN_WHEEL, """{"targetTime":true}""")];
        Assert.Contains("Unexpected token type: True", Assert.Throws<JsonException>(events.Deserialize).Message);
    }

    [Fact]
    public void EventsAreWrittenInTheOrderOfTheirMembers()
    {
        // The fraction loses its trailing zeros, and only the time of kind Utc gets a Z. Members
        // of the race come before those it shares with the wheel, and letters such as 달 are not
        // escaped.
        var race = new UserLuckyRunData { allUserData = [new() { NickName = "달" }], lastUpdatedTime = friday.AddMilliseconds(250), targetTime = new(2024, 3, 2) };
        Assert.Equal(
            """{"allUserData":[{"TableId":0,"NickName":"달","Wave":0,"ConfirmRank":-1,"IsRewarded":false,"LimitWave":0,"AIType":0,"Level":0}]"""
            + ""","lastUpdatedTime":"2024-03-01T17:30:00.25Z","targetTime":"2024-03-02T00:00:00","isNew":false,"outGameType":1}""",
            race.GetSerializeData());
        var events = new DbRotateEvent();
        events.Reset(new() { spinPoint = 2 });
        Assert.Equal(
            """{"spinPoint":2,"gaugePoint":0,"lastRewardedId":0,"targetTime":"0001-01-01T00:00:00","isNew":false,"outGameType":2}""",
            Assert.Single(events.serializedData).rawData);
    }

    [Fact]
    public void ARaceIsFilledFromTheRole()
    {
        var sent = new GDUserLuckyRunData { outGameType = 1, targetTime = 1700000000000, allUserData = [new() { aIType = 1, wave = 12, confirmRank = -1 }] };
        var race = new UserLuckyRunData();
        // The role's names begin in lower case and its time is a number, yet wave must arrive in
        // Wave and the milliseconds in a DateTime.
        QevUtils.Q2O(QevUtils.D2Q(QevUtils.O2D(sent)), ref race);
        Assert.Equal((12, new DateTime(2023, 11, 14, 22, 13, 20)), (race!.MyData!.Wave, race.targetTime));
    }
}
