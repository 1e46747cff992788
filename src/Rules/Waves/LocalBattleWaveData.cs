/*
 * Turns the wave tables of normal and hard mode into one common shape, keyed by wave number. A
 * setter for each mode converts its rows and replaces that mode's dictionary, and GetWaveData
 * picks the dictionary by mode. Lane joins ids, levels and counts by index, so the levels, and the
 * counts where given, must be at least as long as the ids.
 */
using Fair.Tables;

namespace Fair.Rules;

/// <summary>The waves of both modes, by their numbers.</summary>
public interface ILocalBattleWaveData
{
    IReadOnlyDictionary<int, WaveInfoData> NormalWaveData { get; }
    IReadOnlyDictionary<int, WaveInfoData> HardWaveData { get; }

    /// <summary>None for no mode.</summary>
    IReadOnlyDictionary<int, WaveInfoData>? GetWaveData(eBattleMode inMode);
}

public sealed class LocalBattleWaveData : ILocalBattleWaveData
{
    /// <summary>
    /// Empty until the setter has run, so an early lookup finds no wave instead of meeting null.
    /// </summary>
    public IReadOnlyDictionary<int, WaveInfoData> NormalWaveData { get; private set; } = new Dictionary<int, WaveInfoData>();
    public IReadOnlyDictionary<int, WaveInfoData> HardWaveData { get; private set; } = new Dictionary<int, WaveInfoData>();

    public IReadOnlyDictionary<int, WaveInfoData>? GetWaveData(eBattleMode inMode) => inMode switch
    {
        eBattleMode.NORMAL => NormalWaveData,
        eBattleMode.HARD => HardWaveData,
        _ => null,
    };

    /// <summary>
    /// ToDictionary reads the rows at once, and the property changes only after the last one. A
    /// duplicate Id throws and leaves the former waves in place.
    /// </summary>
    public void SetNormalWaveInfoData(IEnumerable<WaveInfo> inRows) => NormalWaveData = inRows.ToDictionary(static row => row.Id, static row => new WaveInfoData
    {
        FirstReward = Pair(row.FirstReward),
        FirstPremiumReward = Pair(row.FirstPremiumReward),
        ClearReward = [.. row.ClearReward],
        Lane01Monsters = Lane(row.Lane01Id, row.Lane01Level, row.Lane01Count),
        Lane02Monsters = Lane(row.Lane02Id, row.Lane02Level, row.Lane02Count),
        Lane03Monsters = Lane(row.Lane03Id, row.Lane03Level, row.Lane03Count),
        Lane04Monsters = Lane(row.Lane04Id, row.Lane04Level, row.Lane04Count),
        WaveRewardCoin = row.RewardCoin,
        BossLevel = row.BossLevel,
        WaveInfoMonsterIds = [.. row.WaveMonsterInfo],
    });

    /// <summary>
    /// Hard rows pass no counts, so each id stands for one monster, and they alone set
    /// isBattleEffect.
    /// </summary>
    public void SetHardWaveInfoData(IEnumerable<HardWaveInfo> inRows) => HardWaveData = inRows.ToDictionary(static row => row.Id, static row => new WaveInfoData
    {
        FirstReward = Pair(row.FirstReward),
        FirstPremiumReward = Pair(row.FirstPremiumReward),
        ClearReward = [.. row.ClearReward],
        Lane01Monsters = Lane(row.Lane01Id, row.Lane01Level),
        Lane02Monsters = Lane(row.Lane02Id, row.Lane02Level),
        Lane03Monsters = Lane(row.Lane03Id, row.Lane03Level),
        Lane04Monsters = Lane(row.Lane04Id, row.Lane04Level),
        WaveRewardCoin = row.RewardCoin,
        BossLevel = row.BossLevel,
        WaveInfoMonsterIds = [.. row.WaveMonsterInfo],
        isBattleEffect = row.SelectBattleEffect,
    });

    /// <summary>
    /// Takes the first two values and ignores the rest: [4, 12] gives (4, 12). Fewer than two give
    /// (-1, -1), which FirstClearReward reads as no reward.
    /// </summary>
    private static (int Key, int Value) Pair(int[] inReward) => inReward is [var key, var value, ..] ? (key, value) : (-1, -1);

    /// <summary>Without counts, one comes at each place.</summary>
    private static List<WaveMonsterLaneData>? Lane(int[] inIds, int[] inLevels, int[]? inCounts = null) =>
        inIds.Length == 0 ? null : [.. inIds.Select((id, i) => new WaveMonsterLaneData(id, inLevels[i], inCounts?[i] ?? 1))];
}
