/*
 * Plays fights in the real scene and checks what the screen shows at moments that are easily
 * missed: a feed that runs full, a key pressed twice, a window closed just as the last unit falls.
 * The tests act through HandRun, which moves time on only when told to wait, so the seconds
 * between two steps are part of what is tested. Those about a lost fight start from LetOursFall,
 * which stops shortly before the defeat is settled.
 */
using Fair.Game.Battle.Popups;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Tests.Run;

/// <summary>What a fight tells at its edges.</summary>
public sealed class FightScreenTests
{
    /// <summary>
    /// xUnit makes a new instance for every case, so each starts with a fresh run that already
    /// waits in its first ready phase.
    /// </summary>
    private readonly HandRun run = new();

    [Fact]
    public void EachSideTellsItsLastFiveSkillsForASecond()
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        var feed = run.Scene.FindAll<SkillFeed>().First();
        int[] units = [101005, 101006, 101007, 102001, 102002, 102006];
        foreach (int unit in units) feed.Tell(unit, "Skill");
        // Six skills are told and five are kept, in the order told: the oldest, of unit 101005,
        // has made way for the sixth.
        Assert.Equal(units[1..], feed.Rows.Select(static row => row.UnitId));
        run.Wait(1.1);
        Assert.DoesNotContain(feed.Rows, row => units.Contains(row.UnitId));
    }

    [Fact]
    public void TheBackKeyClosesTheMenuBeforeItPauses()
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Finger.Press("Menu");
        run.Wait(0.3);
        // The first press may only close the menu. The check between the two presses matters,
        // since a key that did both at once would still end in the pause.
        run.Finger.Press(eKey.Escape);
        Assert.True(run.Scene.PopupSystem.CurrentPopup == null && !run.Finger.Sees(Texts.BattleGiveUp));
        run.Finger.Press(eKey.Escape);
        Assert.Equal(ePopupType.BATTLE_PAUSE, run.Scene.PopupSystem.CurrentPopup?.PopupType);
    }

    /// <summary>In that moment it is not yet known that the run is over, and a pause may come between.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverClosesTheWindowWhenHisLastHasFallenGivesNothingUp(bool isPaused)
    {
        LetOursFall();
        run.Finger.Stage.TellClosing();
        // A pause put in between must not hold up the closing for good: within three seconds the
        // window has to be closed in both cases.
        if (isPaused) run.Finger.Press(eKey.Escape);
        run.Finger.Watch(3);
        Assert.True(((NoWindow)run.Finger.Stage.Window).IsClosed);
    }

    /// <summary>The pause holds the fight in that very moment.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverGivesUpInAPauseWhenHisLastHasFallenIsNotAsked(bool isByWindow)
    {
        LetOursFall();
        run.Finger.Press(eKey.Escape);
        run.Finger.Watch(1);
        // Makes sure that the case is really met: paused, and as good as decided. Without this the
        // test could pass on a fight that was already over.
        Assert.True(run.Battle.isPause && run.Battle.IsAlmostDecided);
        if (isByWindow) run.Finger.Stage.TellClosing();
        else run.Finger.Press(Texts.BattleGiveUp);
        run.Finger.Watch(3);
        Assert.True(run.Scene.End.IsSettled && !run.Finger.Sees(Texts.BattleGiveUpQuestion));
    }

    [Fact]
    public void ASmallFightIsSeenFromNearWithEverybodyInIt()
    {
        var field = run.Battle.Field;
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // Measured as the fight begins, before the camera has come nearer; a second later the
        // units must be 1.2 to 2 times as large. Only the sideways position of the units is
        // checked against the screen.
        float far = field.UnitPixels;
        run.Wait(1);
        Assert.InRange(field.UnitPixels, 1.2f * far, 2 * far);
        Assert.All(run.Battle.Unit.SpawnedAllUnits, unit => Assert.InRange(field.WorldToScreen(unit.WorldPosition).X, 0, Fair.Engine.Stage.Width));
        run.WinWave();
        // After the win the camera has to be back at zoom 1 and in the middle. Rounding to two
        // places forgives the small rest of a movement that is running out.
        Assert.Equal((1f, 0f), (MathF.Round(field.Camera.Zoom, 2), MathF.Round(field.Camera.Aside.Length(), 2)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryHeldCardCanBeTouchedAndIsExplained(bool isFight)
    {
        int before = run.Battle.Upgrade.PermanentUpgradeDic.Count;
        var types = run.Battle.LocalSheet.Upgrade.InfoDic.Values.Where(static row => row.ApplyCount > 0).Select(static row => row.FunctionType).Take(9).ToArray();
        foreach (var type in types) run.Take(type);
        // Read back from the run and not taken from the list above, because a taken card need not
        // add a key of its own: of nine, two may be missing.
        var held = run.Battle.Upgrade.PermanentUpgradeDic.Keys.ToArray();
        Assert.InRange(held.Length, before + 7, before + 9);
        if (isFight)
        {
            run.StartWave();
            run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
            run.Wait(0.5);
        }
        run.Finger.Press("All cards");
        foreach (var card in held)
        {
            run.Finger.Press($"Held {card}");
            Assert.Contains(run.Scene.TooltipSystem.CurrentTooltip!.FindAll<Label>(), label => label.Text == UpgradeTexts.Name(run.RowOf(card)));
        }
        run.Finger.Press(new System.Numerics.Vector2(540, 1300));
        run.Wait(0.5);
        Assert.False(run.Finger.Sees($"Held {held[0]}"));
    }

    [Fact]
    public void AWonCardHoldsTheMachineForASecondAndStaysALittleLonger()
    {
        var shown = new BattlePopups(run.Scene).ShowUpgrade(run.RowOf(run.Battle.LocalSheet.Upgrade.InfoDic.Keys.First()));
        run.Wait(0.9);
        // The task is still open after 0.9 seconds and done after 1.1, while the toast is still in
        // the scene: the end of the task is not the end of the picture.
        Assert.False(shown.IsCompleted);
        run.Wait(0.2);
        Assert.True(shown.IsCompleted);
        Assert.Single(run.Scene.FindAll<BattleUpgradeToast>());
    }

    [Fact]
    public void ASecondMissionAtTheSameMomentIsNotTold()
    {
        var notice = new MissionNotiView();
        run.Scene.Add(notice);
        // Two missions with different rewards, as the label shows only the reward; with equal ones
        // nobody could tell which mission is on the screen.
        var missions = run.Battle.Table.BattleMissionInfo.Values.DistinctBy(static row => row.RewardCoinValue).Take(2).Select(static row => new BattleMissionData(row)).ToArray();
        notice.Show(missions[0]).Forget("a notice");
        notice.Show(missions[1]).Forget("a notice");
        run.Wait(0.5);
        Assert.Contains(notice.FindAll<Label>(), label => label.Text == $"+{missions[0].InfoData.RewardCoinValue}");
        run.Wait(3);
        Assert.False(notice.IsActive);
    }

    /// <summary>
    /// Fells all of the player's units after a second of fighting and returns 0.05 seconds later.
    /// The wait has to stay this short: the callers need the moment in which everybody has fallen
    /// but the run is not yet settled.
    /// </summary>
    private void LetOursFall()
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Wait(1);
        foreach (var unit in run.Battle.Unit.SpawnedPlayerUnits) unit.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        run.Wait(0.05);
    }
}
