/*
 * Exercises the artifact room through the simulated player: drawing from the chest, repeated
 * copies, spare ones, raising an artifact, several rewards in a row, and the odds. Purse, Hub,
 * Days and Player come from RoomTests. The room tests act by button names and check both what is
 * seen and what the progress data says; the odds are computed without entering the room.
 */
namespace Fair.Game.Tests.Lobby;

public sealed class ArtifactRoomTests : RoomTests
{
    private const int MEDAL = 101, FIRST_RARE = 201;

    private static int Price => GameControl.LocalSheet.Pickup.ArtifactTokenCost;

    [Fact]
    public void TheChestShowsWhatItHeldBeforeItCanBeLeftAndThenTheShelvesShowIt()
    {
        // Tops the purse up to exactly one price, so a single draw must leave zero tokens.
        Days.Give(eAssetType.ARTIFACT_TOKEN, Price - Purse.ArtifactToken);
        Enter(eSceneTaskType.LOBBY_ARTIFACT);
        int owned = Owned();
        Press("Draw");
        Player.Press(eKey.Escape);
        Player.Watch(1);
        // Fails only when both hold: the tap prompt is visible and the number owned has not
        // changed. The prompt may therefore appear only once the drawn artifact is owned.
        Assert.False(Player.Sees(Texts.CommonTapOn) && Owned() == owned);
        Player.WaitFor(Texts.LobbyArtifactNew);
        Player.Watch(1.2);
        Press("Stage");
        Player.WaitUntil(() => !Player.Sees("Stage"), "the curtain has closed");
        Assert.Equal((0, owned + 1), (Purse.ArtifactToken, Owned()));
        Days.AssertInStep();

        Press("Draw");
        Player.WaitFor(Texts.NotEnoughYet);
        // Only the client gains these tokens, so the draw is tried, but the server's count
        // replaces them: the purse drops to 0 and no artifact is added.
        Hub.Assets.AddArtifactToken(Price, isUpdate: true); // more than the server knows of
        Press("Draw");
        Player.WaitUntil(() => Purse.ArtifactToken == 0, "the server has said how many there are");
        Assert.Equal(owned + 1, Owned());

        static int Owned() => ArtifactProgress.Sorted().Count(static artifact => ArtifactProgress.Of(artifact).IsOwned);
    }

    /// <summary>Of one that is here already, a draw adds a copy and no level.</summary>
    [Fact]
    public void OnlyTheFirstCopyIsNew()
    {
        Enter(eSceneTaskType.LOBBY_ARTIFACT);
        // The same medal is given three times. The first is new and has no live gauge text, the
        // second shows 1/1 and the third 2/1, so the gauge leaves the first copy out.
        foreach (var (title, copies) in ((string, string)[])[(Texts.LobbyArtifactNew, ""), (Texts.LobbyArtifactAgain, "1/1"), (Texts.LobbyArtifactAgain, "2/1")])
        {
            Days.Give(4, MEDAL, 1);
            var seen = Scene.Show(new PickArtifact(MEDAL));
            Player.WaitFor(title);
            var stage = (Node)Scene.PopupSystem.CurrentPopup!;
            Assert.Equal(copies, string.Concat(stage.FindAll<Gauge>().Where(static gauge => gauge.IsLive).Select(static gauge => gauge.Text)));
            Player.Watch(1.2);
            Press("Stage");
            Player.WaitUntil(() => seen.IsCompleted, "the curtain has closed");
        }
    }

    [Fact]
    public void WhoNeedsNoMoreCopiesIsToldWhyAKeyComesBackAndIsCalledNoMore()
    {
        const int MANY = 100;
        Days.Give(eAssetType.ARTIFACT_TOKEN, Price);
        Assert.True(Hub.RedDots.ArtifactDraw);
        // With a hundred copies of each, the red dot goes out although the tokens for a draw are
        // still there.
        foreach (var artifact in ArtifactProgress.Sorted().ToList()) Days.Give(4, artifact.Id, MANY);
        Assert.False(Hub.RedDots.ArtifactDraw);
        foreach (var artifact in ArtifactProgress.Sorted().ToList()) Days.Give(4, artifact.Id, 1); // one more than needed stays
        Enter(eSceneTaskType.LOBBY_ARTIFACT);
        Press("Draw");
        Player.WaitFor(Texts.CommonClaim);
        Assert.Contains(ArtifactProgress.Sorted(), artifact => Player.Sees(Texts.LobbyArtifactSpare(NameOf(artifact.Id))));
        Press(Texts.CommonClaim);
        Days.AssertInStep();
    }

    [Fact]
    public void UnderGlassOneIsRaisedAndItsNeighboursFollowWithoutEnd()
    {
        Days.Give(eAssetType.GOLD, 10_000);
        Days.Give(4, MEDAL, 6);
        Enter(eSceneTaskType.LOBBY_ARTIFACT);
        Press($"Artifact {MEDAL}");
        Press("Level up");
        Player.WaitUntil(static () => Hub.Artifact.GetUserArtifact(MEDAL)!.Level == 2, "it is raised");
        Player.WaitFor("Lv.2");
        var shelves = ArtifactProgress.Sorted().ToList();
        // The medal must stand first: Previous then wraps round to the last artifact, and two
        // presses of Next lead back over the medal to the second.
        Assert.Equal(MEDAL, shelves[0].Id);
        Press("Previous");
        Assert.True(Player.Sees(NameOf(shelves[^1].Id)));
        Press("Next");
        Press("Next");
        Assert.True(Player.Sees(NameOf(shelves[1].Id)));
        Press("Close");
        Days.AssertInStep();
    }

    [Fact]
    public void SeveralRewardsShowThemselvesOneAfterAnother()
    {
        Enter(eSceneTaskType.LOBBY_ARTIFACT);
        // The entry with id -1 gets no showing of its own: the loop expects only the other two,
        // and the flow completes after them.
        var seen = Scene.Show(new ArtifactRewards([new(MEDAL, 1), new(-1, 1), new(FIRST_RARE, 1)]));
        foreach (int id in (int[])[MEDAL, FIRST_RARE])
        {
            Assert.False(seen.IsCompleted);
            Player.WaitFor(Texts.LobbyArtifactNew);
            Assert.True(Player.Sees(NameOf(id)));
            Player.Watch(1);
            Press("Stage");
        }
        Player.WaitUntil(() => seen.IsCompleted, "all were seen");
    }

    /// <summary>
    /// Each weight is divided by the sum of all, even those beyond the fourth: 1, 1, 1, 0, 1 sum to
    /// 4, so each 1 is 25%. Only four odds are listed, and a sum of zero gives zeros.
    /// </summary>
    [Theory]
    [InlineData(new[] { 6000, 3000, 900, 100 }, "60.0000% 30.0000% 9.0000% 1.0000%")]
    [InlineData(new[] { 1, 1, 1, 0 }, "33.3333% 33.3333% 33.3333% 0.0000%")]
    [InlineData(new[] { 1, 1, 1, 0, 1 }, "25.0000% 25.0000% 25.0000% 0.0000%")]
    [InlineData(new[] { 0, 0, 0, 0 }, "0.0000% 0.0000% 0.0000% 0.0000%")]
    public void OddsCountAllWeights(int[] inWeights, string inOdds) =>
        Assert.Equal(inOdds, string.Join(' ', ArtifactProbabilityPopUp.Odds(inWeights).Select(static odds => ProbabilitySlot.Write(odds.Percent))));

    private static ISceneBase Scene => ScenebaseSystem.CurrentScene!;

    private static string NameOf(int inId) => Texts.Of(GameUtil.GetLocalizationKeyArtifactName(inId));
}
