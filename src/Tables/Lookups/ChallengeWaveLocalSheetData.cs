/*
 * Splits the challenge rows into three dictionaries by type, each keyed by mode and sorted by
 * step, and reads the timing numbers and type weights from named settings. Both halves go through
 * SuffixOf, which decides what modes count: rows of another mode are dropped, and a setting asked
 * for another mode gives -1, or null for the weights. LookupKeys checks that the settings exist
 * under both suffixes.
 */
namespace Fair.Tables;

/// <summary>The ambushes of each mode, by what they guard, and when they come.</summary>
public sealed class ChallengeWaveLocalSheetData(DataContainer<ChallengeWaveInfo> inChallenges, DataContainer<ChallengeWaveSet> inSettings)
{
    public IReadOnlyDictionary<eBattleMode, IReadOnlyList<ChallengeWaveInfo>> AssetChallengeDic { get; } = ByMode(inChallenges, 1);
    public IReadOnlyDictionary<eBattleMode, IReadOnlyList<ChallengeWaveInfo>> EquipChallengeDic { get; } = ByMode(inChallenges, 2);
    public IReadOnlyDictionary<eBattleMode, IReadOnlyList<ChallengeWaveInfo>> UpgradeChallengeDic { get; } = ByMode(inChallenges, 3);

    public int FirstShowWave(eBattleMode inMode) => Setting("first_wave", inMode);

    public int SuccessCooltimeWave(eBattleMode inMode) => Setting("success_cooltime_wave", inMode);

    public int FaildCooltimeWave(eBattleMode inMode) => Setting("faild_cooltime_wave", inMode);

    /// <summary>The weight of each challenge type; null for no mode.</summary>
    public IReadOnlyDictionary<int, int>? RandomTypeProbs(eBattleMode inMode) => SuffixOf(inMode) is null ? null : new Dictionary<int, int>
    {
        [1] = Setting("gold_type_prob", inMode),
        [2] = Setting("equip_type_prob", inMode),
        [3] = Setting("upgrade_type_prob", inMode),
    };

    /// <summary>
    /// The key is the name plus the mode's suffix, so first_wave for HARD reads first_wave_h. The
    /// row is taken as present because LookupKeys lists the same names; a new setting here needs an
    /// entry there.
    /// </summary>
    private int Setting(string inName, eBattleMode inMode)
        => SuffixOf(inMode) is { } suffix ? inSettings.GetData(inName + suffix)!.SetValue : -1;

    private static string? SuffixOf(eBattleMode inMode) => inMode switch
    {
        eBattleMode.NORMAL => "_n",
        eBattleMode.HARD => "_h",
        _ => null,
    };

    /// <summary>A mode with any challenge has a list, if only an empty one, for every type.</summary>
    private static Dictionary<eBattleMode, IReadOnlyList<ChallengeWaveInfo>> ByMode(
        DataContainer<ChallengeWaveInfo> inChallenges, int inType)
        => inChallenges.Values.Where(row => SuffixOf((eBattleMode)row.ChallengeMode) is not null)
            .GroupBy(row => (eBattleMode)row.ChallengeMode)
            .ToDictionary(rows => rows.Key, IReadOnlyList<ChallengeWaveInfo> (rows)
                => [.. rows.Where(row => row.ChallengeType == inType).OrderBy(row => row.ChallengeStep)]);
}
