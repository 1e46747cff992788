/*
 * Runs the screen of the race, from loading it to claiming a chest. UpdateView empties the screen,
 * starts a new visit and calls Open, which fetches the race and then either claims a chest that is
 * due or puts a LuckyRunPlayerSlot on a lane for each runner. Since Open waits in between, it
 * compares its visit with the current one after its waits. luckyRunData stays null until a race is
 * shown; the head and OnUpdate read the end time from it.
 */
using System.Numerics;

namespace Fair.Game.Events;

/// <summary>The race over the moonlit hill: each wave that the player clears takes him further.</summary>
[Screen(eSceneTaskType.LOBBY_LUCKY_RUN)]
public sealed class LuckyUiLuckyRun : UIBase
{
    private readonly Node playerSlotParent = new();
    /// <summary>
    /// In the order of the places: index i holds place i + 1, on which Open relies when it opens
    /// the taken chests. The second number is the height of the block.
    /// </summary>
    private readonly LuckyRunRewardBoxButton[] rewardBoxButtons = [new(1, 114), new(2, 88), new(3, 80)];
    private readonly Overlay description;
    private IUserLuckyRunData? luckyRunData;
    /// <summary>
    /// Raised by each UpdateView. If visit 3 still waits for its race when visit 4 begins, the
    /// answer to 3 is dropped.
    /// </summary>
    private int visit;
    /// <summary>
    /// True while a reward is being asked for; a visit that gets its race meanwhile stops, so that
    /// the same chest is not asked for twice.
    /// </summary>
    private bool isClaiming;

    public LuckyUiLuckyRun()
    {
        Add(new Backdrop("race", Shade.Of(0x1B1248, 0x2F6F7C)));
        Add(new RaceSpectators(), playerSlotParent);
        Add(Veil.Above());
        Add(new ScreenBox(align: eAlign.Start)
        {
            rewardBoxButtons[1].At(134, 240), rewardBoxButtons[2].At(710, 240), rewardBoxButtons[0].At(422, 214),
            new EventHead(Texts.RaceTitle, () => luckyRunData?.TargetTime ?? default, OpenDescription),
            (description = Panel.Paper(new Sides(28, 18)).Holding(new Label(Texts.RaceHelp(RaceLane.TARGET_WAVE), Lettering.Sentence.In(Colors.Ink)) { Width = 670 })).At(330, 148, 726, 136),
        });
    }

    private static IContentsPartRotateEvent Events => ContentsPartSystem.Instance.RotateEvent;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        (luckyRunData, description.IsActive) = (null, false);
        playerSlotParent.Clear();
        visit++;
        Scene.SoundSystem.StopControllableSFX(SoundLocalization.outgame_event_run_bgsound);
        if (IsActive) Open(visit).Forget("the race");
    }

    protected override void OnUpdate()
    {
        // Without a race the comparison with null is false, and nothing happens.
        if (luckyRunData?.TargetTime <= TimeStandard.Utc) EventEnd.Leave(Scene, Texts.NotOpenNow);
    }

    private void OpenDescription() => description.IsActive = !description.IsActive;

    /// <summary>Whoever leaves meanwhile and comes back finds the race of his last visit, once.</summary>
    private async Task Open(int inVisit)
    {
        using var busy = Scene.Busy();
        var found = await Events.GetLuckyRunData();
        // Comes before the test for null, so that an outdated visit cannot send the player away.
        if (inVisit != visit || isClaiming) return;
        if (found == null)
        {
            EventEnd.Leave(Scene, Texts.NotOpenNow);
            return;
        }
        // The claim waits too, hence the second look at visit. A failed claim returns false, and
        // the race is shown as usual.
        if (await TryGetReward(found) || inVisit != visit) return;
        luckyRunData = found;
        playerSlotParent.Clear();
        // Serves the ranking only; the lanes keep the order of AllUserData. The sort is stable, so
        // of two runners with 300 waves the one listed first ranks higher.
        var byWave = found.AllUserData.OrderByDescending(static runner => runner.Wave).ToList();
        // Counts the others without the player, so that his lane does not skip an animal.
        int rivals = 0;
        for (int i = 0; i < found.AllUserData.Count; i++)
        {
            var runner = found.AllUserData[i];
            var slot = new LuckyRunPlayerSlot(runner, 1 + byWave.IndexOf(runner), runner.AIType == eDummyAIType.PLAYER ? 0 : rivals++)
            {
                Position = new Vector2(0, RaceLane.FIRST + RaceLane.APART * i),
            };
            playerSlotParent.Add(slot);
            slot.Run(0.03f * i);
        }
        for (int i = 0; i < rewardBoxButtons.Length; i++) rewardBoxButtons[i].IsTaken = found.AllUserData.Any(runner => runner.ConfirmRank == i + 1);
        Scene.SoundSystem.PlaySFX(SoundLocalization.outgame_event_run_bgsound, isControllable: true);
    }

    /// <summary>Whoever has won a chest gets it instead of looking on.</summary>
    private async Task<bool> TryGetReward(IUserLuckyRunData inRace)
    {
        isClaiming = true;
        try
        {
            return await Claim(inRace);
        }
        finally
        {
            // Lowered even when the claim throws, or later visits would stop in Open.
            isClaiming = false;
        }
    }

    private async Task<bool> Claim(IUserLuckyRunData inRace)
    {
        // Also false when MyData is null.
        if (inRace.MyData is not { ConfirmRank: > 0, IsRewarded: false } me) return false;
        var prizes = LuckyRunRewardBoxButton.Prizes(me.ConfirmRank);
        // Looked up before the service is asked, so a place without prizes is not marked as
        // rewarded.
        if (prizes.Count == 0)
        {
            Log.Warning($"{me.ConfirmRank}에 해당하는 테이블 값이 없습니다");
            return false;
        }
        var reply = await RotateEventService.SetLuckyReward(new RotateEvent_SetLuckyReward());
        if (reply.code != 0)
        {
            Log.Warning($"TryGetReward.SetLuckyReward Error : {reply.error}");
            Scene.ToastSystem.Say(reply.error);
            return false;
        }
        me.IsRewarded = true; // in this race, even if the next one has begun
        ContentsPartSystem.Instance.Reward.AddAssetReward(prizes);
        // Not awaited, so isClaiming is already lowered while the chest is on screen; from here on
        // IsRewarded makes Claim refuse this entry.
        ShowReward(new RaceReward(me.ConfirmRank, prizes)).Forget("the chest of the race");
        return true;
    }

    /// <summary>The home then tells what has been won.</summary>
    private async Task ShowReward(RaceReward inReward)
    {
        await Scene.Show(inReward);
        Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
    }
}
