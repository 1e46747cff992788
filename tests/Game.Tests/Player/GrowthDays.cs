/*
 * Checks how units and artifacts are bought, drawn and raised, and what becomes of surplus copies.
 * Each test first gives the player the means, then acts through the game's services or its Hub,
 * and lets days.AssertInStep compare game and server. Draw, Buy and LevelUp wrap single requests
 * together with the reply that is expected.
 */
namespace Fair.Game.Tests.Player;

public sealed class GrowthDays : IDisposable
{
    private const int RACCOON = 101005, HAMSTER = 105201;

    private readonly PlayerDays days = new();

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    public void Dispose() => days.Dispose();

    [Fact]
    public void UnitsGrowByCopiesAndMythUnitsByStones()
    {
        // Plenty of everything, so that no purchase or raise below fails for want of means.
        days.Give(eAssetType.GOLD, 100_000);
        days.Give(eAssetType.CASH, 10_000);
        days.Give(eAssetType.MYTH_STONE, 5_000);
        days.Give(2, RACCOON, 60);
        int level = Hub.Unit.GetUserUnit(RACCOON)!.Level;
        LevelUp(RACCOON);
        LevelUp(RACCOON);
        Assert.Equal(level + 2, Hub.Unit.GetUserUnit(RACCOON)!.Level);
        days.AssertInStep();

        Buy(HAMSTER);
        Hub.Unit.CheckAllRedDot();
        Assert.True(Hub.Unit.TryGetReactiveRedDot(HAMSTER, out var dot));
        // The same dot is read again after CheckUpdatedUnit, so looking at the unit has to change
        // this value in place, from 3 to 2.
        Assert.Equal(3, dot.Value);
        days.AssertInStep();
        days.Do(() => Hub.Unit.CheckUpdatedUnit(HAMSTER));
        Assert.Equal(2, dot.Value);
        LevelUp(HAMSTER);
        // Only the first was raised here, yet the other two must stand at level 2 as well.
        Assert.Equal([2, 2, 2], ((int[])[HAMSTER, 101101, 102101]).Select(static id => Hub.Unit.GetUserUnit(id)!.Level));
        days.AssertInStep();

        days.Do(() => Hub.Trigger.ActivateTriggerProduct(eTriggerType.LEVEL_3_ARRIVAL, inNeedRefresh: true));
        Assert.True(Hub.Trigger.IsBuyAbleTrigger(eTriggerType.LEVEL_3_ARRIVAL) && Hub.Trigger.HasTriggerProperty.Value && Hub.Trigger.TriggerRedDot);
        days.AssertInStep();
    }

    /// <summary>The first copy is the friend himself.</summary>
    [Fact]
    public void AMythIsGreetedAsNewOnceAndItsCopiesBecomeStones()
    {
        const int WORTH = 30;
        int stones = Hub.Assets.Data.AssetData.MythUpItem;
        // Of the first 10 copies one becomes the friend and 9 are exchanged, for 9 * 30 = 270
        // stones. He is there already when 2 more come, so both are exchanged, for 60.
        foreach (var (copies, exchanged, greeting) in ((int, int, string)[])
            [(10, 9, Texts.LobbyMythCopies(9, 9 * WORTH)), (2, 2, Texts.LobbyMythExchanged(2 * WORTH))])
        {
            // Emptied each time, so that Single counts the messages of this gift alone.
            days.Shown.Clear();
            days.Give(2, HAMSTER, copies);
            Assert.Single(days.Shown, greeting);
            Assert.Single(days.Shown, $"{exchanged * WORTH}");
            // The sum is carried on inside the assertion: 270 above the start after the first
            // gift, 330 after the second.
            Assert.Equal(stones += exchanged * WORTH, Hub.Assets.Data.AssetData.MythUpItem);
            days.AssertInStep();
        }
    }

    [Fact]
    public void ArtifactsGrowByCopiesAndGoldThatComesBackWhenTheServerSaysNo()
    {
        int artifact = TableLoader.Table.ArtifactInfo.GetUsableArtifacts()[0].Id;
        // Refused, as the player does not have the artifact yet.
        Assert.False(days.Do(() => Hub.Artifact.LevelUpArtifact(artifact)));
        days.Give(4, artifact, 500);
        days.Give(eAssetType.GOLD, 100_000);
        days.AssertInStep();
        Assert.True(Hub.Artifact.GetUserArtifact(artifact)!.IsNew);
        Hub.Artifact.CheckUpdatedArtifact(artifact);
        Assert.True(days.Do(() => Hub.Artifact.LevelUpArtifact(artifact)));
        Assert.Equal((2, false), (Hub.Artifact.GetUserArtifact(artifact)!.Level, Hub.Artifact.GetUserArtifact(artifact)!.IsNew)); // the server hears of it later
        // Has to come before the comparison, because until now only the game knows that the
        // artifact was looked at.
        Hub.Artifact.UpdateRedDotToServer();
        days.AssertInStep();

        int gold = Hub.Assets.Data.AssetData.Gold;
        // Makes the server refuse this request, though copies and gold are there; the gold noted
        // above must be back afterwards.
        days.Refused = "artifact_levelupartifactreq";
        Assert.False(days.Do(() => Hub.Artifact.LevelUpArtifact(artifact)));
        Assert.True(days.Player.Sees(Texts.OnlineRefused));
        Assert.Equal(gold, Hub.Assets.Data.AssetData.Gold);
        days.AssertInStep();
    }

    [Fact]
    public void ArtifactsAreDrawnForAVideoEveryFourHoursAndForKeys()
    {
        days.Give(eAssetType.ARTIFACT_TOKEN, 500);
        Draw(isAds: true, isExpected: true);
        // The second video comes too soon and is refused, while the ten draws for keys need no
        // wait. After 4.01 hours, just past the four, a video counts again.
        Draw(isAds: true, isExpected: false);
        for (int i = 0; i < 10; i++) Draw(isAds: false, isExpected: true);
        Assert.True(Hub.Artifact.HasAnyArtifact());
        days.Pass(4.01);
        Draw(isAds: true, isExpected: true);
    }

    [Fact]
    public void ARecruitBringsWhatItsBoardsShow()
    {
        days.Give(eAssetType.PICKUP_TOKEN, 500);
        var answer = days.Do(() => PickUpService.PickUpAssets(new PickUp_PickUpAssets { pickUpCount = 10 })).GetData()!;
        var boards = ContentsPartSystem.ConvertToPickUpResults(answer.resultsList);
        Assert.InRange(boards.Count, 1, 5);
        // Hits and misses together fill a board, so each must hold exactly 10, however many boards
        // the ten recruits bring.
        Assert.All(boards, static board => Assert.Equal(10, board.successResult.Count + board.failResult.Count));
        days.AssertInStep();
    }

    private void Draw(bool isAds, bool isExpected)
    {
        var reply = days.Do(() => ArtifactService.AddArtifact(new Artifact_AddArtifact { isAds = isAds }));
        Assert.Equal(isExpected, reply.code == 0);
        // A refusal ends here, without a comparison.
        if (!isExpected) return;
        days.AssertInStep();
    }

    private void Buy(int inUnit)
    {
        var reply = days.Do(() => UnitService.AddUnit(new Unit_AddUnit { targetUnitId = inUnit }));
        Assert.Equal(0, reply.code);
    }

    private void LevelUp(int inUnit)
    {
        var reply = days.Do(() => UnitService.LevelUpUnit(new Unit_LevelUpUnit { targetUnitId = inUnit }));
        // The error is compared along with the code, so a failed raise shows the server's reason.
        Assert.Equal((0, ""), (reply.code, reply.error));
    }
}
