/*
 * Drives the monster collection through the simulated player and checks claims, the order of
 * photos, a refused discovery and an unknown id. The tests prepare progress with what RoomTests
 * provides, enter the screen, press photos by name and compare the result with values taken
 * beforehand.
 */
namespace Fair.Game.Tests.Lobby;

public sealed class AlbumTests : RoomTests
{
    private const int SOOT = 201001;

    private static int Keys => Purse.ArtifactToken;

    [Fact]
    public void ANewFacePaysOnceAndThenForEachLevel()
    {
        var goals = MonsterProgress.GoalsOf(SOOT)!;
        while (MonsterProgress.Of(SOOT).Kills < goals.ProgressExp[0]) Days.Play(10);
        Enter(eSceneTaskType.LOBBY_MONSTER_COLLECTION);
        // Counted before the claims, so the sums below hold only what they add: DiscoverValue
        // first, then GoodsValues[0] on top.
        int keys = Keys;
        Press($"Monster {SOOT}");
        Press(Texts.CommonClaim); // of the popup that shows it
        Assert.Equal(keys + goals.DiscoverValue, Keys);
        Assert.True(Hub.RedDots.CollectionOf([new HashSet<int> { SOOT }]));

        Press($"Monster {SOOT}");
        Press(Texts.CommonClaim);
        Press(Texts.CommonClaim);
        Player.Press("Close");
        Player.Press(eKey.Escape);
        Player.Watch(0.2);
        Assert.True(Player.Sees(Texts.LobbyMonstersBeaten), "the level is seen to rise");
        Player.Watch(1.5);
        Assert.Equal((1, keys + goals.DiscoverValue + goals.GoodsValues[0]), (MonsterProgress.Of(SOOT).Level, Keys));
        Press("Close");
        Assert.False(Player.Sees(Texts.LobbyMonstersBeaten));
        Days.AssertInStep();
    }

    [Fact]
    public void TheNextPresentComesInSightByItself()
    {
        Days.Play(30);
        Enter(eSceneTaskType.LOBBY_MONSTER_COLLECTION);
        var album = ((Node)ScenebaseSystem.CurrentScene!).FindAll<LobbyUIMonsterCollection>().Single();
        int taken = 0;
        while (album.FindAll<MonsterItemView>().FirstOrDefault(static photo => MonsterProgress.Of(photo.Monster.Id).IsNew) is { } next)
        {
            // The test never scrolls, so the album itself must have brought the next photo between
            // 500 and 1700 on the stage.
            Assert.InRange(next.StageCenter.Y, 500, 1700);
            Player.Press(next);
            Player.WaitFor(Texts.CommonRewards);
            Player.Press(Texts.CommonClaim);
            Player.Watch(0.4);
            taken++;
        }
        // With twelve or fewer the loop could pass without the album ever moving.
        Assert.True(taken > 12, $"{taken} fit on the first page anyway");
    }

    [Fact]
    public void WhatTheServerRefusesIsNotThere()
    {
        Hub.MonsterCollection.ConfirmDiscover(new Dictionary<int, int> { [SOOT] = 1 }); // the server has seen no such thing
        Enter(eSceneTaskType.LOBBY_MONSTER_COLLECTION);
        Press($"Monster {SOOT}");
        // The button stays busy until the answer is in; checking IsMet earlier could still find
        // the client's own entry.
        Player.WaitUntil(() => !((Button)Player.Find($"Monster {SOOT}")).IsBusy, "the server answers");
        Assert.False(MonsterProgress.Of(SOOT).IsMet);
        Press("Monster 201002");
        Player.WaitFor(Texts.NotMetYet);
    }

    [Fact]
    public void APageAboutNobodyClosesAndSaysSo()
    {
        List<string> told = [];
        Enter(eSceneTaskType.LOBBY_MONSTER_COLLECTION);
        Log.Sink = told.Add;
        var page = ScenebaseSystem.CurrentScene!.Show(new ShowMonster(7));
        Player.WaitUntil(() => page.IsCompleted, "it has closed");
        Assert.Contains(told, static line => line.Contains('7'));
    }

    /// <summary>
    /// The cases pin the rounding: 1/8 is 12.5 and gives 12, 3/8 is 37.5 and gives 38, 5/8 is 62.5
    /// and gives 62, so halves go to the even number. 0 of 0 gives 0 instead of failing.
    /// </summary>
    [Theory]
    [InlineData(1, 8, 12)]
    [InlineData(3, 8, 38)]
    [InlineData(5, 8, 62)]
    [InlineData(0, 0, 0)]
    public void TheShareIsAWholeNumber(int inMet, int inAll, int inPercent) => Assert.Equal(inPercent, MonsterProgress.Percent(inMet, inAll));
}
