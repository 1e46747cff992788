using SkiaSharp;

namespace Fair.Game.Tests.Run.Moments;

/// <summary>The great moments of a run, each left as a row of pictures.</summary>
public sealed class MomentTests
{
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
}
