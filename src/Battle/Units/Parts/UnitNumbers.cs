/*
 * Shows damage, healing and SP numbers over a unit, spaced out in time. Each Show method asks
 * MayShow, which lets the number through or puts it in its queue; Update moves the clocks on and
 * sends waiting numbers through the same Show methods. Coins skip all this and appear at once.
 */
using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>The numbers over a unit's head. They rise one after another, so that many blows at once stay readable.</summary>
internal sealed class UnitNumbers(UnitBase inUnit)
{
    private const float TEXT_EFFECT_NESTING_SEC = 0.02f;

    private readonly Queue<(eDamageType Type, long Value)> damageEffectQueue = new();
    private readonly Queue<long> healEffectQueue = new();
    private readonly Queue<long> spChargeEffectQueue = new();
    private float nestingDamageEffectSec;
    /// <summary>
    /// Healing and SP charge share this clock, so they are also kept apart from each other.
    /// </summary>
    private float nestingHealEffectSec;

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>Whoever stands wider is higher too.</summary>
    private Vector2 Head => inUnit.WorldPosition + inUnit.Aside + new Vector2(0, (0.3f + 2.1f * inUnit.UnitAreaSize) * inUnit.Scale.Y);

    public void ShowDamageText(eDamageType inDamageType, long inDamageValue)
    {
        if (MayShow((inDamageType, inDamageValue), damageEffectQueue, ref nestingDamageEffectSec))
            Battle.Texts.PlayDamageEffect(inDamageType, inDamageValue, Head, inUnit.UnitSide == eUnitSide.PLAYER);
    }

    public void ShowHealText(long inHealValue)
    {
        if (MayShow(inHealValue, healEffectQueue, ref nestingHealEffectSec)) Battle.Texts.PlayHealEffect(inHealValue, Head);
    }

    public void ShowSpChargeText(long inChargeValue)
    {
        if (inChargeValue > 0 && MayShow(inChargeValue, spChargeEffectQueue, ref nestingHealEffectSec)) Battle.Texts.PlaySpChargeEffect(inChargeValue, Head);
    }

    public void ShowCoinText(int inCoins) => Battle.Texts.PlayCoinEffect(inCoins, Head);

    public void Update(float inSeconds)
    {
        nestingDamageEffectSec += inSeconds;
        nestingHealEffectSec += inSeconds;
        // At most one of each queue per update. The clock is full here, so MayShow lets the number
        // through and does not queue it again.
        if (nestingDamageEffectSec >= TEXT_EFFECT_NESTING_SEC && damageEffectQueue.TryDequeue(out var hit)) ShowDamageText(hit.Type, hit.Value);
        if (nestingHealEffectSec >= TEXT_EFFECT_NESTING_SEC && healEffectQueue.TryDequeue(out long heal)) ShowHealText(heal);
        // Tested anew, because a heal shown just above has set the clock to zero; the charge then
        // waits for a later update.
        if (nestingHealEffectSec >= TEXT_EFFECT_NESTING_SEC && spChargeEffectQueue.TryDequeue(out long charge)) ShowSpChargeText(charge);
    }

    /// <summary>What still waits is not shown any more.</summary>
    public void Clear()
    {
        damageEffectQueue.Clear();
        healEffectQueue.Clear();
    }

    public void ClearAll()
    {
        Clear();
        spChargeEffectQueue.Clear();
    }

    /// <summary>One that comes too soon after another waits its turn.</summary>
    private static bool MayShow<T>(T inValue, Queue<T> inQueue, ref float inSince)
    {
        // With the setting off a number is neither shown nor queued, and one already waiting is
        // dropped when its turn comes.
        if (!Battle.Scene.SettingDMG) return false;
        bool isTime = inSince >= TEXT_EFFECT_NESTING_SEC;
        // The caller's own clock is reset through the ref, so the next number has to wait 0.02
        // seconds.
        if (isTime) inSince = 0;
        else inQueue.Enqueue(inValue);
        return isTime;
    }
}
