/*
 * Carries one turn of the wheel from the button to the updated gauge. SpinWheel refuses or starts
 * a turn and holds IsWheelRotating and the back key for its whole length. Turn asks the service
 * for the landings while the run-up plays, books the prizes, then shows the landings, the flying
 * stars and the filling gauge. Points and gauge are only animated along the way; spinWheelData is
 * replaced by the current event data at the end.
 */
using System.Numerics;

namespace Fair.Game.Events;

public sealed partial class LobbyUiSpinWheel
{
    private const string SPIN_SOUND = "outgame_tavora_machine_spin";

    private async Task SpinWheel()
    {
        if (IsWheelRotating || spinWheelData is not { } spun) return;
        if (spun.SpinPoint < CurSpinCost) Scene.ToastSystem.Say(Texts.NotEnoughWheelPoints);
        else if (TableLoader.Table.SpinWheelReward.Values.All(tier => tier.Id <= spun.LastRewardedId)) Scene.ToastSystem.Say(Texts.NothingLeftToClaim);
        else
        {
            // Set before the first await, so a second press meets the guard above; the finally
            // block frees it on errors too.
            IsWheelRotating = true;
            Lock(true);
            try
            {
                await Turn(spun);
            }
            finally
            {
                IsWheelRotating = false;
                Lock(false);
            }
        }
    }

    private async Task Turn(IUserSpinWheelData inSpun)
    {
        // Plain copies taken before the request, so the gauge can later fill from where it stood
        // even if the data object changes meanwhile.
        var (rewards, before) = ((IReadOnlyList<AssetRewardLocalData>)[], (inSpun.LastRewardedId, inSpun.GaugePoint));
        using (Input.Block())
        {
            PlaySFX("outgame_tavora_spin_button");
            PlaySFX("outgame_tavora_spin_count");
            currentSpinPoint.Count(inSpun.SpinPoint, inSpun.SpinPoint - CurSpinCost, 0.2f, now => SetSpinPoint((int)now)).Done.Forget("the points");
            Scene.SoundSystem.PlaySFX(SPIN_SOUND, isControllable: true);
            // Not awaited here: run-up and request go side by side, and both outcomes wait for the
            // run-up below.
            var runUp = wheel.RunUp();
            var reply = await RotateEventService.SpinWheel(new RotateEvent_SpinWheel { spinRatio = ratios[curRatioIndex] });
            var landings = reply.GetData()?.selectedIndices ?? [];
            // Panes worth 3 and 5 at ratio 10 win (3 + 5) * 10 = 80; a reply without data has no
            // landings and wins 0.
            int won = landings.Sum(index => wheel.Pieces[index].RewardValue) * ratios[curRatioIndex];
            if (reply.code == 0)
            {
                // Everything is the player's before the wheel has stopped: whatever happens until then, nothing is lost
                rewards = Events.PrizesOf(inSpun, won);
                ContentsPartSystem.Instance.Reward.AddAssetReward(rewards);
            }
            await runUp;
            if (reply.code != 0)
            {
                Log.Warning($"SpinWheel Error : {reply.error}");
                Scene.ToastSystem.Say(reply.error);
                Scene.SoundSystem.StopControllableSFX(SPIN_SOUND);
                Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
                Events.RefreshAll().Forget("the next events");
                return;
            }
            for (int i = 0; i < landings.Count; i++)
            {
                if (i > 0)
                {
                    Scene.SoundSystem.StopControllableSFX(SPIN_SOUND);
                    Scene.SoundSystem.PlaySFX(SPIN_SOUND, isControllable: true);
                }
                await wheel.LandOn(landings[i], isFirst: i == 0);
                await PlayWinParticle(wheel.Pieces[landings[i]].GetSpinWheelGrade);
            }
            await FlyToGauge();
            await tiers.Fill(before.LastRewardedId, before.GaugePoint, before.GaugePoint + won);
        }
        if (rewards.Count > 0)
        {
            // Shown after the input block is disposed, since the player must be able to close it;
            // the back key stays locked meanwhile.
            await Scene.Show(new AssetRewards(rewards));
            ContentsPartSystem.Instance.Reward.ConfirmAssetReward(isUpdate: true);
        }
        // An equal TargetTime marks the same event; otherwise the data of this turn stays.
        // SetTotalResource then moves the gauge on to the next tier, which Fill does not do.
        if (Events.CurrentSpinWheel is { } now && now.TargetTime == inSpun.TargetTime) spinWheelData = now; // the state may have been read anew
        SetTotalResource();
    }

    private async Task PlayWinParticle(eSpinWheelGrade inGrade)
    {
        if (inGrade == eSpinWheelGrade.NONE) return;
        PlaySFX(inGrade switch
        {
            eSpinWheelGrade.LEGENDARY => "outgame_tavora_result_high",
            eSpinWheelGrade.ONE_MORE => "outgame_tavora_result_mid",
            _ => "outgame_tavora_result_normal",
        });
        if (inGrade == eSpinWheelGrade.ONE_MORE) wheel.Ring();
        if (inGrade != eSpinWheelGrade.LEGENDARY)
        {
            await Delay(0.3);
            return;
        }
        wheel.Cheer();
        var rain = new GoldShower();
        Add(rain);
        await Delay(1.6);
        rain.Destroy();
    }

    /// <summary>What was won goes from the pane below the pointer into the gauge.</summary>
    private async Task FlyToGauge()
    {
        const int STARS = 6;
        var (from, bend, goal) = (new Vector2(540, 610), new Vector2(250, 560), new Vector2(192, 250));
        await Task.WhenAll(Enumerable.Range(0, STARS).Select(async i =>
        {
            var star = new Image(Icons.Star, 64) { Position = from - new Vector2(32), Alpha = 0 };
            Add(star);
            // Subtracting 32, half the star's size, keeps its centre on the path. The bend shifts
            // by 14 a star and the start by 0.05 s, so star 5 bends 70 further right and leaves
            // 0.25 s after star 0.
            await star.Over(Motion.Slow).MoveAlong([bend - new Vector2(32 - 14 * i, 32), goal - new Vector2(32)], Ease.InOutSine).FadeTo(1).Delay(0.05f * i).Done;
            star.Destroy();
        }));
    }

    /// <summary>The back key is no touch: while the wheel turns, it leads nowhere.</summary>
    private void Lock(bool isLocked)
    {
        if (Scene.TaskSystem.GetCurrentTask<LobbyTaskSpinWheel>() is { } task) task.BackTrigger = !isLocked;
    }
}
