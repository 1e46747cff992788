/*
 * Checks in two places, the shop and the artifacts, that a video whose reward was refused still
 * counts at the next press.
 */
namespace Fair.Game.Tests.Shop;

public sealed class VideoTests : IDisposable
{
    private readonly Stall stall = new();

    public void Dispose() => stall.Dispose();

    /// <summary>The server says no to what a video was watched for: the next try needs no other one.</summary>
    [Theory]
    [InlineData(eSceneTaskType.LOBBY_SHOP, "Refresh by video")]
    [InlineData(eSceneTaskType.LOBBY_ARTIFACT, "Video")]
    public void AWatchedVideoCountsUntilItHasBroughtSomething(eSceneTaskType inPlace, string inButton)
    {
        var projector = new Projector();
        ContentsPartAds.Video = projector;
        // Both requests are refused in both cases, though each place sends only its own, so the
        // body needs no branches.
        stall.Server.Refuse<Shop_RefreshDailyShop>(GameServerError.SHOP_REFRESH_FAIL);
        stall.Server.Refuse<Artifact_AddArtifact>(GameServerError.COMMON_TABLE_ERROR);
        Stall.Scene.UpdateActiveTask(inPlace);
        stall.Player.Watch(0.5);
        string before = State();
        // The number of videos stays 1 in both rounds. The state is unchanged after the refusal
        // and differs after the second press.
        foreach (var (isRefused, videos) in ((bool, int)[])[(true, 1), (false, 1)])
        {
            if (!isRefused) stall.Server.RefuseNothing();
            stall.Player.Press(inButton);
            stall.Player.Watch(2);
            Assert.Equal((videos, isRefused), (projector.Shown, State() == before));
        }

        // Shop and artifacts are compared as one text, so a change in either is seen.
        static string State() => QevUtils.O2J(Store.Role!.shop) + QevUtils.O2J(Store.Role.artifact);
    }
}
