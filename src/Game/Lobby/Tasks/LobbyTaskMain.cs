namespace Fair.Game.Lobby;

/// <summary>Home. Whoever comes here hears first what has happened since.</summary>
[Task(eSceneTaskType.LOBBY_MAIN)]
public sealed class LobbyTaskMain : TaskBase
{
    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    public override void OnActivateTask()
    {
        Hub.Reward.SetLoaded();
        ShowRewards();
    }

    public override void OnTouchAndroidBackKeyClear() => AskToQuit().Forget("the question whether to quit");

    private void ShowRewards()
    {
        var (reward, waiting) = (Hub.Reward, Hub.Reward.Data.UserRewardData);
        if (waiting.UnprocessedArtifactReward is { Count: > 0 } artifacts)
        {
            Scene.Show(new ArtifactRewards([.. artifacts])).Forget("new artifacts");
            reward.ConfirmArtifactReward();
        }
        if (waiting.UnprocessedUnitReward is { Count: > 0 } units)
        {
            Scene.Show(new UnitRewards([.. units])).Forget("new friends");
            reward.ConfirmUnitReward();
        }
        if (waiting.UnprocessedAssetReward is { Count: > 0 } assets) ShowAssets([.. assets]).Forget("rewards");
    }

    private async Task ShowAssets(AssetRewardLocalData[] inAssets)
    {
        await Scene.Show(new AssetRewards(inAssets));
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
    }

    private async Task AskToQuit()
    {
        if (await Scene.Show(new AskPlayer(Texts.LeaveNow) { Title = Texts.Notice })) Stage!.Window.Close();
    }
}
