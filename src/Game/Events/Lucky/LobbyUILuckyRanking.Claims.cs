/*
 * Claims rewards of the track and plays the frog's way to them. ClaimOne and GetTotalReward check
 * what can be claimed and pass a range of steps to Claim, which asks the server side through
 * Ranking, lets Go animate the range, and then shows the rewards. The flag isRewardTasking turns
 * away a second claim and also keeps OnUpdate from leaving at midnight meanwhile.
 */
namespace Fair.Game.Events;

/// <summary>One claim at a time, whether of a single step or of all that are reached.</summary>
public sealed partial class LobbyUILuckyRanking
{
    private const float GLIDE = 0.3f, WAY = 0.6f;

    private bool isRewardTasking;

    private async Task ClaimOne(LuckyRankingReward inStep)
    {
        if (isRewardTasking || !Ranking.TryGetLuckyRanking(out int have, out int next)) return;
        switch (StateOf(inStep, have, next))
        {
            case eStepState.Next: await Claim(next, inStep.Id); break;
            case eStepState.Reached: Scene.ToastSystem.Say(Texts.ClaimEarlierFirst); break;
            case eStepState.Far: Scene.ToastSystem.Say(Texts.NotEnoughYet); break;
            // A next step beyond the last means that the whole track is claimed.
            default: Scene.ToastSystem.Say(next > steps.Length ? Texts.RankingHighestLevel : Texts.CommonClaimed); break;
        }
    }

    private async Task GetTotalReward()
    {
        if (isRewardTasking || !Ranking.TryGetLuckyRanking(out int have, out int next)) return;
        // If step 3 is next and the points reach step 5, this is 5. With nothing reached,
        // DefaultIfEmpty yields 0, where Max alone would throw; step ids begin at 1.
        int last = Steps.Where(step => step.Id >= next && step.LuckyPoint <= have).Select(static step => step.Id).DefaultIfEmpty().Max();
        if (last == 0) Scene.ToastSystem.Say(Texts.NothingLeftToClaim);
        else await Claim(next, last);
    }

    private async Task Claim(int inFirst, int inLast)
    {
        isRewardTasking = true;
        Lock(true);
        try
        {
            IReadOnlyList<AssetRewardLocalData>? rewards;
            using (Input.Block())
            {
                // The strip glides back to the frog while the claim is under way, and both are
                // awaited, so he never starts out of sight.
                var back = scrollRect.Count(scrollRect.Offset, OffsetOf(inFirst), GLIDE, to => scrollRect.Offset = to).Done;
                rewards = await Ranking.ClaimLuckyTrack(inLast);
                await back;
                if (rewards != null) await Go(inFirst, inLast);
            }
            if (rewards == null)
            {
                // A claim without an answer leads back to the lobby; the finally block still
                // unlocks.
                Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
                return;
            }
            await Scene.Show(new AssetRewards(rewards));
            ContentsPartSystem.Instance.Reward.ConfirmAssetReward(isUpdate: true);
        }
        finally
        {
            isRewardTasking = false;
            Lock(false);
        }
    }

    /// <summary>One step is a hop. Over several he dives, and their lanterns rise behind him.</summary>
    private async Task Go(int inFirst, int inLast)
    {
        bool isHop = inFirst == inLast;
        float goal = PlaceOf(inLast).X;
        PlaySFX(isHop ? "outgame_luckylanking_frog" : "outgame_luckylanking_frog_all");
        var way = isHop ? frog.HopTo(goal, WAY) : frog.DiveTo(goal, WAY);
        var strip = scrollRect.Count(scrollRect.Offset, OffsetOf(inLast + 1), WAY, to => scrollRect.Offset = to, isHop ? Ease.InOutSine : Ease.Linear);
        if (!isHop) strip.Delay(LuckyFrog.JUMP_IN);
        // Lanterns rise as he passes: for steps 3 to 5 after 0.36, 0.66 and 0.96 seconds. A single
        // step takes 0, which also avoids a division by zero.
        for (int i = inFirst; i <= inLast; i++) steps[i - 1].SetRewarded(isHop ? 0 : LuckyFrog.JUMP_IN + WAY * (i - inFirst) / (inLast - inFirst));
        await way;
        await strip.Done;
        if (inLast == steps.Length) await frog.Crown();
        // Only now are points, states and the button read anew, so they do not run ahead of the
        // animation.
        ShowSteps();
    }

    /// <summary>The back key is no touch: while a claim runs, it leads nowhere.</summary>
    private void Lock(bool isLocked)
    {
        if (Scene.TaskSystem.GetCurrentTask<LobbyTaskLuckyRanking>() is { } task) task.BackTrigger = !isLocked;
    }
}
