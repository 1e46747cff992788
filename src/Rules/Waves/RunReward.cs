using Fair.Tables;

namespace Fair.Rules;

/// <summary>What a run brings.</summary>
public static class RunReward
{
    public const int SPIN_POINTS_PER_WAVE = 20;
    private const int LEGACY_PASS_EXP = 25;

    private static readonly eAssetType[] kinds = [eAssetType.USER_EXP, eAssetType.GOLD, eAssetType.PICKUP_TOKEN];

    /// <summary>The goods in the order the result shows them; the last wave cleared pays.</summary>
    /// <param name="inStaminaLevel">1 to 3: everything but the pass experience is multiplied by it.</param>
    /// <param name="isUpdatedTable">The player is on the new pass.</param>
    /// <param name="hasWatchedAd">The day's video: the gold comes once more.</param>
    public static List<(eAssetType Asset, int Amount)> Of(WaveInfoData inWave, int inClearWave, int inStaminaLevel, bool isUpdatedTable, bool hasWatchedAd)
    {
        List<(eAssetType Asset, int Amount)> goods =
            [.. kinds.Zip(inWave.ClearReward, (kind, amount) => (kind, amount * inStaminaLevel)).Where(static row => row.Item2 > 0)];
        var gold = goods.Find(static row => row.Asset == eAssetType.GOLD);
        goods.Add((eAssetType.PASS_EXP, inClearWave * (isUpdatedTable ? 1 : LEGACY_PASS_EXP)));
        if (hasWatchedAd && gold.Amount > 0) goods.Add(gold);
        return goods;
    }

    /// <summary>Everyone who came up to the last wave cleared, and the golems beaten in between, with their numbers.</summary>
    public static Dictionary<int, int> MonstersMet(
        IReadOnlyDictionary<int, WaveInfoData> inWaves, int inClearWave, IEnumerable<ChallengeWaveInfo> inChallenges)
    {
        var met = new Dictionary<int, int>();
        foreach (var monster in inWaves.Where(wave => wave.Key <= inClearWave).SelectMany(static wave => wave.Value.Monsters))
            if (monster.Id > 0) met[monster.Id] = met.GetValueOrDefault(monster.Id) + monster.Count;
        foreach (var challenge in inChallenges) met[challenge.ChallengeUnitId] = met.GetValueOrDefault(challenge.ChallengeUnitId) + 1;
        return met;
    }
}
