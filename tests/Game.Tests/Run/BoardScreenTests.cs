/*
 * Plays on the board with a finger and compares what is seen with the state of BattleManager. Each
 * test gets its own HandRun, and some use Battle to bring about the units or the wave they need
 * instead of playing up to it. Choose touches a slot to bring up its buttons, which is needed
 * before selling or merging. Short waits lie between touches, and in the tests of quick hands
 * their length is itself what is tested.
 */
using System.Numerics;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Tests.Run;

/// <summary>What can be looked at and done on the board before a fight.</summary>
public sealed class BoardScreenTests
{
    private readonly HandRun run = new();

    private BattleManager Battle => run.Battle;

    /// <summary>
    /// Skips ahead to the first wave that names monsters to show. The second round would find rows
    /// left over from the first, since the count must be 2 again.
    /// </summary>
    [Fact]
    public void TheEnemiesShowOnlyWhileTheirButtonIsHeldAndAreCountedAnewEachTime()
    {
        while (Battle.CurrentWaveData!.Value.WaveInfoMonsterIds.Count == 0) Battle.Wave.ConfirmWave();
        run.Wait(0.5);
        for (int i = 0; i < 2; i++)
        {
            var button = run.Finger.Find("Enemies").StageCenter;
            run.Finger.Hold(button);
            run.Wait(0.3);
            Assert.True(run.Finger.Sees(Texts.Of(GameUtil.GetLocalizationKeyMonsterName(Battle.CurrentWaveData.Value.WaveInfoMonsterIds[0]))));
            Assert.Equal(2, run.Scene.FindAll<EnemyInfoListItem>().Count(static row => row.IsLive)); // an ordinary one fills the room
            // The list covers the controls of the board, so the spin button is hidden while it is
            // held open.
            Assert.False(run.Finger.Sees("Spin"));
            run.Finger.LetGo(button);
            run.Wait(0.3);
            Assert.True(run.Finger.Sees("Spin"));
            Assert.DoesNotContain(run.Scene.FindAll<EnemyInfoListItem>(), static row => row.IsLive);
        }
    }

    /// <summary>The touch that opens something does not close it as well, nor the other way round.</summary>
    [Theory]
    [InlineData("Level")]
    [InlineData("Rules")]
    public void WhatOpensByATouchClosesByTheNext(string button)
    {
        var hard = new HandRun(eBattleMode.HARD);
        hard.Wait(1);
        // The odds are stored in hundredths of a percent: 7250 would be shown as 72.50%.
        int odds = hard.Battle.Table.SpinGradeSet.GetData(hard.Battle.Spin.CurrentSpinLevel)!.Normal;
        string shown = button == "Rules" ? Texts.BattleRules : FormattableString.Invariant($"{odds * 0.01f:F2}%");
        // Open, closed, open: the third touch leaves it open, so that the touch on an empty place
        // below has something to close.
        foreach (bool isOpen in (bool[])[true, false, true])
        {
            hard.Finger.Press(button);
            hard.Wait(0.3);
            Assert.Equal(isOpen, hard.Finger.Sees(shown));
        }
        hard.Finger.Press(new Vector2(540, 1000));
        hard.Wait(0.3);
        Assert.False(hard.Finger.Sees(shown));
    }

    [Fact]
    public void ASaleIsAskedForTwiceAndTheLastUnitStays()
    {
        int slot = Battle.Slot.PlayerSlotDic.First(static one => one.Value.InUnitSpawnIdList.Count > 0).Key;
        int count = Battle.Unit.SpawnedPlayerUnits.Count;
        Choose(slot);
        run.Finger.Press("Sell");
        // The first press on the button only asks. Touching elsewhere takes the question back, so
        // after choosing again one press sells nothing and the second one does.
        run.Finger.Press(new Vector2(540, 380)); // something else
        Choose(slot);
        run.Finger.Press("Sell");
        Assert.Equal(count, Battle.Unit.SpawnedPlayerUnits.Count);
        run.Finger.Press("Sell");
        Assert.Equal(count - 1, Battle.Unit.SpawnedPlayerUnits.Count);
        while (Battle.Unit.SpawnedPlayerUnits.Count > 1) Battle.SellUnit(Battle.Slot.PlayerSlotDic.First(static one => one.Value.InUnitSpawnIdList.Count > 0).Key);
        // With a single unit left even both presses must not sell it.
        Choose(Battle.Slot.PlayerSlotDic.First(static one => one.Value.InUnitSpawnIdList.Count > 0).Key);
        run.Finger.Press("Sell");
        run.Finger.Press("Sell");
        Assert.Single(Battle.Unit.SpawnedPlayerUnits);
    }

    /// <summary>
    /// Each row gives a unit, how many of it, and whether selling and merging are offered. Three of
    /// 101005 can merge and two cannot; three of 104003 can be sold but not merged. A unit of 0
    /// asks for a myth instead, which offers neither.
    /// </summary>
    [Theory]
    [InlineData(101005, 3, true, true)]
    [InlineData(101005, 2, true, false)]
    [InlineData(104003, 3, true, false)]
    [InlineData(0, 1, false, false)]
    public void OnlyThreeAlikeBelowTheHighestGradeMergeAndNoMythIsSold(int unit, int count, bool isSold, bool isMerged)
    {
        // Works on a copy, because despawning changes the list that is being walked.
        foreach (var friend in Battle.Unit.SpawnedPlayerUnits.ToArray()) Battle.UnitControl.DespawnPlayerUnit(friend.spawnId);
        if (unit == 0) run.MakeMyth();
        else Battle.Unit.AddUnit([.. Enumerable.Repeat(unit, count)], eArrival.Warp);
        run.Wait(0.5);
        Choose(Battle.Slot.PlayerSlotDic.First(static one => one.Value.InUnitSpawnIdList.Count > 0).Key);
        Assert.Equal((isSold, isMerged), (run.Finger.Sees("Sell"), run.Finger.Sees("Merge")));
    }

    [Fact]
    public void GivingUpIsAskedForWhileTheFightStandsStill()
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // Answers no first, after which the fight must run on, and then yes.
        foreach (bool isLeft in (bool[])[false, true])
        {
            run.Finger.Press("Menu");
            run.Wait(0.3);
            run.Finger.Press(Texts.BattleGiveUp);
            run.Wait(0.5);
            Assert.True(Battle.isPause);
            run.Finger.Press(isLeft ? Texts.Yes : Texts.No);
            run.Wait(0.5);
            // When the run is left there may be no current battle any more. The comparison counts
            // that null as left, just like a battle that is still paused.
            Assert.Equal(isLeft, BattleManager.Current?.isPause != false);
        }
        run.Finger.WaitUntil(static () => ScenebaseSystem.CurrentScene is LobbyScene, "the run is left");
    }

    /// <summary>Whoever merges much knows where the button comes. Nobody is sold by the second half of a double click.</summary>
    [Theory]
    [InlineData("Merge", 1, 0.2, 1)]
    [InlineData("Sell", 2, 0.15, 3)]
    [InlineData("Sell", 2, 0.4, 2)]
    public void TheBoardKeepsUpWithAQuickHand(string button, int presses, double pause, int left)
    {
        foreach (var friend in Battle.Unit.SpawnedPlayerUnits.ToArray()) Battle.UnitControl.DespawnPlayerUnit(friend.spawnId);
        Battle.Unit.AddUnit([101005, 101005, 101005], eArrival.Warp);
        run.Wait(0.5);
        run.Finger.Press(run.PlaceOf(Battle.Slot.PlayerSlotDic.First(static one => one.Value.InUnitSpawnIdList.Count > 0).Key));
        for (int i = 0; i < presses; i++)
        {
            // The pause comes before each press, the first one included. Two presses 0.15 seconds
            // apart count as a double click and sell nobody, so 3 stay; at 0.4 seconds the second
            // confirms and 2 stay. One merge turns 3 into 1.
            run.Wait(pause);
            run.Finger.Tap(run.Finger.Find(button).StageCenter);
        }
        Assert.Equal(left, Battle.Unit.SpawnedPlayerUnits.Count);
    }

    /// <summary>
    /// Waits on both sides of the touch, so that it is not taken together with a press before it
    /// and the buttons are there after it.
    /// </summary>
    private void Choose(int inSlot)
    {
        run.Wait(0.4);
        run.Finger.Press(run.PlaceOf(inSlot));
        run.Wait(0.4);
    }
}
