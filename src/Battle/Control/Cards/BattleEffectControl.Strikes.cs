/*
 * Runs the meteor and the lightning while a fight goes on. BattleUpdater asks IsDue for each of
 * them every time it is called, and IsDue keeps the countdown in the effect's own data. A due
 * strike picks random units from both sides and hits them with the damage data that Ready
 * prepares.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <summary>The two rules that strike by themselves, friend and foe alike.</summary>
public sealed partial class BattleEffectControl
{
    private const float METEOR_RANGE = 1.5f;
    private const float FLASH_SECONDS = 0.2f;

    private static readonly Vector2 meteorStart = new(15, 15);

    public override void BattleUpdater()
    {
        if (IsDue(eBattleEffectType.METEOR_BE, out var meteor)) DropMeteor(meteor);
        // The lightning spreads over several frames, so it runs on by itself and the update does
        // not wait for it.
        if (IsDue(eBattleEffectType.LIGHTNING_STRIKE_BE, out var lightning)) StrikeWithLightning(lightning).Forget();
    }

    /// <summary>The first one comes a full period after the first frame of its first fight.</summary>
    private bool IsDue(eBattleEffectType inType, [NotNullWhen(true)] out ActiveBattleEffectData? outData)
    {
        if (!GetBattleEffect(inType, out outData)) return false;
        if (outData.CoolTime > 0)
        {
            outData.CoolTime -= Stage.Current.Clock.Delta;
            return false;
        }
        // Exactly -1 marks a countdown that has not begun. One that has run out usually ends
        // slightly below 0, such as -0.01, and then counts as due at the next call.
        bool isFirstFrame = outData.CoolTime == -1;
        // The table holds hundredths of a second: 500 means a strike every 5 seconds.
        outData.CoolTime = outData.TableData.UpgradeValues[0] / 100f;
        return !isFirstFrame;
    }

    private void DropMeteor(ActiveBattleEffectData inMeteor)
    {
        var units = InBattle();
        // The countdown has already restarted, so a meteor without a target is skipped, not
        // postponed.
        if (units.Count == 0) return;
        var hit = Ready(inMeteor);
        hit.SetDamage(inMeteor.TableData.UpgradeValues[1], METEOR_RANGE);
        var goal = units[Battle.Well512.Below(units.Count)].WorldPosition;
        Battle.Launch("projectile_be_20032", goal + meteorStart, hit, goal, eUnitSide.NONE);
    }

    /// <summary>
    /// The values give the number of targets and the stun in hundredths of a second, 150 being 1.5
    /// seconds. Each target is taken off the list, so nobody is struck twice; 5 strikes on three
    /// units end after three.
    /// </summary>
    private async Task StrikeWithLightning(ActiveBattleEffectData inLightning)
    {
        int[] values = inLightning.TableData.UpgradeValues;
        var hit = Ready(inLightning);
        hit.SetDamage(0);
        hit.Stun(values[2] / 100f);
        var units = InBattle();
        for (int left = values[1]; left > 0 && units.Count > 0; left--)
        {
            var target = units[Battle.Well512.Below(units.Count)];
            units.Remove(target);
            target.PlayUnitBodyEffect(1, "Effect_be_20033");
            hit.Go(target);
            await Battle.Wait(FLASH_SECONDS);
            await Battle.WaitForPauseEnd();
            // Checked after both waits, since the fight may have ended in the meantime.
            if (!Battle.Scene.IsSimulatePhase) return;
        }
    }

    /// <summary>
    /// Copied because SpawnedAllUnits reuses its list, while the lightning removes entries and
    /// holds on to the result across frames.
    /// </summary>
    private List<UnitBase> InBattle() => [.. Battle.Unit.SpawnedAllUnits.Where(unit => unit.isInBattle)];

    /// <summary>Nobody's hit: it never misses its mark by luck, and no unit adds anything to it.</summary>
    private static UnitDamageData Ready(ActiveBattleEffectData inData)
    {
        // Created at the first strike and reused, one for each effect, so it has to be set up
        // again every time.
        var hit = inData.DamageData ??= new UnitDamageData(true);
        hit.Init();
        hit.Ready(null, true);
        return hit;
    }
}
