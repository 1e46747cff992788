using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Battle.Control;

/// <summary>The run's modifiers.</summary>
public interface IBattleEffectControl : IIngameControlBase
{
    IReadOnlyList<ActiveBattleEffectData> ActiveStartBattleEffect { get; }

    IReadOnlyList<ActiveBattleEffectData> ActiveSelectBattleEffect { get; }

    /// <summary>The one the run began with, then the chosen one.</summary>
    IReadOnlyList<ActiveBattleEffectData> ActiveTotalBattleEffect { get; }

    /// <summary>Hard runs begin with a modifier.</summary>
    Task OfferStart();

    /// <summary>Some waves of hard runs let the player choose one, once.</summary>
    Task CheckBattleMode();

    /// <summary>From now on it rules the run; ends when everything has come that it brings at once.</summary>
    Task AddBattleEffect(BattleEffectInfo inAddBattleEffectData);

    bool GetBattleEffect(eBattleEffectType inGetBattleEffectType, [NotNullWhen(true)] out ActiveBattleEffectData? outData);
}
