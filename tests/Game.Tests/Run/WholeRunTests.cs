/*
 * Plays whole runs with a robot player and follows their result into the lobby, where rewards,
 * best wave and quests are checked. PlayerDays provides the hub and the steps between runs, and
 * the static ScenebaseSystem.CurrentScene shows where the player ends up. Two further tests hold
 * the result back with isSent: false and finish the exit task themselves, to see what happens when
 * sending goes another way.
 */
using Fair.Game.Battle.Tasks;
using Fair.Game.Tests.Player;
using Fair.Robots;

namespace Fair.Game.Tests.Run;

/// <summary>A run as a player lives it: from the lobby's start through all its waves to the rewards that wait back in the lobby.</summary>
public sealed class WholeRunTests : IDisposable
{
    private readonly PlayerDays days = new();

    /// <summary>
    /// Runs after the field initialiser, so both sources of luck start from seed 1 whatever
    /// building PlayerDays has drawn.
    /// </summary>
    public WholeRunTests() => (Luck.Well512, Luck.Chance) = (new Well512(1), new Chance(1));

    public void Dispose() => days.Dispose();

    [Fact]
    public void ARunPaysOnBothSides()
    {
        Assert.NotNull(days.Do(PlayerDays.Hub.Battle.TryBattleStart));
        // Read after the battle has started, so the comparison below covers the run and its
        // rewards alone.
        int gold = PlayerDays.Hub.Assets.Data.AssetData.Gold;
        var battle = days.PlayRun(new Beginner());
        int wave = battle.Wave.ClearWave;
        Assert.InRange(wave, 1, 20);
        Assert.Equal(eSceneType.LOBBY, ScenebaseSystem.CurrentScene!.SceneType);
        // Rewards wait until they are confirmed; the gold is compared only after that.
        PlayerDays.Hub.Reward.ConfirmAssetReward(isUpdate: true);
        PlayerDays.Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
        Assert.Equal(wave, PlayerDays.Hub.Battle.Data.UserBattleData.NormalData.BestWave);
        Assert.True(PlayerDays.Hub.Assets.Data.AssetData.Gold > gold);
        var summons = TableLoader.Table.DailyQuestInfo.Values.First(static row => row.QuestType == eDailyQuestType.SPAWN_UNIT);
        var log = battle.BattleLog;
        int all = log.NormalUnitCount + log.RareUnitCount + log.EpicUnitCount + log.LegendUnitCount + log.MythUnitCount;
        Assert.InRange(PlayerDays.Hub.Quest.GetQuestSlotValue(summons.Id).Value, 1, all - 1); // whoever came of merging was not summoned
        days.OpenContents();
        days.AssertInStep();
    }

    [Fact]
    public void ARunThatTheServerDoesNotKnowBeginsTheGameAnewAndPaysNothing()
    {
        days.Play(3);
        int gold = PlayerDays.Hub.Assets.Data.AssetData.Gold;
        // Unlike the other tests, no TryBattleStart comes right before this run, so the server has
        // no open battle to match its result.
        days.PlayRun(new Beginner(), isSent: false);
        var exit = ScenebaseSystem.CurrentScene!.TaskSystem.GetCurrentTask<BattleTaskExit>()!;
        days.Do(() => exit.Finish());
        Assert.Equal((eSceneType.SPLASH, gold), (ScenebaseSystem.CurrentScene!.SceneType, PlayerDays.Hub.Assets.Data.AssetData.Gold));
        Assert.Empty(PlayerDays.Hub.Reward.Data.UserRewardData.UnprocessedAssetReward);
    }

    [Fact]
    public void ACopyThatIsTooOldSendsItsResultAndBeginsAnew()
    {
        Assert.NotNull(days.Do(PlayerDays.Hub.Battle.TryBattleStart));
        days.PlayRun(new Beginner(), isSent: false);
        // Set once the run is over, so only the sending of the result meets the demand for a newer
        // version.
        UpdateChecker.ForceUpdateVersion = new Version(999, 0);
        days.Do(() => ScenebaseSystem.CurrentScene!.TaskSystem.GetCurrentTask<BattleTaskExit>()!.Finish());
        Assert.Equal(eSceneType.SPLASH, ScenebaseSystem.CurrentScene!.SceneType);
        // The rewards are kept for later even though the game returns to the splash scene.
        Assert.NotEmpty(PlayerDays.Hub.Reward.Data.UserRewardData.UnprocessedAssetReward);
    }
}
