/*
 * Applies a finished run to the player in three steps: Pay gives goods, Count feeds the tallies
 * and the album, and Enter updates the record of the mode. Counts reported by the game are clamped
 * to what the waves cleared allow, while the monsters beaten are worked out from the wave tables.
 * PayVideo also stands alone, for a video reported after the run was paid.
 */
using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>What the end of a run changes, apart from events and boards.</summary>
internal static class RunResult
{
    private const int BOSS_GRADE = 200;

    /// <summary>More of anything does not happen in the time of one wave.</summary>
    private const int MOST_PER_WAVE = 200;

    /// <summary>The goods of the last wave cleared, and those of each account level that its experience reaches.</summary>
    public static void Pay(Turn inTurn, Battle_SetBattleResult inResult, int inStaminaLevel, IReadOnlyDictionary<int, WaveInfoData> inWaves)
    {
        var role = inTurn.Role;
        // The video's gold is paid here, which is why the goods below are asked for without it.
        if (inResult.hasWatchedAd) PayVideo(role, inResult.clearWave, inStaminaLevel, inWaves);
        var goods = RunReward.Of(inWaves[inResult.clearWave], inResult.clearWave, inStaminaLevel, role.battlePass.isUpdatedTable, hasWatchedAd: false);
        long exp = goods.Where(row => row.Asset == eAssetType.USER_EXP).Sum(row => (long)row.Amount);
        // Worked out before the goods are given, while userExp still holds the value from before
        // the run.
        var levelUp = AccountLevelUp.Of(inTurn.Sheets.Account, role.account.userExp, exp);
        foreach (var (asset, amount) in goods.Concat(levelUp.Goods)) Goods.GiveAsset(role, asset, amount);
        // Owed only when the level is crossed: going from 9 to 11 owes the offer of level 10,
        // going from 10 to 12 does not.
        foreach (var (level, offer) in ((int, eTriggerType)[])[(10, eTriggerType.RANDOM_MYTHIC_UNIT), (15, eTriggerType.ALL_IN_ONE)])
            if (levelUp.PreLevel < level && levelUp.PostLevel >= level) Offers.Owe(role, offer);
    }

    /// <summary>The day's video brings the gold of the run once more.</summary>
    public static void PayVideo(GDRole inRole, int inClearWave, int inStaminaLevel, IReadOnlyDictionary<int, WaveInfoData> inWaves)
    {
        if (inRole.battle.todayWatchAdCount >= 1) return;
        inRole.battle.todayWatchAdCount++;
        // Find yields an amount of 0 when the wave brings no gold, and the day's video is used up
        // all the same.
        var gold = RunReward.Of(inWaves[inClearWave], inClearWave, inStaminaLevel, inRole.battlePass.isUpdatedTable, hasWatchedAd: false)
            .Find(row => row.Asset == eAssetType.GOLD);
        Goods.GiveAsset(inRole, eAssetType.GOLD, gold.Amount);
    }

    /// <summary>Counts what happened for quests, achievements, the lucky track and the album.</summary>
    public static void Count(Turn inTurn, Battle_SetBattleResult inResult, IReadOnlyDictionary<int, WaveInfoData> inWaves)
    {
        var (role, tally, tables) = (inTurn.Role, inTurn.Tally, inTurn.Tables);
        // One wave more than was cleared, for the one in which the run ended: 4 cleared waves
        // allow 1000.
        int most = MOST_PER_WAVE * (inResult.clearWave + 1);
        int Plausible(int inCount) => Math.Clamp(inCount, 0, most);

        // Repeated ids count once, and ids without a row or of the other mode drop out, so a golem
        // cannot be counted twice.
        var golems = (inResult.clearChallengeIds ?? []).Distinct().Select(tables.ChallengeWaveInfo.GetData).OfType<ChallengeWaveInfo>()
            .Where(row => row.ChallengeMode == inResult.battleMode).ToList();
        var beaten = RunReward.MonstersMet(inWaves, inResult.clearWave, golems);
        // A monster without a row in MonsterInfo compares as false and so counts as a common
        // enemy.
        int bosses = beaten.Where(monster => tables.MonsterInfo.GetData(monster.Key)?.Grade >= BOSS_GRADE).Sum(monster => monster.Value);
        var units = (inResult.spawnedUnitCount ?? []).Take(UnitGrowth.MYTH_GRADE).Select(Plausible).ToList();

        tally.Quest(eDailyQuestType.PLAY_BATTLE, 1);
        tally.Quest(eDailyQuestType.KILL_BOSS, bosses);
        // Bosses are taken off, so that no kill counts for both quests.
        tally.Quest(eDailyQuestType.KILL_ENEMY, beaten.Values.Sum() - bosses);
        tally.Quest(eDailyQuestType.SPAWN_UNIT, Plausible(inResult.spinUnitCount));
        tally.Add(eDeed.PLAY_RUN, 1);
        tally.Add(eDeed.SPIN, Plausible(inResult.totalSpinCount));
        tally.Add(eDeed.SUMMON_UNIT, units.Sum());
        // The last grade has the last place; a shorter list gives 0.
        tally.Add(eDeed.SUMMON_MYTH, units.ElementAtOrDefault(UnitGrowth.MYTH_GRADE - 1));
        tally.Add(eDeed.BEAT_BOSS, bosses);
        tally.Add(eDeed.COMBINE_ITEM, Plausible(inResult.equipMergeCount));
        tally.Add(eDeed.FULFIL_MISSION, Math.Clamp(inResult.clearMissionCount, 0, tables.BattleMissionInfo.Count));
        tally.Add(eDeed.BEAT_GOLEM, golems.Count);

        // The most the spins could bring: 10 spins with a best slot of 50 points allow 500.
        int mostPoints = Plausible(inResult.totalSpinCount) * tables.LuckyRankingSlotPoint.Values.Max(row => row.Point);
        role.ranking.luckyRanking.luckyPoint += Math.Clamp(inResult.luckyPoint, 0, mostPoints);
        foreach (var (monster, count) in beaten) Meet(role.monsterCollection.monsterCollectionList, monster, count);
    }

    /// <summary>Enters a run into the player's record of its mode.</summary>
    public static void Enter(GDBattleMode outMode, Battle_SetBattleResult inResult, int inWaves)
    {
        outMode.playCount++;
        // Counts each run through the last wave, not just the first.
        if (inResult.clearWave >= inWaves) outMode.clearCount++;
        // Only a higher wave replaces the record. A run that equals it keeps the old time, even if
        // it was faster, and adds to failedCount.
        if (inResult.clearWave > outMode.bestWave)
        {
            (outMode.bestWave, outMode.bestPlayTime) = (inResult.clearWave, Math.Max(0, inResult.playTime));
            outMode.correctionData.failedCount = 0;
        }
        else outMode.correctionData.failedCount++;
    }

    private static void Meet(List<GDMonsterCollectionData> inAlbum, int inMonster, int inCount)
    {
        var page = inAlbum.Find(one => one.id == inMonster);
        // The page starts with both marks off, and index 0 must exist for the next line.
        if (page == null) inAlbum.Add(page = new GDMonsterCollectionData { id = inMonster, discoverList = [false, false] });
        page.discoverList[0] = true;
        // Added as long, since an int sum could overflow before Min caps it.
        page.killCount = (int)Math.Min((long)page.killCount + inCount, int.MaxValue);
    }
}
