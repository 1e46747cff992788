/*
 * Runs the home screen as a queue of popups, shown one at a time. Activation starts Welcome, which
 * hands the list of news to TellAll; once that is through, new offers get a callback and the
 * tutorial is told. A reconnect runs only the goods again, through TellLate. The number in visit
 * ties a running queue to the stay that began it.
 */
namespace Fair.Game.Lobby;

/// <summary>Home. Whoever comes here hears first, one after another, what has happened since. Leaving ends that; the next visit goes on.</summary>
[Task(eSceneTaskType.LOBBY_MAIN)]
public sealed partial class LobbyTaskMain : TaskBase
{
    private const int LESSON = 2;

    /// <summary>
    /// Raised on coming and on going: the first stay is 1, leaving makes it 2, the next stay is 3.
    /// A queue begun with 1 can therefore never take a later stay for its own.
    /// </summary>
    private int visit;
    private bool isWelcoming;

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private Func<Task>[] Goods => [Hub.Reward.ShowWaitingArtifacts, Hub.Reward.ShowWaitingUnits, Hub.Reward.ShowWaitingAssets, CheckLevelUpReward];

    public override void OnInit()
    {
        hadArtifacts = Hub.Artifact.HasAnyArtifact();
        EventManager.On(eEventName.NETWORK_RECONNECT_OK, () => TellLate().Forget("late goods at home"));
    }

    public override void OnActivateTask() => Welcome(++visit).Forget("the news at home");

    public override void OnDeactivateTask()
    {
        visit++;
        Hub.Trigger.CheckTriggerPopUp = null;
    }

    public override void OnTouchAndroidBackKeyClear()
    {
        if (Scene.UISystem.GetSceneControl<LobbyUICommon>()?.CloseMenu() != true) AskToQuit().Forget("the question whether to quit");
    }

    private async Task Welcome(int inVisit)
    {
        Hub.Reward.SetLoaded();
        MailManager.LoadMail().Forget("the mail");
        bool isOver = await TellAll(inVisit, [CheckAllClear, CheckOpenOutGameContents, .. Goods, CheckTriggerPopUp, ShowAdFree, ShowDailyKeys, CheckRotateEvent]);
        if (!isOver) return;
        Hub.Trigger.CheckTriggerPopUp = () => OfferInTurn(inVisit).Forget("new offers");
        bool isLesson = Hub.Tutorial.CheckActiveTutorial(LESSON);
        Handler.TutorialAction?.Invoke(isLesson ? LESSON : 0, isLesson ? 1 : 0);
    }

    /// <summary>What was bought before the connection broke has come while the player was here.</summary>
    private async Task TellLate()
    {
        // Two queues at once would put their popups in each other's way, so the late goods wait
        // for the running one. The player may have gone elsewhere by then, hence the check that
        // follows.
        await Waits.While(() => isWelcoming, Ended);
        if (Scene.TaskSystem.CurrentSceneTask == TaskType) await TellAll(visit, Goods);
    }

    /// <summary>False if the player has left meanwhile.</summary>
    private async Task<bool> TellAll(int inVisit, Func<Task>[] inNews)
    {
        isWelcoming = true;
        foreach (var tell in inNews)
        {
            try
            {
                await tell();
                await Waits.While(static () => ScenebaseSystem.CurrentScene is LobbyScene { Attractor.IsFlying: true }, Ended); // worth seeing
            }
            catch (Exception fault) when (fault is not OperationCanceledException)
            {
                Log.Fault(fault, $"{tell.Method.Name} at home"); // the rest is told all the same
            }
            // Looked at after each piece, so a popup that is already open is finished and only the
            // rest is dropped.
            if (inVisit != visit) return false;
        }
        isWelcoming = false;
        return true;
    }

    private async Task CheckAllClear()
    {
        if (TakeNote(PlayerPrefDefines.CLEAR_50)) await Scene.Show(new AllClear());
    }

    private async Task CheckOpenOutGameContents()
    {
        // The visit is compared before TakeNext, so nothing more is taken from the queue once the
        // player has left.
        for (int now = visit; now == visit && Hub.OpenedContents.TakeNext() is { } contents;) await Scene.Show(new NewContents(contents));
    }

    private async Task CheckLevelUpReward()
    {
        if (Hub.Reward.Data.UserRewardData.UnprocessedLevelUpReward is not { rewardList.Count: > 0 } levelUp) return;
        await Scene.Show(new LevelUp(levelUp));
        // Confirmed only after the popup has been shown: if Show throws, this is not reached.
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
    }

    private async Task AskToQuit()
    {
        if (await Scene.Show(new DialogContext(Texts.LeaveNow) { Title = Texts.Notice })) Stage!.Window.Close();
    }
}
