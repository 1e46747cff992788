/*
 * Answers six of the battle's interfaces from one object with plain state. The caller fills the
 * public properties, and the explicit interface members show the same collections as read-only, so
 * later changes are seen without any notice.
 */
using System.Diagnostics.CodeAnalysis;
using Fair.Game.Battle.Control;
using Fair.Game.Battle.Units;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Game.Battle.Arena;

/// <summary>What a run has gathered so far: coins, stat cards, modifiers, artifacts. Set by hand.</summary>
public sealed class ArenaRun : IAssetControl, IUpgradeControl, IBattleEffectControl, IWaveControl, IMissionControl, IBattlePlayer
{
    public int CurrentCoin { get; set; }

    public Dictionary<eUnitStatType, int> StatUpgrades { get; } = [];

    public List<ActiveBattleEffectData> Modifiers { get; } = [];

    public Dictionary<int, int> Artifacts { get; } = [];

    public int CurrentWave { get; set; } = 1;

    public IReadOnlyList<IReadOnlyList<WaveMonsterLaneData>> CurrentLanes { get; set; } = [];

    IReadOnlyDictionary<eUnitStatType, int> IUpgradeControl.ActiveStatUpgradeDic => StatUpgrades;

    IReadOnlyList<ActiveBattleEffectData> IBattleEffectControl.ActiveTotalBattleEffect => Modifiers;

    IReadOnlyDictionary<int, int> IBattlePlayer.ArtifactLevels => Artifacts;

    /// <summary>
    /// The return value is the amount added, not the new total; the effect id plays no part.
    /// </summary>
    public int AddCoin(int inAddValue, int inEffectId)
    {
        CurrentCoin += inAddValue;
        return inAddValue;
    }

    /// <summary>
    /// Coins stop at zero: taking 50 from 30 leaves 0, and the caller is not told of the shortfall.
    /// </summary>
    public void RemoveCoin(int inRemoveValue) => CurrentCoin = Math.Max(0, CurrentCoin - inRemoveValue);

    /// <summary>
    /// The first modifier with this effect id wins, so order in the list matters; without a match
    /// outData is null and the result false.
    /// </summary>
    public bool GetBattleEffect(eBattleEffectType inGetBattleEffectType, [NotNullWhen(true)] out ActiveBattleEffectData? outData) =>
        (outData = Modifiers.Find(modifier => modifier.TableData.EffectId == inGetBattleEffectType)) != null;

    public void UpdateMission(int inMissionFunc) { }
}
