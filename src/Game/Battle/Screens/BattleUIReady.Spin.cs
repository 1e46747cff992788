namespace Fair.Game.Battle.Screens;

// A spin is decided and paid in the moment it begins. The reels only tell it, with rising tension.
public sealed partial class BattleUIReady
{
    private const int FIRST_WIN = 2, LAST_REEL = 5;
    private const string LOOP_SOUND = "ingame_spin_roulette_loop", LIFTER_SOUND = "ingame_spin_roulette_uplifter";

    /// <summary>Game seconds; everything else is a part of the first one.</summary>
    private const float TIME = 0.35f, PLAYING = 0.2f, STOP_DELAY = 0.03f, STOPPING = 0.2f;

    /// <summary>One press of the spin button.</summary>
    public async Task Spin()
    {
        if (isButtonHold || Battle.isSpinning || !Battle.Scene.IsReadyPhase) return;
        Scene.Vibrate();
        PlaySFX("ingame_spin_button");
        bool isForced = HasSpins(eUpgradeType.TWICE_LEGENDARY_SPIN) || HasSpins(eUpgradeType.TWICE_EPIC_SPIN);
        var type = Battle.Spin.TrySpin();
        if (type == eSpinType.NONE) return;
        isButtonHold = true;
        Battle.StartSpin();
        try
        {
            await PlaySpin(type, isForced);
            await Battle.ResultSpin();
        }
        finally
        {
            isButtonHold = false;
        }
    }

    private static bool HasSpins(eUpgradeType inType) =>
        Battle.Spin.ActiveUpgradeValue.TryGetValue(inType, out var card) && card.DataDic.GetValueOrDefault("spin_count") > 0;

    private async Task PlaySpin(eSpinType inType, bool isForced)
    {
        machine.IsLively = true;
        Scene.SoundSystem.PlaySFX(LOOP_SOUND, isControllable: true, isLoop: true);
        try
        {
            foreach (var slot in machine.Slots) slot.PlaySpin();
            await Battle.Wait(PLAYING * TIME);
            await Reveal(inType, isForced);
        }
        finally
        {
            machine.IsLively = false;
            Scene.SoundSystem.StopControllableSFX(LIFTER_SOUND);
            Scene.SoundSystem.StopControllableSFX(LOOP_SOUND);
        }
        await Battle.Wait(STOPPING);
    }

    private async Task Reveal(eSpinType inType, bool isForced)
    {
        bool isDouble = Battle.Spin.MatchCountDic.Values.Count(static count => count == 3) == 2;
        int matching = 0, tension = 0;
        for (int i = 0; i <= LAST_REEL; i++)
        {
            await Battle.Wait(TIME * 0.01f);
            if (machine.Slots[i].CurrentSlotType == inType)
            {
                matching++;
                if (!isDouble && ((matching >= 3 && i <= 3) || matching >= 5)) tension++;
                if (matching >= 3) PlaySFX($"ingame_spin_roulette_get_{matching}");
            }
            for (int stopped = 0; stopped <= i; stopped++) machine.Slots[stopped].UpdateConfirmSlot(inType, matching);
            PlaySFX($"ingame_spin_roulette_{i + 1}");
            if (i < LAST_REEL) await Battle.Wait(TIME * (isForced ? 0.5f : tension == 0 ? 0.07f : 0.3f * tension + 0.2f));
        }
        await Battle.Wait(STOP_DELAY * TIME);
    }
}
