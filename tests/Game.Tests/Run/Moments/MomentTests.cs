/*
 * Plays the high points of a run, such as a merge, a defeat, a record, the last victory, a boss's
 * fall and a myth's arrival, and films most of them. Each test brings a HandRun to the moment,
 * takes pictures while time passes, and asserts what must be on the screen or which scene task has
 * been reached. Taking pictures is what moves the clock here, so the counts and gaps given to
 * Film.Take also decide when the assertions look. To reach a later wave, waves are confirmed
 * unfought, and ReadyWave then sets up the one wanted.
 */
using System.Numerics;
using Fair.Game.Battle.Hud;
using Fair.Game.Battle.Popups;
using SkiaSharp;

namespace Fair.Game.Tests.Run.Moments;

/// <summary>The great moments of a run, each left as a row of pictures.</summary>
public sealed class MomentTests
{
    private static readonly SKRect screen = new(0, 0, Stage.Width, Stage.Height);

    private readonly HandRun run = new();

    private BattleManager Battle => run.Battle;

    [Theory]
    [InlineData(101005, 2)]
    [InlineData(103003, 4)]
    public void ThreeFriendsBecomeOne(int friend, int grade)
    {
        Battle.Unit.AddUnit([101007, 101007, 102001, friend, friend, friend], eArrival.None);
        run.Wait(1);
        int trio = Battle.Slot.PlayerSlotDic.First(slot => slot.Value.UnitId == friend).Key;
        var stone = run.PlaceOf(trio);
        // Shows the surroundings of the trio's stone, cut off at the right edge of the stage. The
        // grade in the name keeps the two cases from overwriting each other's sheet.
        using var film = new Film($"merge-{grade}", run, new SKRect(stone.X - 230, stone.Y - 300, Math.Min(Stage.Width, stone.X + 230), stone.Y + 130), 12);
        film.Take(1, 0);
        run.Finger.Press(run.PlaceOf(trio));
        run.Wait(0.3);
        film.Take(1, 0);
        run.Finger.Press("Merge");
        film.Take(22, 0.04);
        // The merged friend is the newest unit, so it has the highest spawnId.
        Assert.Equal(grade, Battle.Unit.SpawnedPlayerUnits.MaxBy(static unit => unit.spawnId)!.UnitGrade);
    }

    [Fact]
    public void WhoFightsOnAtOnceHasTheMergedFriendWithHim()
    {
        Battle.Unit.AddUnit([104003, 103003, 103003, 103003], eArrival.None);
        Battle.Unit.MergeUnit(Battle.Slot.PlayerSlotDic.First(static slot => slot.Value.UnitId == 103003).Key);
        var friend = Battle.Unit.SpawnedPlayerUnits.MaxBy(static unit => unit.spawnId)!;
        // Makes sure that the merge is still being shown when the wave starts; otherwise the test
        // would not reach the case it is about.
        Assert.False(friend.IsSeen);
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        Assert.True(friend is { IsSeen: true, activeSimulation: true });
    }

    [Fact]
    public void ALostBossFightCanBeLookedAt()
    {
        run.Wait(0.5);
        while (Battle.Wave.CurrentWave < 10) Battle.Wave.ConfirmWave();
        // Confirming only counts the waves up; the tenth has to be made ready before it can start.
        Battle.ReadyWave();
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Wait(1);
        using var film = new Film("defeat", run, screen, 9);
        film.Take(1, 0);
        foreach (var friend in Battle.Unit.SpawnedPlayerUnits) friend.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        film.Take(5, 0.12);
        run.WaitFor(eSceneTaskType.BATTLE_RESULT);
        film.Take(8, 0.12);
        // Pressing inside the result must not dismiss it, as the assertion after these pictures
        // shows. The touch on open space that follows does, within 7 times 0.12 seconds.
        run.Finger.Press(Texts.BattleLogTaken);
        film.Take(6, 0.2);
        Assert.Equal(eSceneTaskType.BATTLE_RESULT, run.Scene.TaskSystem.CurrentSceneTask);
        run.Finger.Press(new Vector2(540, 800));
        film.Take(7, 0.12);
        Assert.Equal(eSceneTaskType.BATTLE_EXIT, run.Scene.TaskSystem.CurrentSceneTask);
    }

    /// <summary>A defeat is no feast: the light comes with the words that say why.</summary>
    [Fact]
    public void ARecordIsPraisedOnceTheLostRunHasBeenTold()
    {
        run.Wait(0.5);
        while (Battle.Wave.CurrentWave < 10) Battle.Wave.ConfirmWave();
        Battle.ReadyWave();
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        foreach (var friend in Battle.Unit.SpawnedPlayerUnits) friend.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        run.WaitFor(eSceneTaskType.BATTLE_EXIT);
        using var film = new Film("record", run, screen, 9);
        // Four pictures take 0.56 seconds, in which neither praise nor confetti may appear. The
        // fourteen after them add 1.4 seconds, and by then both must be there.
        film.Take(4, 0.14);
        Assert.Equal((false, false), (run.Finger.Sees(Texts.BattleResultBest), IsFeast()));
        film.Take(14, 0.1);
        Assert.Equal((true, true), (run.Finger.Sees(Texts.BattleResultBest), IsFeast()));

        // Asks for live confetti, because a node may be in the scene before it has begun to fall.
        bool IsFeast() => run.Scene.FindAll<Confetti>().Any(static confetti => confetti.IsLive);
    }

    [Theory]
    [InlineData(eBattleMode.NORMAL)]
    [InlineData(eBattleMode.HARD)]
    public void TheLastVictoryIsTheGreatest(eBattleMode mode)
    {
        var last = new HandRun(mode);
        while (last.Battle.Wave.CurrentWave < last.Battle.Wave.MaxWave) last.Battle.Wave.ConfirmWave();
        last.Battle.ReadyWave();
        last.Battle.Unit.AddUnit([101007, 102001, 103003, 103003, 104003, 104007], eArrival.None);
        last.StartWave();
        last.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // The friends have to outlast the 27 rounds below, or the run could end as a defeat.
        foreach (var friend in last.Battle.Unit.SpawnedPlayerUnits) friend.statData.currentHp = int.MaxValue;
        using var film = new Film($"whole-run-{mode}".ToLowerInvariant(), last, screen, 9);
        for (int i = 0; i < 27; i++)
        {
            // Strikes in every round, because monsters left behind by the fallen appear later. 27
            // rounds of 0.16 seconds give them 4.3 seconds.
            foreach (var monster in last.Battle.Unit.SpawnedEnemyUnits.Concat(last.Battle.Unit.SpawnedConsumableEnemyUnits))
                monster.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true); // some leave others behind
            film.Take(1, 0.16);
        }
        Assert.Equal(eSceneTaskType.BATTLE_EXIT, last.Scene.TaskSystem.CurrentSceneTask);
        Assert.True(last.Finger.Sees(Texts.BattleResultWhole));
    }

    /// <summary>The lesser ones have other numbers than the great ones whose shape they share.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(15)]
    public void ABossFallsAndLiesUnderHisOwnBanner(int wave)
    {
        // Puts popups on the run's scene before the fight, so that the banner can be found there
        // at the end.
        Battle.Popups = new BattlePopups(run.Scene);
        Battle.Unit.AddUnit([101007, 101007, 102001, 103003, 103003, 103003, 104003, 104003, 104007], eArrival.None);
        while (Battle.Wave.CurrentWave < wave) Battle.Wave.ConfirmWave();
        Battle.ReadyWave();
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Wait(2);
        // Remembered while the boss still stands: the spawned monster of the highest grade. His
        // banner must later show the same picture, which would fail if a lesser boss got that of a
        // greater one.
        string boss = Battle.Unit.SpawnedEnemyUnits.MaxBy(static monster => monster.InfoData.Grade)!.unitGO.Picture;
        int coins = Battle.Asset.CurrentCoin;
        using var film = new Film($"boss-{wave}", run, screen, 9);
        film.Take(1, 0);
        foreach (var monster in Battle.Unit.SpawnedEnemyUnits) monster.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        film.Take(26, 0.08);
        var banner = Assert.Single(run.Scene.FindAll<Triumph>());
        Assert.Contains(banner.FindAll<Figure>(), figure => figure.Picture == boss);
        // The banner has to name what the victory really brought, so the sum is the difference in
        // coins and not a number from a table.
        Assert.True(run.Finger.Sees(Texts.CoinsWon(Battle.Asset.CurrentCoin - coins)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AMythIsGreetedOnceTheBookIsGoneAndATouchEndsThat(bool isTouched)
    {
        run.Wait(1);
        // Takes a recipe that is in use and whose myth the player owns at level 1 or more, since
        // others could not be summoned.
        var recipe = Battle.Table.UnitCombinationInfo.Values.First(static recipe => recipe.isUse && BattleManager.Instance.Player.GetUnitLevel(recipe.Id) > 0);
        Battle.Unit.AddUnit([.. recipe.CombinationUnitIds, 101007, 102001], eArrival.None);
        run.Finger.Press("Recipes");
        run.Wait(1);
        using var film = new Film(isTouched ? "myth-touched" : "myth", run, screen, 9);
        film.Take(1, 0);
        run.Finger.Press("Summon");
        // Untouched, the greeting has 2 seconds to end by itself. In the other case 0.8 seconds
        // pass, the myth must still be hidden, and the touch has to end it within 0.24.
        film.Take(isTouched ? 10 : 25, 0.08);
        var myth = Battle.Unit.SpawnedPlayerUnits.MaxBy(static unit => unit.spawnId)!;
        if (isTouched)
        {
            Assert.False(myth.IsSeen);
            run.Finger.Press(new Vector2(540, 700));
            film.Take(3, 0.08);
        }
        Assert.True(myth.IsSeen);
        // The myth being visible is not enough: the greeting must have left the scene as well.
        Assert.Empty(run.Scene.FindAll<MythArrival>());
    }
}
