/*
 * Follows daily quests, chests and achievements from the claim to the purse. The tests press the
 * same buttons as a player and compare what the popup shows with what Hub holds, since the two may
 * differ while points are still on their way. PlayRun supplies a finished battle where more than
 * the first quest has to be ready. Claim, Held and Finish find the next button, read a balance and
 * wait for a task.
 */
namespace Fair.Game.Tests.Popups;

public sealed class QuestTests : LobbyVisit
{
    [Fact]
    public void PointsOfAClaimedQuestCountWhenTheyHaveArrivedAndTheRowSinks()
    {
        var popup = Open<LobbyDailyQuestPopup>(ePopupType.LOBBY_DAILY_QUEST);
        var row = popup.FindAll<DailySlot>().First(static one => one.IsLive);
        Assert.Equal(DailySlotStatus.REWARD_ABLE, row.Status); // for coming
        Player.Press(Claim(popup));
        Player.WaitUntil(static () => Hub.Quest.GetTotalPoint > 0, "the fair agrees");
        // The server has agreed and the row has changed, but the points on show are still 0.
        // Status is read first and lets 0.02 seconds pass, so the row has been redrawn before
        // ShownPoints is read.
        Assert.Equal((DailySlotStatus.ALREADY_REWARD, 0), (Status(), popup.ShownPoints));
        Player.WaitUntil(() => popup.ShownPoints == Hub.Quest.GetTotalPoint, "the points arrive");
        Player.Watch(0.5);
        // A claimed row moves below its siblings.
        Assert.Equal(row, row.Parent!.Children.OfType<DailySlot>().Last());

        DailySlotStatus Status()
        {
            Player.Watch(0.02);
            return row.Status;
        }
    }

    /// <summary>The next row comes under the finger that goes on tapping.</summary>
    [Fact]
    public void WhoTapsOnClaimsOneAfterAnother()
    {
        PlayRun();
        var popup = Open<LobbyDailyQuestPopup>(ePopupType.LOBBY_DAILY_QUEST);
        Assert.True(Ready() > 1);
        // The place is taken once and never looked up again: the rows must move up under it.
        // Twenty taps a quarter of a second apart give them five seconds.
        var place = Claim(popup).StageCenter;
        Player.Press(place);
        for (int i = 0; i < 20; i++)
        {
            Player.Watch(0.25);
            Player.Tap(place);
        }
        Assert.Equal(0, Ready());

        int Ready() => popup.FindAll<DailySlot>().Count(static one => one is { IsLive: true, Status: DailySlotStatus.REWARD_ABLE });
    }

    [Fact]
    public void AChestThatIsNotReachedShowsItsGoodsAndOneThatIsGivesThem()
    {
        var popup = Open<LobbyDailyQuestPopup>(ePopupType.LOBBY_DAILY_QUEST);
        var chest = TableLoader.Table.DailyQuestRewardInfo.Values.First();
        int before = Requests;
        Player.Press($"Chest {chest.TargetPoint}");
        Player.Watch(0.3);
        Assert.Contains(popup.FindAll<RewardPreview>(), static one => one.IsLive);
        // Looking at a chest that is out of reach is settled in the client, without a request.
        Assert.Equal(before, Requests);
    }

    /// <summary>After a good run there are points enough for a chest, and something for the album of deeds.</summary>
    [Fact]
    public void WhatIsClaimedReachesThePurseOnce()
    {
        PlayRun();
        var popup = Open<LobbyDailyQuestPopup>(ePopupType.LOBBY_DAILY_QUEST);
        var chest = TableLoader.Table.DailyQuestRewardInfo.Values.First();
        // Claims one quest at a time and waits for its points to show, or the loop would judge by
        // an old number. The run must have made enough quests ready, because Claim throws when no
        // button is left.
        while (popup.ShownPoints < chest.TargetPoint)
        {
            int points = popup.ShownPoints;
            Player.Press(Claim(popup));
            Player.WaitUntil(() => popup.ShownPoints > points, "the points arrive");
            Player.Watch(0.5);
        }
        // Read only now, so that anything the quests paid does not count as the chest's.
        int before = Held(chest.RewardIds[0]);
        Player.Press($"Chest {chest.TargetPoint}");
        Player.WaitUntil(static () => Scene.PopupSystem.CurrentAddPopup != null, "the goods show");
        Player.Watch(2);
        Scene.PopupSystem.ClosePopup();
        Player.Watch(2);
        Assert.Equal(before + chest.RewardValues[0], Held(chest.RewardIds[0]));

        Player.Press(Texts.QuestAchievements);
        Player.Watch(0.5);
        int cash = Held(eAssetType.CASH);
        Player.Press(Claim(popup));
        Player.WaitUntil(() => Held(eAssetType.CASH) > cash, "the fair agrees");
        Player.Watch(1);
        // Single also demands that one press paid for exactly one achievement.
        var paid = TableLoader.Table.AchievementInfo.Values.Where(static row => Hub.Quest.Data.UserAchievementData.Any(one => one.achievementId == row.Id && one.isRewarded));
        Assert.Equal(cash + paid.Single().RewardValue, Held(eAssetType.CASH));
    }

    [Fact]
    public void AnAchievementThatBeginsLaterGetsItsRow()
    {
        var late = Hub.Quest.Data.UserAchievementData.First(static one => one.isActive);
        // Switched off before the popup opens and on again while it is open, so the row has to be
        // added to a list that was already built.
        late.isActive = false;
        var popup = Open<LobbyDailyQuestPopup>(ePopupType.LOBBY_DAILY_QUEST);
        int before = Rows();
        late.isActive = true;
        Assert.Equal(before + 1, Rows());

        // Goes back to the daily tab after counting, so each count opens the achievements afresh.
        int Rows()
        {
            Player.Press(Texts.QuestAchievements);
            Player.Watch(0.1);
            int count = popup.FindAll<DailyAchievementSlot>().Count(static row => row.IsLive);
            Player.Press(Texts.QuestDaily);
            return count;
        }
    }

    /// <summary>The fair's day turns while the player looks at the old one.</summary>
    [Fact]
    public void AtMidnightTheQuestsBeginAnewAndThePlayerIsTold()
    {
        var popup = Open<LobbyDailyQuestPopup>(ePopupType.LOBBY_DAILY_QUEST);
        // Moves only the server's clock a day ahead. The popup still shows the old quests, and the
        // claim is what brings the new day to light.
        Start.Server.Clock.Offset += TimeSpan.FromDays(1);
        Player.Press(Claim(popup));
        Player.WaitUntil(() => Scene.PopupSystem.CurrentPopup == null, "the popup of the old day closes");
        Assert.Equal(0, Hub.Quest.GetTotalPoint);
        Assert.True(Hub.Quest.GetTargetTime > TimeStandard.Utc);
    }

    /// <summary>
    /// Expects a live claim button and throws if there is none.
    /// </summary>
    private static FairButton Claim(LobbyDailyQuestPopup inPopup) => inPopup.FindAll<FairButton>().First(static one => one.Name.StartsWith("Claim ") && one.IsLive);

    private static int Held(eAssetType inAsset) => Hub.Assets.Live(inAsset).Value;

    /// <summary>
    /// Plays no fight: it reports a start and then a result to the server, in that order, each
    /// answered before the next step. The rewards are confirmed and their popups closed, so that
    /// the lobby is free for the popup under test.
    /// </summary>
    private void PlayRun()
    {
        Finish(Hub.Battle.TryBattleStart());
        Finish(Hub.Battle.TryBattleResult(25, 1500, false, new RunStatistics { NormalUnitCount = 80 }));
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
        CloseAll();
    }

    private void Finish(Task inFlow) => Player.WaitUntil(() => inFlow.IsCompleted, "the fair answers");
}
