/*
 * Holds the run's modifiers and finds one by its type. The total list is built anew on each read
 * from the start list, which stays empty, and SelectedEffects. The offers and AddBattleEffect
 * complete at once and change nothing, so a modifier takes effect by being put into
 * SelectedEffects.
 */
using System.Diagnostics.CodeAnalysis;
using Fair.Tables;

namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IBattleEffectControl"/>
public sealed class BattleEffectControl(BattleManager inBattle) : IngameControlBase(inBattle), IBattleEffectControl
{
    public IReadOnlyList<ActiveBattleEffectData> ActiveStartBattleEffect { get; } = [];

    public IReadOnlyList<ActiveBattleEffectData> ActiveSelectBattleEffect => SelectedEffects;

    public IReadOnlyList<ActiveBattleEffectData> ActiveTotalBattleEffect => [.. ActiveStartBattleEffect, .. ActiveSelectBattleEffect];

    /// <summary>The arena sets them by hand.</summary>
    internal List<ActiveBattleEffectData> SelectedEffects { get; } = [];

    public Task OfferStart() => Task.CompletedTask;

    public Task OfferChoice() => Task.CompletedTask;

    public Task AddBattleEffect(BattleEffectInfo inAddBattleEffectData) => Task.CompletedTask;

    /// <summary>
    /// The first match wins, in list order; with no match the result is false and outData is null.
    /// </summary>
    public bool GetBattleEffect(eBattleEffectType inGetBattleEffectType, [NotNullWhen(true)] out ActiveBattleEffectData? outData) =>
        (outData = ActiveTotalBattleEffect.FirstOrDefault(effect => effect.TableData.EffectId == inGetBattleEffectType)) != null;
}
