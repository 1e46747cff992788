/*
 * Shows damage, heal, SP and coin numbers above a unit. Apart from coins, each number passes
 * MayShow, which lets it rise if enough time has gone by and queues it otherwise. UpdateTexts
 * advances the timers and sends waiting numbers through the same Show methods, so it has to run
 * regularly or the queues never empty.
 */
using System.Numerics;

namespace Fair.Game.Battle.Units;

// Numbers rise one after another, so that many blows at once stay readable.
public abstract partial class UnitBase
{
    /// <summary>
    /// At 60 frames a second one frame lasts about 0.017 s, so a waiting number rises every second
    /// frame.
    /// </summary>
    private const float TEXT_EFFECT_NESTING_SEC = 0.02f;

    private readonly Queue<(eDamageType Type, long Value)> damageEffectQueue = new();
    private readonly Queue<long> healEffectQueue = new();
    private readonly Queue<long> spChargeEffectQueue = new();
    private float nestingDamageEffectSec;
    /// <summary>
    /// Heals and SP charges share this timer: showing either sets it back to 0 for both.
    /// </summary>
    private float nestingHealEffectSec;

    /// <summary>Where its numbers rise; whoever stands wider is higher too.</summary>
    private Vector2 Head => WorldPosition + Aside + new Vector2(0, 0.3f + 2.1f * UnitAreaSize);

    public void ShowSpChargeText(long inChargeValue)
    {
        if (MayShow(inChargeValue, spChargeEffectQueue, ref nestingHealEffectSec)) Battle.Texts.ShowSpCharge(inChargeValue, Head);
    }

    /// <summary>Coins that the unit brought or cost.</summary>
    public void ShowCoinText(int inCoins)
    {
        // Coins skip MayShow, so they neither wait nor depend on SettingDMG.
        Battle.Scene.PlaySFX("ingame_ui_coin_get");
        Battle.Texts.ShowCoins(inCoins, Head);
    }

    private void ShowDamageText(eDamageType inDamageType, long inDamageValue)
    {
        if (MayShow((inDamageType, inDamageValue), damageEffectQueue, ref nestingDamageEffectSec))
            Battle.Texts.ShowDamage(inDamageType, inDamageValue, Head, UnitSide == eUnitSide.PLAYER);
    }

    private void ShowHealText(long inHealValue)
    {
        if (MayShow(inHealValue, healEffectQueue, ref nestingHealEffectSec)) Battle.Texts.ShowHeal(inHealValue, Head);
    }

    /// <summary>One that comes too soon after another waits its turn.</summary>
    private static bool MayShow<T>(T inValue, Queue<T> inQueue, ref float inSince)
    {
        // Returns before queueing, so nothing piles up while the numbers are switched off.
        if (!Battle.Scene.SettingDMG) return false;
        bool isTime = inSince >= TEXT_EFFECT_NESTING_SEC;
        if (isTime) inSince = 0;
        else inQueue.Enqueue(inValue);
        return isTime;
    }

    private void UpdateTexts(float inSeconds)
    {
        nestingDamageEffectSec += inSeconds;
        nestingHealEffectSec += inSeconds;
        // The timer is tested before dequeuing, so MayShow cannot put the number back at the end
        // of the queue. If the setting was switched off meanwhile, the number is dropped.
        if (nestingDamageEffectSec >= TEXT_EFFECT_NESTING_SEC && damageEffectQueue.TryDequeue(out var hit)) ShowDamageText(hit.Type, hit.Value);
        if (nestingHealEffectSec >= TEXT_EFFECT_NESTING_SEC && healEffectQueue.TryDequeue(out long heal)) ShowHealText(heal);
        // Comes after the heals: one shown just above has reset the timer, and the charge waits
        // for a later update.
        if (nestingHealEffectSec >= TEXT_EFFECT_NESTING_SEC && spChargeEffectQueue.TryDequeue(out long charge)) ShowSpChargeText(charge);
    }

    private void ClearTexts()
    {
        damageEffectQueue.Clear();
        healEffectQueue.Clear();
    }
}
