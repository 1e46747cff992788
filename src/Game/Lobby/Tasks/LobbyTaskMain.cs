namespace Fair.Game.Lobby;

/// <summary>Home. Whoever comes here hears first, one after another, what has happened since. Leaving ends that; the next visit goes on.</summary>
[Task(eSceneTaskType.LOBBY_MAIN)]
public sealed class LobbyTaskMain : TaskBase
{
    private const int LESSON = 2;

    private int visit;

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    public override void OnActivateTask() => Welcome(++visit).Forget("the news at home");

    public override void OnDeactivateTask() => visit++;

    public override void OnTouchAndroidBackKeyClear() => AskToQuit().Forget("the question whether to quit");

    private async Task Welcome(int inVisit)
    {
        Hub.Reward.SetLoaded();
        foreach (var show in (Func<Task>[])[ShowAllClear, ShowContents, ShowArtifacts, ShowUnits, ShowAssets, ShowLevelUp])
        {
            await show();
            if (inVisit != visit) return;
        }
        bool isLesson = Hub.Tutorial.CheckActiveTutorial(LESSON);
        Handler.TutorialAction?.Invoke(isLesson ? LESSON : 0, isLesson ? 1 : 0);
        MailManager.LoadMail().Forget("the mail");
    }

    private async Task ShowAllClear()
    {
        string key = nameof(PlayerPrefDefines.CLEAR_50);
        if (SPlayerPrefs.GetInt(key) == 0) return;
        SPlayerPrefs.DeleteKey(key);
        await Scene.Show(new AllClear());
    }

    private async Task ShowContents()
    {
        foreach (var contents in Hub.OpenedContents.Take()) await Scene.Show(new NewContents(contents));
    }

    private async Task ShowArtifacts()
    {
        if (Hub.Reward.Data.UserRewardData.UnprocessedArtifactReward is not { Count: > 0 } waiting) return;
        ArtifactRewardLocalData[] artifacts = [.. waiting];
        Hub.Reward.ConfirmArtifactReward();
        await Hub.Reward.ShowArtifacts(artifacts);
    }

    private async Task ShowUnits()
    {
        if (Hub.Reward.Data.UserRewardData.UnprocessedUnitReward is not { Count: > 0 } waiting) return;
        UnitRewardLocalData[] units = [.. waiting];
        Hub.Reward.ConfirmUnitReward();
        await Scene.Show(new UnitRewards(units));
    }

    private async Task ShowAssets()
    {
        if (Hub.Reward.Data.UserRewardData.UnprocessedAssetReward is not { Count: > 0 } waiting) return;
        await Scene.Show(new AssetRewards([.. waiting]));
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
    }

    private async Task ShowLevelUp()
    {
        if (Hub.Reward.Data.UserRewardData.UnprocessedLevelUpReward is not { rewardList.Count: > 0 } levelUp) return;
        await Scene.Show(new LevelUp(levelUp));
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
    }

    private async Task AskToQuit()
    {
        if (await Scene.Show(new AskPlayer(Texts.LeaveNow) { Title = Texts.Notice })) Stage!.Window.Close();
    }
}
