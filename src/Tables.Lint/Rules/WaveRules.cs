/*
 * Checks the normal, hard and challenge waves: that their monsters exist, their arrays match in
 * length, their rewards can be given and their difficulty doesn't drop sharply. Check turns both
 * wave sheets into Wave records and runs CheckWaves on each separately, so health is compared only
 * within one mode. Challenge rows have another form and are checked directly. Findings go to the
 * Lint object.
 */
namespace Fair.Tables.Lint;

/// <summary>Who comes in which wave, and what the wave pays.</summary>
internal static class WaveRules
{
    private const int LESSER_BOSS = 3, BOSS = 200;

    public static void Check(Lint lint)
    {
        var t = lint.Tables;
        lint.Expect("WaveInfo", t.WaveInfo.Count % 10 == 0 && t.WaveInfo.Count == t.HardWaveInfo.Count);
        CheckWaves(lint, Wave.AllOf(t.WaveInfo));
        CheckWaves(lint, Wave.AllOf(t.HardWaveInfo));

        // An effect counts for a wave when the row's id lies between OpenWave and CloseWave, both
        // included.
        foreach (var row in t.HardWaveInfo.Values.Where(row => row.SelectBattleEffect))
            lint.Expect(row, t.BattleEffectInfo.Values.Count(effect => effect.isUse && effect.EffectType == 2 && effect.SelectWeight > 0
                && effect.OpenWave <= row.Id && effect.CloseWave >= row.Id) >= 4, "four modifiers to choose from");

        foreach (var row in t.ChallengeWaveInfo.Values)
        {
            // The four reward arrays are read side by side, so RewardType sets the length the
            // others must have.
            int count = row.RewardType.Length;
            lint.Expect(row, row.RewardId.Length == count && row.RewardValue.Length == count && row.RewardProb.Length == count);
            lint.Expect(row, row.RewardProb.Contains(10000));
            lint.Expect(row, lint.Caches.MonsterInfo.MonsterDic.ContainsKey(row.ChallengeUnitId));
        }
    }

    private static void CheckWaves(Lint lint, Wave[] waves)
    {
        var monsters = lint.Caches.MonsterInfo.MonsterDic;
        // Health of the last wave that reached the comparison; boss waves and broken ones leave it
        // unchanged.
        long before = 0;
        foreach (var wave in waves)
        {
            bool isKnown = wave.Monsters.Concat(wave.Explained).All(monsters.ContainsKey);
            bool isWhole = wave.Lanes.All(lane => lane.Levels.Length >= lane.Ids.Length && lane.Counts.Length >= lane.Ids.Length);
            lint.Expect(wave.Row, isKnown, "monsters that exist");
            lint.Expect(wave.Row, isWhole, "a level and a count for each entry of a lane");
            CheckRewards(lint, wave);
            // The lookups and indexing below would throw on an unknown monster or a short array.
            // Rewards don't depend on either, so they are checked before this.
            if (!isKnown || !isWhole) continue;

            lint.Expect(wave.Row, wave.Monsters.Any(), "somebody to fight");
            lint.Expect(wave.Row, wave.Lanes.All(lane => lane.Ids.Length <= 4), "at most four entries a lane");
            lint.Expect(wave.Row, wave.Lanes.SelectMany(lane => lane.Counts).All(count => count is >= 1 and <= 3), "counts from 1 to 3");
            bool hasBoss = wave.Monsters.Any(id => monsters[id].Grade is LESSER_BOSS or BOSS);
            lint.Expect(wave.Row, wave.BossLevel > 0 == hasBoss, "a boss level exactly where a boss stands");
            if (hasBoss) continue;

            // HealthOf returns long, so the product and the sums are long too.
            long health = wave.Lanes.Sum(lane => lane.Ids.Select((id, i) => lane.Counts[i] * HealthOf(monsters[id], lane.Levels[i])).Sum());
            // Whole numbers express a floor of 60 percent: after 1000 health, 600 passes and 599
            // draws advice. The first wave is compared with 0 and passes.
            lint.Advise(wave.Row, health * 10 >= before * 6, "no wave to be far easier than the one before");
            before = health;
        }
    }

    private static void CheckRewards(Lint lint, Wave wave)
    {
        lint.Expect(wave.Row, wave.ClearReward is [_, > 0, _], "experience, gold and tokens for clearing it");
        // The pattern comes first, so reward[0] and reward[1] are read only from a pair. Kind 4
        // must name a known unit and kind 5 an artifact in use; other kinds from 0 to 6 need just
        // a positive second number.
        foreach (int[] reward in wave.FirstRewards)
            lint.Expect(wave.Row, reward is [>= 0 and <= 6, > 0] && reward[0] switch
            {
                4 => lint.Caches.UnitInfo.UnitDic.ContainsKey(reward[1]),
                5 => lint.Tables.ArtifactInfo.GetData(reward[1]) is { isUse: true },
                _ => true,
            }, "a first reward that exists");
    }

    /// <summary>
    /// Rounds each level's step up as CheckGrowth does: 100 health with ratio 0.25 at level 3 gives
    /// 100 + 2 x 25 = 150.
    /// </summary>
    private static long HealthOf(MonsterInfo inMonster, int inLevel)
        => inMonster.HpValue + (inLevel - 1) * (long)Math.Ceiling(inMonster.HpValue * (double)(decimal)inMonster.HpUpgradePerValue);
}
