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
        using var film = new Film($"merge-{grade}", run, new SKRect(stone.X - 230, stone.Y - 300, Math.Min(Stage.Width, stone.X + 230), stone.Y + 130), 12);
        film.Take(1, 0);
        run.Finger.Press(run.PlaceOf(trio));
        run.Wait(0.3);
        film.Take(1, 0);
        run.Finger.Press("Merge");
        film.Take(22, 0.04);
        Assert.Equal(grade, Battle.Unit.SpawnedPlayerUnits.MaxBy(static unit => unit.spawnId)!.UnitGrade);
    }

    [Fact]
    public void WhoFightsOnAtOnceHasTheMergedFriendWithHim()
    {
        Battle.Unit.AddUnit([104003, 103003, 103003, 103003], eArrival.None);
        Battle.Unit.MergeUnit(Battle.Slot.PlayerSlotDic.First(static slot => slot.Value.UnitId == 103003).Key);
        var friend = Battle.Unit.SpawnedPlayerUnits.MaxBy(static unit => unit.spawnId)!;
        Assert.False(friend.IsSeen);
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        Assert.True(friend is { IsSeen: true, activeSimulation: true });
    }

    /// <summary>The lesser ones have other numbers than the great ones whose shape they share.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(15)]
    public void ABossFallsAndLiesUnderHisOwnBanner(int wave)
    {
        Battle.Popups = new BattlePopups(run.Scene);
        Battle.Unit.AddUnit([101007, 101007, 102001, 103003, 103003, 103003, 104003, 104003, 104007], eArrival.None);
        while (Battle.Wave.CurrentWave < wave) Battle.Wave.ConfirmWave();
        Battle.ReadyWave();
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Wait(2);
        string boss = Battle.Unit.SpawnedEnemyUnits.MaxBy(static monster => monster.InfoData.Grade)!.unitGO.Picture;
        int coins = Battle.Asset.CurrentCoin;
        using var film = new Film($"boss-{wave}", run, screen, 9);
        film.Take(1, 0);
        foreach (var monster in Battle.Unit.SpawnedEnemyUnits) monster.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        film.Take(26, 0.08);
        var banner = Assert.Single(run.Scene.FindAll<Triumph>());
        Assert.Contains(banner.FindAll<Figure>(), figure => figure.Picture == boss);
        Assert.True(run.Finger.Sees(Texts.CoinsWon(Battle.Asset.CurrentCoin - coins)));
    }
}
