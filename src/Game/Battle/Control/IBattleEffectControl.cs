/*
 * Lets the fight read the run's modifiers, as a whole list or one looked up by type.
 */
using System.Diagnostics.CodeAnalysis;
using Fair.Tables;

namespace Fair.Game.Battle.Control;

/// <summary>The run's modifiers.</summary>
public interface IBattleEffectControl
{
    IReadOnlyList<ActiveBattleEffectData> ActiveTotalBattleEffect { get; }

    bool GetBattleEffect(eBattleEffectType inGetBattleEffectType, [NotNullWhen(true)] out ActiveBattleEffectData? outData);
}
