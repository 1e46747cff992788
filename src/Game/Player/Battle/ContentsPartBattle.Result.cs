/*
 * Reports a finished run to the server and then lets the rest of the player's state follow.
 * FinishRun is the whole path: it awaits TryBattleResult, which sends the figures and takes over
 * the record that comes back, and stops there if the code is not 0. After that come ranking,
 * quests, goods, met monsters and the events. The goods are only queued in Hub.Reward here.
 */
using Fair.Game.Common;
using Fair.Game.Online;
using Fair.Game.Shell;
using Fair.Protocol;
using Fair.Rules;
using Fair.Rules.Records;
using Fair.Tables;

namespace Fair.Game.Player;

/// <summary>The end of a run.</summary>
public sealed partial class ContentsPartBattle
{
    private const int CLEAR_50 = 50;

    /// <summary>
    /// Sends the result and replaces the local record with the server's. A refusal or an answer
    /// without a body returns before any local record is touched.
    /// </summary>
    public async Task<(int Code, string Error)> TryBattleResult(int inClearWave, int inPlayTimeSec, bool isWatchedRewardAd, RunStatistics inRun)
    {
        // Read once before the wait, so the answer is filed under the mode that was reported, even
        // if the current battle changes meanwhile.
        var mode = CurBattleData.CurrentBattleMode;
        // Some lists carry meaning by position: the monster ids and their counts come from the
        // keys and values of one collection and pair up by index, and the spawned units run from
        // normal to myth. A change of order in one place alone would mix up the figures.
        var reply = await BattleService.SetBattleResult(new Battle_SetBattleResult
        {
            infoData = ContentsPartSystem.ConvertToGameInfoLogData(GetInfoLogData),
            resultData = ContentsPartSystem.ConvertToGameResultLogData(LogOf(inClearWave, inPlayTimeSec, isWatchedRewardAd, inRun)),
            battleMode = (int)mode,
            luckyPoint = inRun.LuckyRankingPoint,
            clearWave = inClearWave,
            playTime = inPlayTimeSec,
            clearChallengeIds = [.. inRun.ClearChallengeIds],
            lastKilledMonsterIds = [.. inRun.LastKilledMonsterCount.Keys],
            lastKilledMonsterCount = [.. inRun.LastKilledMonsterCount.Values],
            costRatio = CurBattleData.UseStaminaLevel,
            hasWatchedAd = isWatchedRewardAd,
            clearMissionCount = inRun.MissionClearCount,
            getNormalEquipCount = inRun.NormalEquipCount,
            equipMergeCount = inRun.MergeEquipCount,
            equipMountCount = inRun.MountEquipCount,
            getEpicUpgradeCount = inRun.EpicUpgradeCount,
            getLegendUpgradeCount = inRun.LegendaryUpgradeCount,
            upgradeSpinCount = inRun.TotalUpgradeSpinCount,
            unitSpinCount = inRun.TotalUnitSpinCount,
            coinSpinCount = inRun.TotalGoldSpinCount,
            totalSpinCount = inRun.TotalSpinCount,
            spawnedUnitCount = [inRun.NormalUnitCount, inRun.RareUnitCount, inRun.EpicUnitCount, inRun.LegendUnitCount, inRun.MythUnitCount],
        });
        if (reply.code != 0 || reply.GetData() is not { } answer) return (reply.code, reply.error);

        UserBattleData.todayWatchAdCount = answer.rewardAdCount;
        var record = ContentsPartSystem.ConvertToGameBattleMode(answer.resultBattle);
        // HARD has a record of its own; any other mode lands in the normal one.
        if (mode == eBattleMode.HARD) UserBattleData.hardData = record;
        else UserBattleData.normalData = record;
        // Looks at the record just received, so clearCount already includes this run: the mark is
        // set when the count stands at 1 and the run reached wave 50 or more in normal mode.
        if (mode == eBattleMode.NORMAL && inClearWave >= CLEAR_50 && record.clearCount == 1) SPlayerPrefs.SetInt(nameof(PlayerPrefDefines.CLEAR_50), 1);
        Hub.Quest.UpdateAchievement(ContentsPartSystem.ConvertToAchievementData(answer.updateAchievement));
        return (0, reply.error);
    }

    /// <summary>
    /// The entry for the end of a run. Code and error of the server are handed back unchanged, and
    /// with a code other than 0 nothing after the report happens.
    /// </summary>
    public async Task<(int Code, string Error)> FinishRun(int inClearWave, int inPlayTimeSec, bool isWatchedRewardAd, RunStatistics inRun)
    {
        var result = await TryBattleResult(inClearWave, inPlayTimeSec, isWatchedRewardAd, inRun);
        if (result.Code != 0) return result;
        Hub.Ranking.CheckReset();
        Hub.Ranking.SetLuckyPoint();
        Hub.Quest.SyncQuests();
        // A wave that the table doesn't have gives no goods and no met monsters, but the events
        // below still hear of the run.
        if (waves.GetWaveData(CurBattleData.CurrentBattleMode) is { } table && table.TryGetValue(inClearWave, out var wave))
        {
            AddRewards(RunReward.Of(wave, inClearWave, CurBattleData.UseStaminaLevel, Hub.BattlePass.UserBattlePassData.isUpdatedTable, isWatchedRewardAd));
            // Ids whose lookup gives null drop out here, so MonstersMet gets real rows only.
            var challenges = inRun.ClearChallengeIds.Select(TableLoader.Table.ChallengeWaveInfo.GetData).OfType<ChallengeWaveInfo>();
            Hub.MonsterCollection.ConfirmDiscover(RunReward.MonstersMet(table, inClearWave, challenges));
        }
        await Hub.RotateEvent.SetLuckyRunMyWave(inClearWave);
        // Grows in step with the waves: a run without a cleared wave adds 0 points, ten waves add
        // ten times the constant.
        await Hub.RotateEvent.AddSpinWheelPoint(RunReward.SPIN_POINTS_PER_WAVE * inClearWave);
        return result;
    }

    /// <summary>
    /// The short form for the log: result_type is 1 from the first cleared wave on and 0 for a run
    /// that cleared none.
    /// </summary>
    private static BattleResultLogData LogOf(int inClearWave, int inPlayTimeSec, bool isWatchedRewardAd, RunStatistics inRun) => new()
    {
        clear_wave = inClearWave,
        result_type = inClearWave > 0 ? 1 : 0,
        play_time = inPlayTimeSec,
        watch_reward_ad = isWatchedRewardAd ? 1 : 0,
        spin_legend_count = inRun.LegendarySpinCount,
        spin_epic_count = inRun.EpicSpinCount,
        upgrade_legend_count = inRun.LegendaryUpgradeCount,
        upgrade_epic_count = inRun.EpicUpgradeCount,
        myth_unit_count = inRun.MythUnitCount,
        get_equip_count = inRun.TotalEquipCount,
    };

    /// <summary>The goods of the run wait for the lobby, and with them those of each level its experience reaches.</summary>
    private void AddRewards(List<(eAssetType Asset, int Amount)> inGoods)
    {
        // Added up as long, since several int amounts together could pass the range of int.
        long exp = inGoods.Where(static row => row.Asset == eAssetType.USER_EXP).Sum(static row => (long)row.Amount);
        // The experience so far and the gain go in separately, so userExp must not contain the
        // gain of this run yet; otherwise it would count twice and the levels would be wrong.
        var levelUp = AccountLevelUp.Of(GameControl.LocalSheet.Account, Hub.Account.AccountData.userExp, exp);
        Hub.Reward.AddAssetReward([.. inGoods.Select(Row)]);
        Hub.Reward.AddLevelUpReward(new LevelUpRewardLocalData(levelUp.PreLevel, levelUp.PostLevel, [.. levelUp.Goods.Select(Row)]));

        // Serves both the goods of the run and those of the level-ups; the number of the asset
        // type is the id of the row.
        static AssetRewardLocalData Row((eAssetType Asset, int Amount) inGood) => new((int)inGood.Asset, (uint)inGood.Amount);
    }
}
