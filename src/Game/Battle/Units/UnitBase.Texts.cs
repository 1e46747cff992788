/*
 * Spreads a unit's rising numbers over time. ShowText plays a value at once or queues it,
 * depending on the time since the last number on its timer; UpdateTexts adds the passed seconds
 * and takes at most one value from each queue. Damage has its own timer, while heals and skill
 * point charges share one.
 */
namespace Fair.Game.Battle.Units;

// Numbers rise one after another, so that many blows at once stay readable.
public abstract partial class UnitBase
{
    private const float TEXT_EFFECT_NESTING_SEC = 0.02f;

    private readonly Queue<(eDamageType Type, long Value)> damageEffectQueue = new();
    private readonly Queue<long> healEffectQueue = new();
    private readonly Queue<long> spChargeEffectQueue = new();
    private float nestingDamageEffectSec;
    private float nestingHealEffectSec;

    public void ShowSpChargeText(long inChargeValue) =>
        ShowText(inChargeValue, spChargeEffectQueue, ref nestingHealEffectSec, static (text, value) => text.PlaySpChargeEffect(value));

    private void ShowDamageText(eDamageType inDamageType, long inDamageValue) => ShowText(
        (inDamageType, inDamageValue), damageEffectQueue, ref nestingDamageEffectSec, static (text, hit) => text.PlayDamageEffect(hit.Item1, hit.Item2));

    private void ShowHealText(long inHealValue) =>
        ShowText(inHealValue, healEffectQueue, ref nestingHealEffectSec, static (text, value) => text.PlayHealEffect(value));

    private void ShowText<T>(T inValue, Queue<T> inQueue, ref float inSince, Action<DamageTextEffect, T> inPlay)
    {
        if (!Battle.Scene.SettingDMG) return;
        // Three blows at once, with 0.05 on the timer: the first plays and sets it to 0, the
        // others wait. With updates of 0.016 seconds the second plays after two of them, at 0.032.
        if (inSince < TEXT_EFFECT_NESTING_SEC)
        {
            inQueue.Enqueue(inValue);
            return;
        }
        inSince = 0;
        if (Battle.Spawn<DamageTextEffect>("DamageTextEffect", WorldPosition) is { } text) inPlay(text, inValue);
    }

    private void UpdateTexts(float inSeconds)
    {
        nestingDamageEffectSec += inSeconds;
        nestingHealEffectSec += inSeconds;
        if (nestingDamageEffectSec >= TEXT_EFFECT_NESTING_SEC && damageEffectQueue.TryDequeue(out var hit)) ShowDamageText(hit.Type, hit.Value);
        if (nestingHealEffectSec >= TEXT_EFFECT_NESTING_SEC && healEffectQueue.TryDequeue(out long heal)) ShowHealText(heal);
        // A heal just played has set the shared timer to 0, so a charge waits behind the heals in
        // line.
        if (nestingHealEffectSec >= TEXT_EFFECT_NESTING_SEC && spChargeEffectQueue.TryDequeue(out long charge)) ShowSpChargeText(charge);
    }

    private void ClearTexts()
    {
        damageEffectQueue.Clear();
        healEffectQueue.Clear();
    }
}
