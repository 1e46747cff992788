namespace Fair.Tables.Lint;

/// <summary>Who comes in which wave, and what the wave pays.</summary>
internal static class WaveRules
{
    private const int LesserBoss = 3, Boss = 200;

    public static void Check(Lint lint)
    {
        var t = lint.Tables;
        lint.Expect("WaveInfo", t.WaveInfo.Count % 10 == 0 && t.WaveInfo.Count == t.HardWaveInfo.Count);
        long before = 0;
        foreach (var row in t.WaveInfo.Values)
            CheckWave(lint, row, Lanes.Of(row), row.BossLevel, row.WaveMonsterInfo, [row.ClearReward, row.FirstReward, row.FirstPremiumReward], ref before);
        before = 0;
        foreach (var row in t.HardWaveInfo.Values)
        {
            CheckWave(lint, row, Lanes.Of(row), row.BossLevel, row.WaveMonsterInfo, [row.ClearReward, row.FirstReward, row.FirstPremiumReward], ref before);
            if (row.SelectBattleEffect)
                lint.Expect(row, t.BattleEffectInfo.Values.Count(effect => effect.isUse && effect.EffectType == 2 && effect.SelectWeight > 0
                    && effect.OpenWave <= row.Id && effect.CloseWave >= row.Id) >= 4, "four modifiers to choose from");
        }

        foreach (var row in t.ChallengeWaveInfo.Values)
        {
            int count = row.RewardType.Length;
            lint.Expect(row, row.RewardId.Length == count && row.RewardValue.Length == count && row.RewardProb.Length == count);
            lint.Expect(row, row.RewardProb.Contains(10000));
            lint.Expect(row, lint.Caches.MonsterInfo.MonsterDic.ContainsKey(row.ChallengeUnitId));
        }
    }

    private static void CheckWave(Lint lint, ITableData row, Lane[] lanes, int bossLevel, int[] explained, int[][] rewards, ref long before)
    {
        var monsters = lint.Caches.MonsterInfo.MonsterDic;
        int[] ids = [.. lanes.SelectMany(lane => lane.Ids).Concat(explained)];
        lint.Expect(row, ids.All(monsters.ContainsKey), "monsters that exist");
        if (!ids.All(monsters.ContainsKey)) return;

        lint.Expect(row, lanes.Any(lane => lane.Ids.Length > 0), "somebody to fight");
        lint.Expect(row, lanes.All(lane => lane.Ids.Length <= 4 && lane.Levels.Length >= lane.Ids.Length && lane.Counts.Length >= lane.Ids.Length),
            "at most four entries a lane, each with level and count");
        lint.Expect(row, lanes.SelectMany(lane => lane.Counts).All(count => count is >= 1 and <= 3), "counts from 1 to 3");

        bool hasBoss = lanes.SelectMany(lane => lane.Ids).Any(id => monsters[id].Grade is LesserBoss or Boss);
        lint.Expect(row, bossLevel > 0 == hasBoss, "a boss level exactly where a boss stands");

        lint.Expect(row, rewards[0] is [_, > 0, _], "experience, gold and tokens for clearing it");
        foreach (int[] reward in rewards[1..])
            lint.Expect(row, reward is [>= 0 and <= 6, > 0] && reward[0] switch
            {
                4 => lint.Caches.UnitInfo.UnitDic.ContainsKey(reward[1]),
                5 => lint.Tables.ArtifactInfo.GetData(reward[1]) is { isUse: true },
                _ => true,
            }, "a first reward that exists");

        long health = lanes.Sum(lane => lane.Ids.Select((id, i) => lane.Counts[i] * HealthOf(monsters[id], lane.Levels[i])).Sum());
        lint.Advise(row, hasBoss || health * 10 >= before * 6, "no wave to be far easier than the one before");
        if (!hasBoss) before = health;
    }

    private static long HealthOf(MonsterInfo inMonster, int inLevel)
        => inMonster.HpValue + (inLevel - 1) * (long)Math.Ceiling(inMonster.HpValue * (double)(decimal)inMonster.HpUpgradePerValue);
}
