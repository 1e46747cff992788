namespace Fair.Game.Battle.Screens;

// A spin is decided and paid in the moment it begins. The reels only tell it, with rising tension.
public sealed partial class BattleUIReady
{
    private const int FIRST_WIN = 2, LAST_REEL = 5, EPIC = 3, LEGENDARY = 4;
    private const string SPIN_LOOP_SOUND_NAME = "ingame_spin_roulette_loop", SPIN_UP_LIFTER_SOUND_NAME = "ingame_spin_roulette_uplifter";

    /// <summary>Game seconds; everything else is a part of the first one.</summary>
    private const float SPIN_TIME_FACTOR = 0.35f, SPIN_PLAYING_SEC = 0.2f, SPIN_STOP_DELAY_SEC = 0.03f, STOPPING = 0.2f;

    /// <summary>The chance of a last chance with four to six alike: with another picture on the last reel, and with the one that matches.</summary>
    private static readonly (float Other, float Same)[] lastChances = [(0.1f, 0.2f), (0.4f, 0.9f), (2, 2)];

    /// <summary>One press of the spin button. Whatever becomes of the show, what was won comes, and comes once.</summary>
    public async Task OnTouchSpin()
    {
        if (isButtonHold || Battle.isSpinning || !Battle.Scene.IsReadyPhase) return;
        Scene.Vibrate();
        PlaySFX("ingame_spin_button");
        bool isForceGradeSpin = HasSpins(eUpgradeType.TWICE_LEGENDARY_SPIN) || HasSpins(eUpgradeType.TWICE_EPIC_SPIN);
        var type = Battle.Spin.TrySpin();
        if (type == eSpinType.NONE) return;
        isButtonHold = true;
        Battle.StartSpin();
        try
        {
            await Show(type, isForceGradeSpin);
            Battle.Player.TellLesson(eLessonEnd.Reels);
            await Battle.ResultSpin();
            Battle.Player.TellLesson(eLessonEnd.Spin);
        }
        finally
        {
            isButtonHold = false;
        }
    }

    private static bool HasSpins(eUpgradeType inType) =>
        Battle.Spin.ActiveUpgradeValue.TryGetValue(inType, out var card) && card.Noted(CardNotes.SPIN_COUNT) > 0;

    /// <summary>A fault in it, or another language for the whole screen, ends the show and nothing else.</summary>
    private async Task Show(eSpinType inType, bool isForceGradeSpin)
    {
        int grade = Battle.Spin.MatchCountDic.GetValueOrDefault(inType) - FIRST_WIN;
        try
        {
            await PlaySpin(inType, isForceGradeSpin);
            if (grade >= EPIC) await Celebrate(inType, grade);
            if (Battle.Player.Lesson.IsExplained) await ExplainReels();
        }
        catch (Exception fault) when (!Battle.RunEnded.IsCancellationRequested)
        {
            if (fault is not OperationCanceledException) Log.Fault(fault, "the show of a spin");
        }
    }

    private async Task PlaySpin(eSpinType inType, bool isForceGradeSpin)
    {
        machine.IsLively = true;
        Scene.SoundSystem.PlaySFX(SPIN_LOOP_SOUND_NAME, isControllable: true, isLoop: true);
        try
        {
            foreach (var slot in machine.BattleSlotList) slot.PlaySpin();
            await Battle.Wait(SPIN_PLAYING_SEC * SPIN_TIME_FACTOR);
            await Reveal(inType, isForceGradeSpin);
            machine.Shake();
        }
        finally
        {
            machine.IsLively = false;
            Scene.SoundSystem.StopControllableSFX(SPIN_UP_LIFTER_SOUND_NAME);
            Scene.SoundSystem.StopControllableSFX(SPIN_LOOP_SOUND_NAME);
        }
        await Battle.Wait(STOPPING);
    }

    /// <summary>From left to right, fast while nothing is sure; each further match takes longer.</summary>
    private async Task Reveal(eSpinType inType, bool isForceGradeSpin)
    {
        bool isDoubleNormal = CheckIsDoubleNormal(), isActionLastChance = CheckLastChanceSpin(inType, isDoubleNormal);
        int matchingNowCount = 0, frontMadeLevel = 0;
        for (int i = 0; i <= LAST_REEL; i++)
        {
            if (isActionLastChance && !isForceGradeSpin && i == LAST_REEL) await lastChance.PlayLastChanceAction(machine.BattleSlotList[i].Reel, SPIN_TIME_FACTOR);
            await Battle.Wait(SPIN_TIME_FACTOR * 0.01f);
            if (machine.BattleSlotList[i].CurrentSlotType == inType)
            {
                matchingNowCount++;
                if (!isDoubleNormal && IsTense(i, matchingNowCount)) frontMadeLevel++;
                if (matchingNowCount > FIRST_WIN) PlaySFX($"ingame_spin_roulette_get_{matchingNowCount}");
            }
            for (int stopped = 0; stopped <= i; stopped++) machine.BattleSlotList[stopped].UpdateConfirmSlot(inType, matchingNowCount);
            PlaySFX($"ingame_spin_roulette_{i + 1}");
            if (isActionLastChance && i == LAST_REEL - 1) Scene.SoundSystem.PlaySFX(SPIN_UP_LIFTER_SOUND_NAME, isControllable: true, isLoop: true);
            if (i < LAST_REEL) await Battle.Wait(SPIN_TIME_FACTOR * (isForceGradeSpin ? 0.5f : frontMadeLevel == 0 ? 0.07f : 0.3f * frontMadeLevel + 0.2f));
        }
        await Battle.Wait(SPIN_STOP_DELAY_SEC * SPIN_TIME_FACTOR);
    }

    /// <summary>A win among the first reels, or a great one.</summary>
    private static bool IsTense(int inReel, int inMatching) => (inMatching >= 3 && inReel <= 3) || inMatching >= 5;

    /// <summary>Two pictures, three times each.</summary>
    private static bool CheckIsDoubleNormal() => Battle.Spin.MatchCountDic.Values.Count(static count => count == 3) == 2;

    private bool CheckLastChanceSpin(eSpinType inType, bool isDoubleNormal)
    {
        int matchingNowCount = 0;
        bool isTense = false;
        foreach (var slot in machine.BattleSlotList)
        {
            if (slot.CurrentSlotType != inType) continue;
            matchingNowCount++;
            isTense |= !isDoubleNormal && IsTense(slot.SlotId, matchingNowCount);
        }
        if (!isTense) return false;
        var (other, same) = lastChances.ElementAtOrDefault(matchingNowCount - 4);
        float chance = matchingNowCount < 4 ? 0 : machine.BattleSlotList[LAST_REEL].CurrentSlotType == inType ? same : other;
        return Battle.Chance.Value <= chance;
    }

    private Task Celebrate(eSpinType inType, int inGrade)
    {
        bool isJackpot = inGrade >= LEGENDARY;
        PlaySFX(isJackpot
            ? Battle.Well512.Next(0, 2) == 0 ? SoundLocalization.ingame_roulette_vox_superwin1 : SoundLocalization.ingame_roulette_vox_superwin2
            : Battle.Well512.Next(0, 5) switch
            {
                0 => SoundLocalization.ingame_roulette_vox_win1,
                1 => SoundLocalization.ingame_roulette_vox_win2,
                2 => SoundLocalization.ingame_roulette_vox_win3,
                3 => SoundLocalization.ingame_roulette_vox_bigwin1,
                _ => SoundLocalization.ingame_roulette_vox_bigwin2,
            });
        PlaySFX(isJackpot ? "ingame_spin_popup_superwin" : "ingame_spin_popup_bigwin");
        Scene.Vibrate(isHeavy: isJackpot);
        return winBanner.Play(inType, inGrade);
    }

    /// <summary>The hare tells what the reels mean, and lets a great win be seen first.</summary>
    private async Task ExplainReels()
    {
        await Waits.Until(() => !winBanner.IsShown, Battle.RunEnded);
        var touched = new TaskCompletionSource();
        Scene.TutorialSystem.ShowTutorialPage(new TutorialPageData(eTutorialType.DIALOGUE_MASKING, () => touched.TrySetResult()) { Place = machine.ReelPlace });
        await touched.Task.OrUntil(Battle.RunEnded);
    }
}
